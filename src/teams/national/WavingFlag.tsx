import { useId } from 'react';
import Svg, { ClipPath, Defs, G, Image, LinearGradient, Path, Rect, Stop } from 'react-native-svg';
import { flagSource, flagUri } from '../../ui';

const SIZE = 100;
const STRIPS = 32;
/** How far the cloth hangs below its side, which is room for the folds. */
const ROOM = 10;

/** How far a point of the upper edge hangs down: the cloth sags between the hands and rolls in the wind. */
const hang = (x: number) => 5 * 4 * x * (1 - x) + 2.4 * Math.sin(2 * Math.PI * (2.1 * x + 0.08)) * Math.min(1, 6 * x);
const slope = (x: number) => (hang(x + 0.005) - hang(x - 0.005)) / 0.01 / SIZE;

const steps = Array.from({ length: STRIPS + 1 }, (_, index) => index / STRIPS);
const edge = (y: number, way: readonly number[]) => way.map((x) => `L${x * SIZE} ${y + hang(x)}`).join('');
const outline = `M0 ${hang(0)}${edge(0, steps)}${edge(SIZE - ROOM, [...steps].reverse())}Z`;

/** A flag of cloth that hangs from its upper corners, as wide as its parent. */
export function WavingFlag({ type }: { type?: string | null }) {
  const id = useId();
  const flag = flagSource(flagUri(type)) ?? flagSource(flagUri());
  return (
    <Svg width="100%" height="100%" viewBox={`0 0 ${SIZE} ${SIZE}`}>
      <Defs>
        <ClipPath id={`${id}cloth`}>
          <Path d={outline} />
        </ClipPath>
        {steps.slice(1).map((to, index) => (
          <ClipPath key={to} id={`${id}${index}`}>
            <Rect x={(SIZE * index) / STRIPS} y={-SIZE} width={SIZE / STRIPS + 0.3} height={3 * SIZE} />
          </ClipPath>
        ))}
        <LinearGradient id={`${id}light`} x1="0" y1="0" x2="1" y2="0.12">
          {steps.map((x) => {
            const turned = slope(x) * 2.6;
            return (
              <Stop
                key={x}
                offset={x}
                stopColor={turned > 0 ? 'rgb(8, 12, 30)' : 'white'}
                stopOpacity={Math.min(0.46, Math.abs(turned) * (turned > 0 ? 1 : 0.7))}
              />
            );
          })}
        </LinearGradient>
      </Defs>
      <G clipPath={`url(#${id}cloth)`}>
        {steps.slice(1).map((to, index) => {
          const middle = to - 0.5 / STRIPS;
          const lean = slope(middle);
          return (
            <G key={to} clipPath={`url(#${id}${index})`}>
              <Image
                href={flag}
                width={SIZE}
                height={SIZE - ROOM}
                preserveAspectRatio="none"
                transform={[1, lean, 0, 1, 0, hang(middle) - lean * middle * SIZE]}
              />
            </G>
          );
        })}
        <Path d={outline} fill={`url(#${id}light)`} />
      </G>
    </Svg>
  );
}
