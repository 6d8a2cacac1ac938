import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import Svg, { Defs, Ellipse, RadialGradient, Stop } from 'react-native-svg';

const LAMPS = [
  { x: '12%', from: -16, to: -34 },
  { x: '88%', from: 16, to: 34 },
  { x: '50%', from: -7, to: 7 },
] as const;

/** Milliseconds in one direction. */
const HALF = 1500;

const swing = (from: number, to: number) =>
  ({
    animationName: { from: { transform: [{ rotate: `${from}deg` }] }, to: { transform: [{ rotate: `${to}deg` }] } },
    animationDuration: HALF,
    animationIterationCount: 'infinite',
    animationDirection: 'alternate',
    animationTimingFunction: 'ease-in-out',
  }) as const;

/** The floodlights sweep over the court. */
export function BackgroundLights() {
  return (
    <View style={fixed.sky} aria-hidden>
      {LAMPS.map(({ x, from, to }) => (
        <Animated.View key={x} style={[fixed.lamp, { left: x }, swing(from, to)]}>
          <Svg width="100%" height="100%" viewBox="0 0 100 400" preserveAspectRatio="none">
            <Defs>
              <RadialGradient id={`floodlight${from}`}>
                <Stop offset="0" stopColor="rgb(255, 240, 214)" stopOpacity="0.34" />
                <Stop offset="1" stopColor="rgb(255, 240, 214)" stopOpacity="0" />
              </RadialGradient>
            </Defs>
            <Ellipse cx="50" cy="0" rx="50" ry="400" fill={`url(#floodlight${from})`} />
          </Svg>
        </Animated.View>
      ))}
    </View>
  );
}

const fixed = StyleSheet.create({
  sky: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  lamp: { position: 'absolute', top: '-8%', width: '36%', height: '70%', marginLeft: '-18%', transformOrigin: 'top' },
});
