import { addModal, dispatch, ModalTypes } from '../core';
import type { UserAvatar as Avatar } from '../protocol';
import { Touchable } from '../ui';
import { type AvatarBoxProps, useAvatarBox } from './AvatarBox';
import { AvatarImage } from './AvatarImage';
import { AvatarShirt } from './AvatarShirt';
import { soundAvatar } from './soundAvatar';

export interface UserAvatarProps extends Pick<AvatarBoxProps, 'height' | 'borderColor'> {
  avatar?: Avatar | null;
  /** The player whose profile a press opens. */
  profileUserId?: number;
}

type Badge = Omit<UserAvatarProps, 'profileUserId'>;

function AvatarBadge({ avatar, ...box }: Badge) {
  const sound = soundAvatar(avatar);
  return sound.type === 'json' ? (
    <AvatarShirt avatar={sound} {...box} />
  ) : (
    <AvatarImage avatarUri={sound.data} {...box} />
  );
}

function ProfileButton({ userId, height, ...badge }: Badge & { userId: number }) {
  return (
    <Touchable
      label="Profile"
      onPress={() => dispatch(addModal({ type: ModalTypes.PlayerProfile, data: { profileId: userId } }))}
      hitSlop={8}
      style={useAvatarBox(height)}
    >
      <AvatarBadge height="100%" {...badge} />
    </Touchable>
  );
}

/** A player in the badge's frame: their shirt or their picture. */
export function UserAvatar({ profileUserId, ...badge }: UserAvatarProps) {
  return profileUserId ? <ProfileButton userId={profileUserId} {...badge} /> : <AvatarBadge {...badge} />;
}
