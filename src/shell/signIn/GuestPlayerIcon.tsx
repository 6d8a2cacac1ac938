import { useId } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import { SvgIconWrapper } from '../../ui';

/** A player in a shirt without a number. */
export function GuestPlayerIcon({ propStyles }: { propStyles?: StyleProp<ViewStyle> }) {
  const id = useId();
  const light = `url(#${id})`;
  return (
    <SvgIconWrapper aspectRatio={0.9789473684210527} propStyles={propStyles}>
      <Svg width="100%" height="100%" viewBox="0 0 50 50">
        <Defs>
          <LinearGradient id={id} x1="0" y1="0" x2="1" y2="1">
            <Stop offset="0" stopColor="#8a8a8a" />
            <Stop offset="1" stopColor="#2c2c2c" />
          </LinearGradient>
        </Defs>
        <Path d="M25 2c6 0 9.5 4.5 9.5 10.5S31 25 25 25s-9.5-6-9.5-12.5S19 2 25 2Z" fill={light} />
        <Path d="M19.5 23h11v7c0 3-11 3-11 0Z" fill="#3c3c3c" />
        <Path d="M4 49c0-11 3-17.5 13-20 2 5 14 5 16 0 10 2.5 13 9 13 20Z" fill={light} />
        <Path d="M12.5 31c1 7 .5 12-.5 18M37.5 31c-1 7-.5 12 .5 18" stroke="#ababab" strokeWidth="1.5" fill="none" />
      </Svg>
    </SvgIconWrapper>
  );
}
