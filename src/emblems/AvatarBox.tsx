import { View, type ViewStyle } from 'react-native';
import { useScale } from '../core';
import { FrameContainer, type FrameContainerProps } from './FrameContainer';
import { AVATAR_ASPECT_RATIO } from './shirts';

export interface AvatarBoxProps extends FrameContainerProps {
  /** Pixels of the reference screen, or a share of the parent's height. */
  height: number | `${number}%`;
}

/** As wide as the badge, without the empty sides of its square. */
export const useAvatarBox = (height: AvatarBoxProps['height']): ViewStyle => {
  const { aspectRatioScale } = useScale();
  return {
    height: typeof height === 'number' ? height * aspectRatioScale : height,
    aspectRatio: AVATAR_ASPECT_RATIO,
    alignItems: 'center',
    justifyContent: 'center',
  };
};

/** Hidden from screen readers, since the player's name is always beside it or in the label around it. */
export function AvatarBox({ height, ...frame }: AvatarBoxProps) {
  return (
    <View style={useAvatarBox(height)} aria-hidden>
      <FrameContainer {...frame} />
    </View>
  );
}
