import { useId, useState } from 'react';
import { PixelRatio, StyleSheet, Text, View } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import Svg, { Defs, LinearGradient, Stop, Text as Letters, type TextProps } from 'react-native-svg';
import { fonts } from '../core';

const METALS = {
  gold: { light: ['rgb(255, 255, 255)', 'rgb(255, 226, 128)', 'rgb(240, 160, 18)'], edge: 'rgb(42, 20, 4)' },
  steel: { light: ['rgb(255, 255, 255)', 'rgb(226, 236, 255)', 'rgb(150, 176, 222)'], edge: 'rgb(10, 16, 36)' },
} as const;

const OUTLINE = 2;
/** Shares of the font size, measured in the game's font. */
const ASCENT = 0.937;
const LINE = 1.157;
const CAPITALS = 0.7;
/** The approximate width of a letter, used until the word has been measured. */
const LETTER = 0.6;

interface GreatTitleProps {
  /** Already translated. Drawn in capitals, but read as it is written. */
  children: string;
  fontSize: number;
  /** Steel is for whoever has not won. */
  metal?: keyof typeof METALS;
}

/** A title in metal letters, over which a light sweeps once. It shrinks to fit its place. */
export function GreatTitle({ children: text, fontSize, metal = 'gold' }: GreatTitleProps) {
  const id = useId();
  const isStill = useReducedMotion();
  // The drawn letters ignore the phone's font size, so it is included here.
  const size = fontSize * PixelRatio.getFontScale();
  const [length, setLength] = useState(size * LETTER * text.length);
  const [width, height] = [length + 2 * OUTLINE, size * LINE + 2 * OUTLINE];
  const baseline = OUTLINE + size * ASCENT;
  const { light, edge } = METALS[metal];
  const capitals = text.toUpperCase();

  const cast = (face: string, rim: string) => {
    const letters: TextProps = {
      x: width / 2,
      y: baseline,
      textAnchor: 'middle',
      fontFamily: fonts.mainFFB,
      fontSize: size,
    };
    return (
      <>
        <Letters {...letters} fill={rim} stroke={rim} strokeWidth={2 * OUTLINE} strokeLinejoin="round">
          {capitals}
        </Letters>
        <Letters {...letters} fill={face}>
          {capitals}
        </Letters>
      </>
    );
  };
  const drawing = { width: '100%', height: '100%', viewBox: `0 0 ${width} ${height}` } as const;

  return (
    <View style={[fixed.title, { width, height }]}>
      <View style={StyleSheet.absoluteFill} aria-hidden>
        <Svg {...drawing}>
          <Defs>
            <LinearGradient
              id={id}
              gradientUnits="userSpaceOnUse"
              x1={0}
              y1={baseline - size * CAPITALS}
              x2={0}
              y2={baseline}
            >
              {light.map((colour, index) => (
                <Stop key={colour} offset={index / (light.length - 1)} stopColor={colour} />
              ))}
            </LinearGradient>
          </Defs>
          {cast(`url(#${id})`, edge)}
        </Svg>
        {!isStill && (
          <Animated.View style={[fixed.beam, BEAM]}>
            <Animated.View style={[fixed.lit, LIT]}>
              <Svg {...drawing}>{cast('white', edge)}</Svg>
            </Animated.View>
          </Animated.View>
        )}
      </View>
      <View style={fixed.ruler}>
        <Text
          allowFontScaling={false}
          // Phones would otherwise read out the capitals, some letter by letter.
          accessibilityLabel={text}
          onLayout={({ nativeEvent }) => setLength(nativeEvent.layout.width)}
          style={[fixed.read, { fontSize: size }]}
        >
          {text}
        </Text>
      </View>
    </View>
  );
}

/** Shares of the title's width: the width of the light, and where it starts and ends, measured from the middle. */
const BEAM_WIDTH = 0.16;
const WAY = 0.65;

const SWEEP = {
  animationDelay: 250,
  animationDuration: 700,
  animationTimingFunction: 'ease-in-out',
  animationFillMode: 'both',
} as const;

const beamAt = (way: number) =>
  ({ transform: [{ translateX: `${(100 * way) / BEAM_WIDTH}%` }, { rotate: '20deg' }] }) as const;
const BEAM = { ...SWEEP, animationName: { from: beamAt(-WAY), to: beamAt(WAY) } } as const;

/** The lit letters move back as far as their window moves forward, and so stay in place. */
const litAt = (way: number) => ({ transform: [{ rotate: '-20deg' }, { translateX: `${-100 * way}%` }] }) as const;
const LIT = { ...SWEEP, animationName: { from: litAt(-WAY), to: litAt(WAY) } } as const;

const LONGEST = 4000;

const fixed = StyleSheet.create({
  // As high as a plain text, in spite of the outline.
  title: { maxWidth: '100%', flexShrink: 1, marginVertical: -OUTLINE },
  beam: {
    position: 'absolute',
    top: '-50%',
    left: `${50 * (1 - BEAM_WIDTH)}%`,
    width: `${100 * BEAM_WIDTH}%`,
    height: '200%',
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  lit: { width: `${100 / BEAM_WIDTH}%`, height: '50%' },
  // Wider than any title, so that the full width of the word is measured.
  ruler: { position: 'absolute', left: '50%', width: LONGEST, marginLeft: -LONGEST / 2, alignItems: 'center' },
  read: { fontFamily: fonts.mainFFB, color: 'transparent', textTransform: 'uppercase' },
});
