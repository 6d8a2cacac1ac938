import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Defs, Ellipse, RadialGradient, Rect, Stop } from 'react-native-svg';
import { createStyles, type PictureName, pictureRatio, useScale } from '../../core';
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

/** The round base below a pack's picture. */
function Stand({ color }: { color: string }) {
  const styles = useStyles();
  const id = useId();
  return (
    <View style={styles.stand}>
      <Svg width="100%" height="100%" viewBox="0 0 100 25" preserveAspectRatio="none">
        <Defs>
          <RadialGradient id={id} cx="50%" cy="40%" r="55%">
            <Stop offset="0" stopColor={color} stopOpacity="0.75" />
            <Stop offset="1" stopColor={color} stopOpacity="0.12" />
          </RadialGradient>
        </Defs>
        <Ellipse cx="50" cy="14.5" rx="48" ry="10" fill="rgb(12, 13, 18)" />
        <Ellipse cx="50" cy="11" rx="48" ry="10" fill="rgb(44, 46, 60)" />
        <Ellipse cx="50" cy="11" rx="48" ry="10" fill={`url(#${id})`} stroke={color} strokeOpacity="0.55" />
      </Svg>
    </View>
  );
}

/** A pack's picture and its height in vertical design units. */
export type PackPicture = readonly [name: PictureName, height: number];

interface PackArtProps {
  /** Missing for sizes that this version of the game does not know. */
  picture?: PackPicture;
  glow: keyof typeof GLOWS;
}

/** Centred in the remaining space of its card. */
export function PackArt({ picture, glow }: PackArtProps) {
  const styles = useStyles();
  const { vspt } = useScale();
  return (
    <View style={styles.place}>
      <Glow color={GLOWS[glow]} />
      {picture && (
        <View style={[styles.goods, { maxHeight: vspt(picture[1]), aspectRatio: pictureRatio(picture[0]) }]}>
          <Stand color={GLOWS[glow]} />
          <Picture name={picture[0]} resizeMode="contain" style={styles.picture} />
        </View>
      )}
    </View>
  );
}

const useStyles = createStyles(({ vspt }) => ({
  place: { flex: 1, width: '100%', alignItems: 'center', justifyContent: 'center' },
  // On long screens the widest pictures would extend beyond the card.
  goods: { width: '90%' },
  picture: { width: '100%', height: '100%' },
  stand: { position: 'absolute', right: 0, bottom: -vspt(4), left: 0, height: vspt(10) },
}));
