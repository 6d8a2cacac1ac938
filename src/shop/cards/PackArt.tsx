import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Defs, RadialGradient, Rect, Stop } from 'react-native-svg';
import { createStyles, type PictureName, useScale } from '../../core';
import { Picture } from '../../ui';

const GLOWS = { green: 'rgb(60, 214, 74)', gold: 'rgb(255, 186, 60)' } as const;

function Glow({ color }: { color: string }) {
  const id = useId();
  return (
    <Svg width="100%" height="100%" style={StyleSheet.absoluteFill}>
      <Defs>
        <RadialGradient id={id} cx="50%" cy="54%" r="50%">
          <Stop offset="0" stopColor={color} stopOpacity="0.42" />
          <Stop offset="0.5" stopColor={color} stopOpacity="0.14" />
          <Stop offset="1" stopColor={color} stopOpacity="0" />
        </RadialGradient>
      </Defs>
      <Rect width="100%" height="100%" fill={`url(#${id})`} />
    </Svg>
  );
}

/** A pack's picture and its height in vertical design units. */
export type PackPicture = readonly [name: PictureName, height: number];

export interface PackArtProps {
  /** None for a size that only a later version of the game knows. */
  picture?: PackPicture;
  glow: keyof typeof GLOWS;
}

/** In the middle of what its card has left. */
export function PackArt({ picture, glow }: PackArtProps) {
  const styles = useStyles();
  const { vspt } = useScale();
  return (
    <View style={styles.place}>
      <Glow color={GLOWS[glow]} />
      {picture && (
        <Picture name={picture[0]} resizeMode="contain" style={[styles.picture, { height: vspt(picture[1]) }]} />
      )}
    </View>
  );
}

const useStyles = createStyles(() => ({
  place: { flex: 1, width: '100%', alignItems: 'center', justifyContent: 'center' },
  // On long screens the height alone would make the widest ones reach over the card.
  picture: { maxWidth: '90%' },
}));
