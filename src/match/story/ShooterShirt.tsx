import { memo, useId } from 'react';
import { StyleSheet } from 'react-native';
import Svg, { Defs, G, Image, Mask, Path, Rect } from 'react-native-svg';
import type { PictureName } from '../../core';
import { ShirtNumber, SHIRTS, soundAvatar } from '../../emblems';
import type { UserAvatar } from '../../protocol';
import { pictureUri } from '../../ui';
import { useFigureStyles, WINDOW } from './figureStyles';
import { IN_ROW, placeOfPose, ROWS } from './shooterAnimation';

/** The middle of his chest in each pose, in points from its upper left corner. */
const CHESTS = [
  [50, 92],
  [50, 98],
  [48, 106],
  [47, 114],
  [48, 104],
  [50, 98],
  [52, 92],
  [52, 92],
  [52, 92],
  [50, 92],
  [50, 92],
  [50, 95],
] as const;
/** From the drawing of a shirt to the chest, which is turned away from us. */
const [WIDE, TALL] = [0.15, 0.225];

/** The number sits high on the chest, above the row's edge. */
const HIGH = 'translate(42 26) scale(0.72)';

interface ShooterShirtProps {
  /** White where the shirt is in the picture of all poses. */
  mask: PictureName;
  avatar: UserAvatar;
  /** For players whose badge shows a picture instead of a shirt. */
  color: string;
  /** The whole shooter is mirrored, so his number has to be mirrored back. */
  isMirrored: boolean;
}

/** The player's own shirt on every pose of the shooter. */
export const ShooterShirt = memo(function ShooterShirt({ mask, avatar, color, isMirrored }: ShooterShirtProps) {
  const id = useId();
  const width = IN_ROW * WINDOW.width;
  const height = ROWS * WINDOW.height;
  const { type, data } = soundAvatar(avatar);
  const shirt = type === 'json' ? data : undefined;
  const { colors, patterns } = SHIRTS;
  return (
    <Svg {...useFigureStyles().poses} viewBox={`0 0 ${width} ${height}`} preserveAspectRatio="none" style={fixed.over}>
      <Defs>
        <Mask id={id} x={0} y={0} width={width} height={height} maskUnits="userSpaceOnUse">
          <Image width={width} height={height} href={pictureUri(mask)} preserveAspectRatio="none" />
        </Mask>
      </Defs>
      <G mask={`url(#${id})`}>
        <Rect width={width} height={height} fill={(shirt && colors[shirt.mainColor]) ?? color} />
        {shirt &&
          CHESTS.map(([x, y], pose) => {
            const [column, row] = placeOfPose(pose);
            const left = column * WINDOW.width + x;
            const top = row * WINDOW.height + y;
            return (
              <G
                key={pose}
                transform={`translate(${left + 2} ${top}) scale(${isMirrored ? -WIDE : WIDE} ${TALL}) translate(-150 -105)`}
              >
                {patterns[shirt.pattern]?.map((d, index) => (
                  <Path key={index} d={d} fill={colors[shirt.secondaryColor] ?? '#000'} />
                ))}
                <G transform={HIGH}>
                  <ShirtNumber number={shirt.shirtNumber} color={colors[shirt.textColor]} />
                </G>
              </G>
            );
          })}
      </G>
    </Svg>
  );
});

const fixed = StyleSheet.create({ over: { position: 'absolute', top: 0, left: 0 } });
