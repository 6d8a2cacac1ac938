import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { Picture } from '../../ui';
import { DECIDING_SECONDS, FALL, JUMP, STILL } from './decidingThrow';
import { placed, RING, type Side } from './stage';

const EARLY = 8;
const LIGHTS = 40;

/** Scattered, but the same each time. */
const scatter = (index: number, step: number) => (index * step) % 1;

const flashAt = (seconds: number) => ({
  animationName: {
    from: { opacity: 0, transform: [{ scale: 0.2 }] },
    '25%': { opacity: 1, transform: [{ scale: 1 }] },
    to: { opacity: 0, transform: [{ scale: 0.4 }] },
  },
  animationDuration: 320,
  animationDelay: 1000 * seconds,
  animationFillMode: 'both' as const,
});

const during = <Frames,>(animationName: Frames) => ({
  animationName,
  animationDuration: 1000 * DECIDING_SECONDS,
  animationFillMode: 'both' as const,
});

const percent = (share: number) => `${100 * share}%`;
/** Share of their height by which they stand below the boards. */
const down = (share: number) => ({ transform: [{ translateY: `${100 * share}%` as const }] });

/** They get up, hold their breath, and leap for joy or sink down. */
const FANS = {
  scored: during({
    from: down(1),
    '8%': down(0.2),
    [percent(JUMP)]: down(0.1),
    [percent(STILL)]: down(0.24),
    [percent(FALL)]: down(0.26),
    [percent(FALL + 0.03)]: down(0),
    [percent(FALL + 0.07)]: down(0.16),
    [percent(FALL + 0.11)]: down(0),
    [percent(FALL + 0.15)]: down(0.16),
    [percent(FALL + 0.19)]: down(0),
    to: down(0.12),
  }),
  missed: during({
    from: down(1),
    '8%': down(0.2),
    [percent(JUMP)]: down(0.1),
    [percent(STILL)]: down(0.24),
    [percent(FALL)]: down(0.26),
    [percent(FALL + 0.16)]: down(1),
    to: down(1),
  }),
};

/** For a moment nothing counts but the ball on the ring. */
const SILENCE = during({
  from: { opacity: 0 },
  [percent(JUMP)]: { opacity: 0 },
  [percent(STILL)]: { opacity: 0.62 },
  [percent(FALL)]: { opacity: 0.7 },
  [percent(FALL + 0.02)]: { opacity: 0 },
  to: { opacity: 0 },
});

/** The throw that decides the match brings everybody to their feet; all cameras go off at once for a basket. */
export function Crowd({ side, isScored }: { side: Side; isScored: boolean }) {
  return (
    <>
      <View style={fixed.stands}>
        <Animated.View style={[StyleSheet.absoluteFill, FANS[isScored ? 'scored' : 'missed']]}>
          <Picture name={`throws_crowd_${side}`} resizeMode="stretch" style={StyleSheet.absoluteFill} />
        </Animated.View>
      </View>
      <Animated.View style={[fixed.dark, SILENCE]} />
      <View style={fixed.stands}>
        {Array.from({ length: isScored ? LIGHTS : EARLY }, (_, index) => {
          const share = index < EARLY ? JUMP * scatter(index, 0.37) : FALL + 0.12 * scatter(index, 0.29);
          const place = {
            left: percent(0.3 + 0.42 * scatter(index, 0.618)),
            top: percent(0.9 * scatter(index, 0.414)),
          };
          return (
            <Animated.View key={index} style={[fixed.flash, place as object, flashAt(DECIDING_SECONDS * share)]} />
          );
        })}
      </View>
    </>
  );
}

const fixed = StyleSheet.create({
  stands: { ...placed([RING[0], 14], [1460, 124]), overflow: 'hidden' },
  dark: { ...placed([RING[0], 58], [1460, 213]), backgroundColor: 'rgb(8, 9, 14)' },
  flash: {
    position: 'absolute',
    width: 5,
    height: 5,
    borderRadius: 2.5,
    backgroundColor: 'white',
    boxShadow: '0 0 14px 5px rgba(214, 232, 255, 0.85)',
  },
});
