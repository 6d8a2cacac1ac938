import {
  carryOut,
  dispatch,
  get,
  post,
  readState,
  type Refusal,
  updateUserAccountItems,
  updateUserProfileItems,
} from '../../core';
import { multiSet, type Pair } from '../../platform/storage';
import type { UserAvatar, UserDetailsBody } from '../../protocol';

/** Compares independently of the order of the shirt's properties, which the server may change. */
const looksLike = (one: UserAvatar, other: UserAvatar) => {
  const parts = ({ data }: UserAvatar) => (typeof data === 'string' ? data : Object.entries(data).sort().join());
  return parts(one) === parts(other);
};

const isSaved = async ({ playerUsername, userAvatar }: UserDetailsBody) => {
  const { user } = await get(`users/${readState().userProfile.userId}/history`);
  const hasName = !playerUsername || user.playerUsername === playerUsername;
  return hasName && (!userAvatar || looksLike(user.avatar, userAvatar));
};

/** Applies a new name and avatar to the store and to the device's storage, for the next start. */
export const takeOverDetails = async ({ playerUsername, userAvatar }: UserDetailsBody) => {
  const name: Pair[] = playerUsername ? [['userName', playerUsername]] : [];
  const avatar: Pair[] = userAvatar ? [['userAvatar', JSON.stringify(userAvatar)]] : [];
  await multiSet([...name, ...avatar]).catch(() => undefined);
  dispatch(updateUserProfileItems({ userName: playerUsername, userAvatar }));
};

/** Saves a new name, a new avatar or both. Resolves to whether it succeeded. */
export const saveDetails = async (details: UserDetailsBody, complain: (refusal: Refusal) => void) => {
  const done = await carryOut({
    name: `details ${JSON.stringify(details)}`,
    sets: Object.keys(details).join(),
    request: () => post('user/details', details),
    hasHappened: () => isSaved(details),
    complain,
    onLate: () => void takeOverDetails(details),
  });
  if (!done) return false;
  if (done.answer) dispatch(updateUserAccountItems({ hardCurrency: done.answer.hardCurrency }));
  await takeOverDetails(details);
  return true;
};
