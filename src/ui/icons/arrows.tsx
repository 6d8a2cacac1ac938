import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Path } from 'react-native-svg';
import { type ColoredIconProps, glyph, pen } from './vectorIcon';

const turns: Record<string, ViewStyle | undefined> = StyleSheet.create({
  right: { transform: [{ rotateY: '180deg' }] },
  top: { transform: [{ rotate: '90deg' }] },
  bottom: { transform: [{ rotate: '270deg' }] },
});

const turned = (propStyles: StyleProp<ViewStyle>, direction: string) => [propStyles, turns[direction]];

const LeftChevron = glyph({ width: 30, height: 46, color: 'white' }, (color) => (
  <Path d="M23.5 6.5 7 23 23.5 39.5" {...pen(color, 11)} />
));

const LeftTriangle = glyph(
  { width: 12, height: 19, color: 'white' },
  'M12 .8V18.2C12 19 11.2 19.2 10.6 18.7L.5 10.2C0 9.8 0 9.2.5 8.8L10.6.3C11.2-.2 12 0 12 .8Z',
);

interface ArrowProps extends ColoredIconProps {
  direction?: 'left' | 'right';
}

export function Arrow({ direction = 'left', propStyles, ...props }: ArrowProps) {
  return <LeftChevron {...props} propStyles={turned(propStyles, direction)} />;
}

interface TriangleArrowProps extends ColoredIconProps {
  direction?: 'left' | 'right' | 'top' | 'bottom';
}

export function TriangleArrow({ direction = 'left', propStyles, ...props }: TriangleArrowProps) {
  return <LeftTriangle {...props} propStyles={turned(propStyles, direction)} />;
}
