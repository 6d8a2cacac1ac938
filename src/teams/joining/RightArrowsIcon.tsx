import Svg, { Path } from 'react-native-svg';
import { type IconProps, SvgIconWrapper } from '../../ui';

const WIDTH = 170;
const HEIGHT = 93;

/** The middle one comes last, since it overlaps the others. */
const CHEVRONS = [
  { left: 1, fill: '#575764' },
  { left: 98, fill: '#fff' },
  { left: 50, fill: '#9192a4' },
] as const;

/** Points from the old team to the new one. */
export function RightArrowsIcon({ propStyles }: IconProps) {
  return (
    <SvgIconWrapper propStyles={propStyles} aspectRatio={WIDTH / HEIGHT}>
      <Svg width="100%" height="100%" viewBox={`0 0 ${WIDTH} ${HEIGHT}`}>
        {CHEVRONS.map(({ left, fill }) => (
          <Path
            key={left}
            d={`M${left} .5H${left + 33}L${left + 71} 46.5 ${left + 33} 92.5H${left}L${left + 38} 46.5Z`}
            fill={fill}
            stroke="#231f20"
          />
        ))}
      </Svg>
    </SvgIconWrapper>
  );
}
