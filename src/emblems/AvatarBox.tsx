import { View, type ViewStyle } from 'react-native';
import { useScale } from '../core';
import { FrameContainer, type FrameContainerProps } from './FrameContainer';
import { AVATAR_ASPECT_RATIO } from './shirts';

export interface AvatarBoxProps extends FrameContainerProps {
  /** Pixels of the reference screen, or a share of the parent's height. */
  height: number | `${number}%`;
}

/** As wide as the badge, which leaves the sides of its square free. */
export const useAvatarBox = (height: AvatarBoxProps['height']): ViewStyle => {
  const { aspectRatioScale } = useScale();
  return {
    height: typeof height === 'number' ? height * aspectRatioScale : height,
    aspectRatio: AVATAR_ASPECT_RATIO,
    alignItems: 'center',
    justifyContent: 'center',
  };
};

/** Not read out: the player's name stands beside it, or on what it is part of. */
export function AvatarBox({ height, ...frame }: AvatarBoxProps) {
  return (
    <View style={useAvatarBox(height)} aria-hidden>
      <FrameContainer {...frame} />
    </View>
  );
}
