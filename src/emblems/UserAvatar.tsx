import { addModal, ModalTypes, useAppDispatch } from '../core';
import type { UserAvatar as Avatar } from '../protocol';
import { Touchable } from '../ui';
import type { AvatarBoxProps } from './AvatarBox';
import { AvatarImage } from './AvatarImage';
import { AvatarShirt } from './AvatarShirt';

export interface UserAvatarProps extends Pick<AvatarBoxProps, 'height' | 'borderColor'> {
  avatar: Avatar;
  /** The player whose profile a press opens. */
  profileUserId?: number;
}

/** A player in the badge's frame: their shirt or their picture. */
export function UserAvatar({ avatar, profileUserId, ...box }: UserAvatarProps) {
  const dispatch = useAppDispatch();
  const badge =
    avatar.type === 'json' ? (
      <AvatarShirt avatar={avatar} {...box} />
    ) : (
      <AvatarImage avatarUri={avatar.data} {...box} />
    );
  if (!profileUserId) return badge;
  return (
    <Touchable
      label="Profile"
      onPress={() => dispatch(addModal({ type: ModalTypes.PlayerProfile, data: { profileId: profileUserId } }))}
    >
      {badge}
    </Touchable>
  );
}
