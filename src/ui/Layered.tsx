import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { LinearGradient, type LinearGradientProps } from './LinearGradient';

interface Edge {
  color: string;
  /** The paddings through which this layer shows around the next one, and the radius. */
  style: ViewStyle;
}

interface LayeredProps {
  /** Outermost first; each shows as thin lines around the next. */
  edges: readonly Edge[];
  face: Pick<LinearGradientProps, 'colors' | 'locations'>;
  faceStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Fills its parent with a face between light and dark edges: the common look of buttons, tabs and inputs. */
export function Layered({ edges, face, faceStyle, children }: LayeredProps) {
  const [outer, ...inner] = edges;
  if (!outer) {
    return (
      <LinearGradient {...face} style={[{ flex: 1 }, faceStyle]}>
        {children}
      </LinearGradient>
    );
  }
  return (
    <View style={[{ flex: 1, backgroundColor: outer.color }, outer.style]}>
      <Layered edges={inner} face={face} faceStyle={faceStyle}>
        {children}
      </Layered>
    </View>
  );
}
