import { useId } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import Svg, { Circle, Defs, RadialGradient, Stop } from 'react-native-svg';
import { gstyles, useScale, useTranslation } from '../core';
import { useEndless } from './layers';
import { LinearGradient } from './LinearGradient';

interface LiveBulletProps {
  /** Vertical design units. */
  size?: number;
  hasShadow?: boolean;
  isAnimated?: boolean;
  /** For a dot without a text beside it, "Online". */
  label?: string;
  propStyles?: StyleProp<ViewStyle>;
}

/** The green dot that means online or live. */
export function LiveBullet({
  size = 4,
  hasShadow = false,
  isAnimated = false,
  label = '',
  propStyles,
}: LiveBulletProps) {
  const { vspt } = useScale();
  const radius = vspt(size);
  // In whole pixels, or it would not be round.
  const diameter = Math.round(0.9 * radius);
  const name = useTranslation(label);
  return (
    <View role={label ? 'img' : undefined} aria-label={name || undefined} style={[gstyles.contentCentered, propStyles]}>
      {(hasShadow || isAnimated) && <Glow radius={radius} isAnimated={isAnimated} />}
      <LinearGradient
        colors={['#5eff54', '#24b423']}
        style={{ width: diameter, height: diameter, borderRadius: diameter / 2 }}
      />
    </View>
  );
}

const PULSE = {
  animationName: { from: { transform: [{ scale: 0 }] }, to: { transform: [{ scale: 1 }] } },
  animationDuration: 400,
  animationDirection: 'alternate',
  animationTimingFunction: 'ease-in-out',
} as const;

const STILL = { transform: [{ scale: 0.7 }] };

function Glow({ radius, isAnimated }: { radius: number; isAnimated: boolean }) {
  const id = useId();
  const pulse = useEndless(PULSE);
  return (
    <Animated.View
      style={[{ position: 'absolute', width: 2 * radius, height: 2 * radius }, isAnimated ? pulse : STILL]}
    >
      <Svg width="100%" height="100%" viewBox="0 0 2 2">
        <Defs>
          <RadialGradient id={id} cx="50%" cy="50%" r="50%">
            <Stop offset={0} stopColor="#36fe00" />
            <Stop offset={1} stopColor="#36fe00" stopOpacity={0} />
          </RadialGradient>
        </Defs>
        <Circle cx={1} cy={1} r={1} fill={`url(#${id})`} />
      </Svg>
    </Animated.View>
  );
}
