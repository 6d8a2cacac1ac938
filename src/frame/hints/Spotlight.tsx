import { StyleSheet, View } from 'react-native';
import { type HintTargetName, useHintTarget } from './HintTarget';

export const DIM_COLOR = 'rgba(0, 0, 0, 0.8)';

/** Darkens the game above and below what a hint is about. */
export function Spotlight({ on }: { on: HintTargetName }) {
  const layout = useHintTarget(on);
  if (!layout) return <View style={[StyleSheet.absoluteFill, styles.dim]} />;
  return (
    <View style={StyleSheet.absoluteFill}>
      <View style={[styles.dim, { height: layout.pageY }]} />
      <View style={{ height: layout.height }} />
      <View style={[styles.dim, styles.rest]} />
    </View>
  );
}

const styles = StyleSheet.create({ dim: { backgroundColor: DIM_COLOR }, rest: { flex: 1 } });
