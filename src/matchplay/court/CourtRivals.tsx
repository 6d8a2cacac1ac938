import { StyleSheet, View } from 'react-native';
import { createStyles } from '../../core';
import { useSideColour } from '../../match';
import { Picture } from '../../ui';

/** A player of each side runs onto the court, in the room that the cards leave at both edges. */
export function CourtRivals() {
  const styles = useStyles();
  return (
    <View style={fixed.court}>
      <Picture name={`court_rival_${useSideColour(false)}`} style={styles.rival} />
      <Picture name={`court_rival_${useSideColour(true)}`} style={[styles.rival, fixed.mirrored]} />
    </View>
  );
}

const fixed = StyleSheet.create({
  court: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    pointerEvents: 'none',
  },
  mirrored: { transform: [{ scaleX: -1 }] },
});

const useStyles = createStyles(({ vspt }) => ({
  rival: { height: vspt(70), aspectRatio: 23 / 50, marginBottom: vspt(3) },
}));
