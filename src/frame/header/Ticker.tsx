import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import Animated from 'react-native-reanimated';

const DIGITS = Array.from({ length: 10 }, (_, digit) => String(digit));

interface TickItemProps {
  character: string;
  duration: number;
  lineHeight: number;
  textStyle: StyleProp<TextStyle>;
}

/** One place of the number: a window onto the column of digits, which moves to the new one. */
function TickItem({ character, duration, lineHeight, textStyle }: TickItemProps) {
  const line = [textStyle, { lineHeight }];
  const digit = DIGITS.indexOf(character);
  if (digit < 0) return <Text style={line}>{character}</Text>;
  return (
    <View style={{ height: lineHeight, overflow: 'hidden' }}>
      <Text style={[line, fixed.unseen]}>{character}</Text>
      <Animated.View
        style={[
          fixed.column,
          {
            transform: [{ translateY: -digit * lineHeight }],
            transitionProperty: 'transform',
            transitionDuration: duration,
            transitionTimingFunction: 'linear',
          },
        ]}
      >
        {DIGITS.map((each) => (
          <Text key={each} style={[line, fixed.digit]}>
            {each}
          </Text>
        ))}
      </Animated.View>
    </View>
  );
}

export interface TickerProps {
  children: number | string;
  /** Milliseconds of a change. */
  duration?: number;
  textStyle: StyleProp<TextStyle>;
}

/** A number whose digits roll when it changes. What stands around it names its value to screen readers. */
export function Ticker({ children, duration = 250, textStyle }: TickerProps) {
  const { fontSize = 14 } = StyleSheet.flatten(textStyle);
  const lineHeight = Math.ceil(fontSize * 1.3);
  return (
    <View style={fixed.row} aria-hidden>
      {[...String(children)].map((character, place) => (
        <TickItem key={place} character={character} duration={duration} lineHeight={lineHeight} textStyle={textStyle} />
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
