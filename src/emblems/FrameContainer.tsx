import { type ReactNode, useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import { FRAME_RING } from './shirts';

type BorderColor = 'red' | 'blue';

export interface FrameContainerProps {
  hasFrame?: boolean;
  /** The side's colour in a live play; silver everywhere else. */
  borderColor?: BorderColor;
  children?: ReactNode;
}

const RINGS: Record<BorderColor, string> = { red: 'rgb(200, 0, 0)', blue: 'rgb(0, 162, 254)' };

const SILVER = [
  [0.0238, '#FFFFFF'],
  [0.2145, '#656565'],
  [0.5128, '#FFFFFF'],
  [0.7872, '#565656'],
  [0.9553, '#CCCCCC'],
  [1, '#FFFFFF'],
] as const;

function Ring({ borderColor }: Pick<FrameContainerProps, 'borderColor'>) {
  const silver = useId();
  return (
    <Svg viewBox="0 0 300 300" style={styles.ring}>
      {!borderColor && (
        <Defs>
          <LinearGradient id={silver} x1={150} y1={324.15} x2={150} y2={5.85} gradientUnits="userSpaceOnUse">
            {SILVER.map(([offset, color]) => (
              <Stop key={offset} offset={offset} stopColor={color} />
            ))}
          </LinearGradient>
        </Defs>
      )}
      <Path d={FRAME_RING} fill={borderColor ? RINGS[borderColor] : `url(#${silver})`} />
    </Svg>
  );
}

/** A square as high as its parent, with the badge's frame in front of its content. */
export function FrameContainer({ hasFrame = false, borderColor, children }: FrameContainerProps) {
  return (
    <View style={styles.box}>
      <View style={hasFrame ? styles.framed : styles.plain}>{children}</View>
      {hasFrame && <Ring borderColor={borderColor} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { height: '100%', aspectRatio: 1, alignItems: 'center' },
  plain: { width: '100%', height: '100%' },
  // Slightly smaller than the frame, which then covers the picture's edge.
  framed: { width: '97%', height: '97%' },
  ring: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
});
