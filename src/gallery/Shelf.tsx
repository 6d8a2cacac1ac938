import type { ReactNode } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { createStyles } from '../core';

/** Things of one kind beside each other, under their name. */
export function Shelf({ name, style, children }: { name: string; style?: StyleProp<ViewStyle>; children: ReactNode }) {
  const styles = useStyles();
  return (
    <View style={styles.shelf}>
      <Text style={styles.name}>{name}</Text>
      <View style={[styles.things, style]}>{children}</View>
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  shelf: { marginBottom: vspt(5) },
  name: { ...text.p8small, opacity: 0.6, marginBottom: vspt(2) },
  things: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: hspt(8) },
}));
