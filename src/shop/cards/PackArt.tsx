import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Defs, Ellipse, RadialGradient, Rect, Stop } from 'react-native-svg';
import { createStyles, type PictureName, pictureRatio, useScale } from '../../core';
import { Picture } from '../../ui';

const GLOWS = { green: 'rgb(70, 236, 96)', gold: 'rgb(255, 196, 70)' } as const;

function Glow({ color }: { color: string }) {
  const id = useId();
  return (
    <Svg width="100%" height="100%" style={StyleSheet.absoluteFill}>
      <Defs>
        <RadialGradient id={id} cx="50%" cy="54%" r="50%">
          <Stop offset="0" stopColor={color} stopOpacity="0.7" />
          <Stop offset="0.5" stopColor={color} stopOpacity="0.22" />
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
            <Stop offset="0" stopColor={color} stopOpacity="0.95" />
            <Stop offset="1" stopColor={color} stopOpacity="0.1" />
          </RadialGradient>
        </Defs>
        <Ellipse cx="50" cy="15" rx="48" ry="9.5" fill="rgb(8, 10, 34)" />
        <Ellipse cx="50" cy="13.4" rx="48" ry="9.5" fill={color} />
        <Ellipse cx="50" cy="12.4" rx="48" ry="9.5" fill="rgb(24, 28, 78)" />
        <Ellipse cx="50" cy="10.6" rx="46" ry="8.8" fill="rgb(48, 60, 140)" />
        <Ellipse cx="50" cy="10.6" rx="46" ry="8.8" fill={`url(#${id})`} />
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
      <Picture name="reward_rays" resizeMode="stretch" style={[styles.rays, { tintColor: GLOWS[glow] }]} />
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
  rays: { position: 'absolute', top: '-8%', width: '130%', height: '116%', opacity: 0.7 },
  // On long screens the widest pictures would extend beyond the card.
  goods: { width: '90%' },
  picture: { width: '100%', height: '100%' },
  stand: { position: 'absolute', right: 0, bottom: -vspt(4), left: 0, height: vspt(10) },
}));
