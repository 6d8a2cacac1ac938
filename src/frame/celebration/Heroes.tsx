import { StyleSheet, View } from 'react-native';
import Animated, { cubicBezier } from 'react-native-reanimated';
import { type PictureName, useScale } from '../../core';
import { Picture } from '../../ui';
import { Landing } from './Landing';

/** They come up from behind the title. */
const RISING = {
  animationName: { from: { opacity: 0, transform: [{ translateY: 60 }] } },
  animationDelay: 120,
  animationDuration: 380,
  animationTimingFunction: cubicBezier(0.2, 0.9, 0.3, 1.15),
  animationFillMode: 'backwards',
} as const;

/** Width to height of every picture of heroes. */
const RATIO = 5 / 3;
/** The trophy over the middle of the group, as shares of its height. */
const TROPHY = { bottom: 0.58, height: 0.42 };

interface HeroesProps {
  picture: PictureName;
  /** Lands in their hands. */
  trophy?: PictureName;
  /** From the top of the modal's area to its frame. */
  room: number;
}

/** Those who celebrate stand behind a dialog's title, as large as the room above the dialog allows. */
export function Heroes({ picture, trophy, room }: HeroesProps) {
  const { vspt, viewportWidth } = useScale();
  const behindTitle = vspt(24);
  const height = Math.min(room + behindTitle, viewportWidth / RATIO);
  return (
    <View style={[fixed.place, { top: behindTitle - height, height }]}>
      <Animated.View style={[{ height, width: height * RATIO }, RISING]}>
        <Picture name={picture} style={StyleSheet.absoluteFill} />
      </Animated.View>
      {trophy && (
        <Landing style={[fixed.trophy, { bottom: height * TROPHY.bottom }]}>
          <Picture name={trophy} style={{ height: height * TROPHY.height, aspectRatio: 0.8 }} />
        </Landing>
      )}
    </View>
  );
}

const fixed = StyleSheet.create({
  place: { position: 'absolute', alignItems: 'center', pointerEvents: 'none' },
  trophy: { position: 'absolute' },
});
