import { type DimensionValue, StyleSheet, View } from 'react-native';
import { useScale } from '../core';
import { FrameContainer, type FrameContainerProps } from './FrameContainer';
import { AVATAR_ASPECT_RATIO } from './shirts';

export interface AvatarBoxProps extends FrameContainerProps {
  /** Pixels of the reference screen, or a share of the parent's height. */
  height: number | `${number}%`;
}

/** As wide as the badge, which leaves the sides of its square free. */
export function AvatarBox({ height, ...frame }: AvatarBoxProps) {
  const { aspectRatioScale } = useScale();
  const boxHeight: DimensionValue = typeof height === 'number' ? height * aspectRatioScale : height;
  return (
    <View style={[styles.box, { height: boxHeight }]}>
      <FrameContainer {...frame} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { aspectRatio: AVATAR_ASPECT_RATIO, alignItems: 'center', justifyContent: 'center' },
});
