import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { COLORS } from '../../core';
import { SvgIconWrapper } from './SvgIconWrapper';

export interface IconProps {
  propStyles?: StyleProp<ViewStyle>;
}

export interface ColoredIconProps extends IconProps {
  color?: string;
}

interface Drawing {
  width: number;
  height: number;
  /** The ratio of the box, if it differs from the drawing. */
  aspectRatio?: number;
}

/** An icon in fixed colours. */
export const pictureIcon = ({ width, height, aspectRatio = width / height }: Drawing, Content: () => ReactNode) =>
  function PictureIcon({ propStyles }: IconProps) {
    return (
      <SvgIconWrapper propStyles={propStyles} aspectRatio={aspectRatio}>
        <Svg width="100%" height="100%" viewBox={`0 0 ${width} ${height}`}>
          <Content />
        </Svg>
      </SvgIconWrapper>
    );
  };

/** An icon in one colour, the caller's or its own; text is the outline of a filled shape. */
export const glyph = (
  { width, height, aspectRatio = width / height, color: ownColor = COLORS.WHITE }: Drawing & { color?: string },
  draw: string | ((color: string) => ReactNode),
) =>
  function Glyph({ propStyles, color = ownColor }: ColoredIconProps) {
    return (
      <SvgIconWrapper propStyles={propStyles} aspectRatio={aspectRatio}>
        <Svg width="100%" height="100%" viewBox={`0 0 ${width} ${height}`}>
          {typeof draw === 'string' ? <Path fill={color} fillRule="evenodd" d={draw} /> : draw(color)}
        </Svg>
      </SvgIconWrapper>
    );
  };

/** For lines with round ends. */
export const pen = (color: string, strokeWidth: number) =>
  ({ stroke: color, strokeWidth, fill: 'none', strokeLinecap: 'round', strokeLinejoin: 'round' }) as const;
