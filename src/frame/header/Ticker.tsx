import { useState } from 'react';
import { PixelRatio, type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useTimeout } from '../../core';

const DIGITS = Array.from({ length: 10 }, (_, digit) => String(digit));

interface TickItemProps {
  former?: string;
  character: string;
  duration: number;
  lineHeight: number;
  textStyle: StyleProp<TextStyle>;
}

/** One digit of the number: a window onto a column of digits that rolls to the new one. */
function TickItem({ former = '', character, duration, lineHeight, textStyle }: TickItemProps) {
  const [from, to] = [DIGITS.indexOf(former), DIGITS.indexOf(character)];
  if (from === to || from < 0 || to < 0) return <Text style={textStyle}>{character}</Text>;
  return (
    <View style={{ height: lineHeight, overflow: 'hidden' }}>
      <Text style={[textStyle, fixed.unseen]}>{character}</Text>
      <Animated.View
        aria-hidden
        style={[
          fixed.column,
          {
            animationName: {
              from: { transform: [{ translateY: -from * lineHeight }] },
              to: { transform: [{ translateY: -to * lineHeight }] },
            },
            animationDuration: duration,
            animationTimingFunction: 'linear',
            animationFillMode: 'both',
          },
        ]}
      >
        {DIGITS.map((digit) => (
          <Text key={digit} style={[textStyle, fixed.digit]}>
            {digit}
          </Text>
        ))}
      </Animated.View>
    </View>
  );
}

interface TickerProps {
  children: number | string;
  /** Milliseconds of a change. */
  duration?: number;
  textStyle: StyleProp<TextStyle>;
}

/** A number whose digits roll when it changes. */
export function Ticker({ children, duration = 250, textStyle }: TickerProps) {
  const value = String(children);
  const [former, setFormer] = useState(value);

  useTimeout(() => setFormer(value), duration, value);

  const { fontSize = 14 } = StyleSheet.flatten(textStyle);
  const lineHeight = Math.ceil(fontSize * 1.3);
  const line = [textStyle, { lineHeight }];
  if (former === value) return <Text style={line}>{value}</Text>;
  const grown = value.length - former.length;
  return (
    <View style={fixed.row}>
      {[...value].map((character, place) => (
        <TickItem
          key={place}
          former={former[place - grown]}
          character={character}
          duration={duration}
          lineHeight={lineHeight * PixelRatio.getFontScale()}
          textStyle={line}
        />
      ))}
    </View>
  );
}

const fixed = StyleSheet.create({
  row: { flexDirection: 'row', overflow: 'hidden' },
  unseen: { opacity: 0 },
  column: { position: 'absolute', top: 0, left: 0, right: 0 },
  digit: { textAlign: 'center' },
});
