import { useId } from 'react';
import Svg, { ClipPath, Defs, G, LinearGradient, Path, Rect, Stop } from 'react-native-svg';
import type { Shirt } from '../protocol';
import { Overlay } from './Overlay';
import { SHAPE, SHIRTS } from './shirts';
import { ShirtNumber } from './ShirtNumber';

interface SVGContainerProps {
  shirt: Shirt;
  /** Clipped to the shape of the badge, for its frame. */
  hasFrame?: boolean;
}

/** A shirt on its background, in a square parent. */
export function SVGContainer({ shirt, hasFrame = false }: SVGContainerProps) {
  const id = useId();
  const { shirtNumber, pattern, mainColor, secondaryColor, textColor, backgroundColor } = shirt;
  const { colors, patterns } = SHIRTS;
  const clipPath = hasFrame ? `url(#${id}badge)` : undefined;
  return (
    <>
      <Svg width="100%" height="100%" viewBox="0 0 300 300">
        <Defs>
          <LinearGradient id={`${id}fade`} x1={0} y1={0} x2={0} y2={300} gradientUnits="userSpaceOnUse">
            <Stop offset={0} stopColor="#000" stopOpacity={0} />
            <Stop offset={1} stopColor="#000" stopOpacity={0.9} />
          </LinearGradient>
          {hasFrame && (
            <ClipPath id={`${id}badge`}>
              <Path d={SHAPE} />
            </ClipPath>
          )}
        </Defs>
        <G clipPath={clipPath}>
          <Rect width={300} height={300} fill={colors[backgroundColor] ?? '#000'} />
          <Rect width={300} height={300} fill={`url(#${id}fade)`} />
          <Path d={SHIRTS.shape} fill={colors[mainColor] ?? '#000'} />
          {patterns[pattern]?.map((d, index) => (
            <Path key={index} d={d} fill={colors[secondaryColor] ?? '#000'} />
          ))}
        </G>
        <ShirtNumber number={shirtNumber} color={colors[textColor]} />
      </Svg>
      <Overlay name={hasFrame ? 'tee_shirt_mask_framed' : 'tee_shirt_mask'} />
    </>
  );
}
