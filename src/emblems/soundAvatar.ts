import type { UserAvatar } from '../protocol';

const DEFAULT_AVATAR: UserAvatar = { type: 'uri', data: 'avatar_default' };

/** One player's damaged record must not keep a whole team from its chat: he gets the picture of those who have none. */
export const soundAvatar = (avatar?: UserAvatar | null): UserAvatar => {
  const text: unknown = avatar?.type === 'json' ? avatar.data?.shirtNumber : avatar?.data;
  return avatar && typeof text === 'string' ? avatar : DEFAULT_AVATAR;
};
