import type { LinearGradientProps } from 'expo-linear-gradient';
import { View, type ViewStyle } from 'react-native';

export type { LinearGradientProps };

const TOP = { x: 0, y: 0 };
const FOOT = { x: 0, y: 1 };

const sideOf = (point: LinearGradientProps['start'], usual: typeof TOP) => {
  const { x, y } = point && 'x' in point ? point : usual;
  return { x, y };
};

/**
 * Replaces the library's component, which renders each gradient twice to measure it. Ours run along an edge, so no size is
 * needed.
 */
export function LinearGradient({ colors, locations, start, end, style, dither: _, ...props }: LinearGradientProps) {
  const [from, to] = [sideOf(start, TOP), sideOf(end, FOOT)];
  const angle = 90 + (Math.atan2(to.y - from.y, to.x - from.x) * 180) / Math.PI;
  const stops = colors.map((color, index) => {
    const location = locations?.[index];
    return location === undefined ? String(color) : `${String(color)} ${100 * location}%`;
  });
  const ground: ViewStyle & { backgroundImage: string } = {
    backgroundImage: `linear-gradient(${angle}deg, ${stops.join(', ')})`,
  };
  return <View {...props} style={[style, ground]} />;
}
