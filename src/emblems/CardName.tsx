import { type StyleProp, Text, type TextStyle } from 'react-native';
import { FitText } from '../ui';

/** Shorter names shrink to fit into the line; longer ones would become unreadable and are cut. */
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
