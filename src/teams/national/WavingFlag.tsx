import { useId } from 'react';
// eslint-disable-next-line @typescript-eslint/no-restricted-imports -- Android's views cannot lean, and this dialog is rare
import Svg, { ClipPath, Defs, G, Image, LinearGradient, Path, Rect, Stop } from 'react-native-svg';
import { flagSource, flagUri } from '../../ui';

const SIZE = 100;
const STRIPS = 32;
/** Free on each side, for the folds and the shadow. */
const ROOM = 3;
const CLOTH = SIZE - 2 * ROOM;

/** The folds of the banner run on through the flag: above 0 they look at the lamp. */
const fold = (x: number) => Math.cos(2 * Math.PI * (1.3 * x - 0.555));
/** How far a point is moved down and to the right. */
const hang = (x: number) => 12 * x * (1 - x) + 0.9 * fold(x + 0.2);
const drift = (y: number) => 0.9 * Math.sin(2 * Math.PI * (0.9 * y + 0.1));

const steps = Array.from({ length: STRIPS + 1 }, (_, index) => index / STRIPS);
const back = [...steps].reverse();
const point = (x: number, y: number) => `${ROOM + x * CLOTH + drift(y)} ${y * CLOTH + hang(x) + ROOM / 2}`;
const outline = `M${[
  ...steps.map((x) => point(x, 0)),
  ...steps.map((y) => point(1, y)),
  ...back.map((x) => point(x, 1)),
  ...back.map((y) => point(0, y)),
].join('L')}Z`;

/** A strip follows the cloth by leaning. */
const strips = steps.slice(1).map((to) => {
  const [left, right] = [to - 1 / STRIPS, to].map((share) => hang((share * SIZE - ROOM) / CLOTH)) as [number, number];
  const lean = ((right - left) * STRIPS) / SIZE;
  return { to, transform: [1, lean, 0, 1, 0, right - lean * to * SIZE] };
});

/** A flag sewn on the banner; with its shadow it is as wide as its parent. */
export function WavingFlag({ type }: { type?: string | null }) {
  const id = useId();
  const flag = flagSource(flagUri(type)) ?? flagSource(flagUri());
  return (
    <Svg width="100%" height="100%" viewBox={`0 0 ${SIZE} ${SIZE + 2}`}>
      <Defs>
        <ClipPath id={`${id}cloth`}>
          <Path d={outline} />
        </ClipPath>
        {strips.map(({ to }) => (
          <ClipPath key={to} id={`${id}${to}`}>
            <Rect x={(to - 1 / STRIPS) * SIZE} y={-SIZE} width={SIZE / STRIPS + 0.3} height={3 * SIZE} />
          </ClipPath>
        ))}
        <LinearGradient id={`${id}light`} x1="0" y1="0" x2="1" y2="0.06">
          {steps.map((x) => (
            <Stop
              key={x}
              offset={x}
              stopColor={fold(x) < 0 ? 'rgb(8, 12, 30)' : 'white'}
              stopOpacity={Math.abs(fold(x)) * (fold(x) < 0 ? 0.34 : 0.14)}
            />
          ))}
        </LinearGradient>
      </Defs>
      {[1.6, 0.8].map((far) => (
        <Path key={far} d={outline} fill="rgb(4, 8, 30)" fillOpacity={0.3} transform={[1, 0, 0, 1, far, far]} />
      ))}
      <G clipPath={`url(#${id}cloth)`}>
        {strips.map(({ to, transform }) => (
          <G key={to} clipPath={`url(#${id}${to})`}>
            <Image
              href={flag}
              x={ROOM - 1}
              y={ROOM / 2 - 1}
              width={CLOTH + 2}
              height={CLOTH + 2}
              preserveAspectRatio="none"
              transform={transform as [number, number, number, number, number, number]}
            />
          </G>
        ))}
        <Path d={outline} fill={`url(#${id}light)`} />
      </G>
    </Svg>
  );
}
