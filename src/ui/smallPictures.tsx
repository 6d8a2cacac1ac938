import { type DimensionValue, type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';
import { createStyles, isPictureName, trophyPicture, useScale } from '../core';
import { FitText } from './FitText';
import { flagUri } from './flags';
import { Picture } from './Picture';

interface AcademyIconProps {
  academyLevel?: number;
  /** Pixels, or a share of the parent. */
  height?: DimensionValue;
  propStyles?: StyleProp<ImageStyle>;
}

const ACADEMIES = ['icon_academy_1', 'icon_academy_2', 'icon_academy_3'] as const;

export function AcademyIcon({ academyLevel = 1, height, propStyles }: AcademyIconProps) {
  const { vspt } = useScale();
  const name = ACADEMIES[academyLevel - 1] ?? ACADEMIES[0];
  return <Picture name={name} style={[{ height: height ?? vspt(10), aspectRatio: 1 }, propStyles]} />;
}

export function EmojiIcon({ emoji, propStyles }: { emoji: number; propStyles?: StyleProp<ImageStyle> }) {
  const { vspt } = useScale();
  const name = `player_emoji_${emoji}`;
  const box = { width: vspt(10), aspectRatio: emoji === 5 ? 0.95 : 56 / 59 };
  return <Picture name={isPictureName(name) ? name : ''} style={[box, propStyles]} />;
}

export function Flag({ type, propStyles }: { type?: string | null; propStyles?: StyleProp<ImageStyle> }) {
  const { vspt } = useScale();
  const { width, height } = StyleSheet.flatten(propStyles) ?? {};
  const isSized = width !== undefined || height !== undefined;
  const style = [{ aspectRatio: 1 }, !isSized && { height: vspt(8) }, propStyles];
  // The file is made for the largest flag; Android would leave small ones jagged.
  return <Picture name={flagUri(type)} resizeMethod="resize" style={style} />;
}

interface TrophyImageProps {
  competitionType?: number;
  place?: number;
  propStyles?: StyleProp<ImageStyle>;
}

export function TrophyImage({ competitionType = 1, place, propStyles }: TrophyImageProps) {
  const { vspt } = useScale();
  const name = trophyPicture(competitionType, place);
  return <Picture name={name} style={[{ height: vspt(20), aspectRatio: 0.642 }, propStyles]} />;
}

/** The bonus of an offer, in percent. */
export function OfferTag({ value, propStyles }: { value: number; propStyles?: StyleProp<ImageStyle> }) {
  const styles = useStyles();
  return (
    <View style={[styles.tag, propStyles]}>
      <Picture name="icon_offer_tag" style={styles.background} />
      <View style={styles.text}>
        <FitText style={styles.value}>{`+${value}%`}</FitText>
      </View>
    </View>
  );
}

const useStyles = createStyles(({ vspt, text }) => ({
  tag: {
    height: vspt(13),
    aspectRatio: 157 / 68,
    transform: [{ rotate: '-20deg' }],
  },
  background: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
  text: { position: 'absolute', top: 0, right: '5%', bottom: 0, left: '22%', justifyContent: 'center' },
  value: { ...text.h6, textAlign: 'center' },
}));
