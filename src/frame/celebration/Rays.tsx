import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import Svg, { Defs, Path, RadialGradient, Stop } from 'react-native-svg';
import { useScale } from '../../core';
import { type Colour, useEndless } from '../../ui';

const TURNING = {
  animationName: { to: { transform: [{ rotate: '360deg' }] } },
  animationDuration: '60s',
  animationTimingFunction: 'linear',
} as const;

const COUNT = 18;
const REACH = 100;

/** Wide and narrow rays in turn; overlaid in several widths, they get soft edges. */
const wheel = (share: number) =>
  Array.from({ length: COUNT }, (_, index) => {
    const middle = (index / COUNT) * 2 * Math.PI;
    const half = share * ([0.12, 0.06, 0.09][index % 3] ?? 0);
    const end = (angle: number) => `${REACH * Math.cos(angle)} ${REACH * Math.sin(angle)}`;
    return `M0 0L${end(middle - half)}L${end(middle + half)}Z`;
  }).join('');

const LAYERS = 12;
const wheels = Array.from({ length: LAYERS }, (_, index) => wheel((1.2 * (index + 1)) / LAYERS));

/** Turn slowly behind a modal's frame and show above and below it. */
export function Rays({ colour }: { colour: Colour }) {
  const { viewportWidth } = useScale();
  const turning = useEndless(TURNING);
  const size = 2.1 * viewportWidth;
  const light = `rgb(${colour.join()})`;
  return (
    <View style={fixed.middle}>
      <Animated.View style={[{ width: size, height: size, margin: -size / 2 }, turning]}>
        <Svg width="100%" height="100%" viewBox={`${-REACH} ${-REACH} ${2 * REACH} ${2 * REACH}`}>
          <Defs>
            <RadialGradient id="rays" gradientUnits="userSpaceOnUse" cx={0} cy={0} r={REACH}>
              <Stop offset={0} stopColor={light} stopOpacity={0.12} />
              <Stop offset={0.5} stopColor={light} stopOpacity={0.06} />
              <Stop offset={1} stopColor={light} stopOpacity={0} />
            </RadialGradient>
          </Defs>
          {wheels.map((rays) => (
            <Path key={rays} d={rays} fill="url(#rays)" />
          ))}
        </Svg>
      </Animated.View>
    </View>
  );
}

const fixed = StyleSheet.create({
  middle: { position: 'absolute', top: '50%', left: '50%', width: 0, height: 0, pointerEvents: 'none' },
});
