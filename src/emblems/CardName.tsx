import { type StyleProp, Text, type TextStyle } from 'react-native';
import { FitText } from '../ui';

/** Up to here a name is still readable when it shrinks to its line; a longer one is cut. */
const SHRINKS_BELOW = 10;

export function CardName({ name, style }: { name: string; style: StyleProp<TextStyle> }) {
  return name.length < SHRINKS_BELOW ? (
    <FitText style={style}>{name}</FitText>
  ) : (
    <Text style={style} numberOfLines={1}>
      {name}
    </Text>
  );
}
