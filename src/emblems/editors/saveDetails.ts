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

/** The server may order the parts of a shirt in its own way. */
const looksLike = (one: UserAvatar, other: UserAvatar) => {
  const parts = ({ data }: UserAvatar) => (typeof data === 'string' ? data : Object.entries(data).sort().join());
  return parts(one) === parts(other);
};

const isSaved = async ({ playerUsername, userAvatar }: UserDetailsBody) => {
  const { user } = await get(`users/${readState().userProfile.userId}/history`);
  const hasName = !playerUsername || user.playerUsername === playerUsername;
  return hasName && (!userAvatar || looksLike(user.avatar, userAvatar));
};

/** What others see of the player, here and at the next start. */
export const takeOverDetails = async ({ playerUsername, userAvatar }: UserDetailsBody) => {
  const name: Pair[] = playerUsername ? [['userName', playerUsername]] : [];
  const avatar: Pair[] = userAvatar ? [['userAvatar', JSON.stringify(userAvatar)]] : [];
  await multiSet([...name, ...avatar]).catch(() => undefined);
  dispatch(updateUserProfileItems({ userName: playerUsername, userAvatar }));
};

/** Gives the player a new name, a new look, or both. Ends with whether he has them. */
export const saveDetails = async (details: UserDetailsBody, complain: (refusal: Refusal) => void) => {
  const done = await carryOut({
    name: `details ${JSON.stringify(details)}`,
    request: () => post('user/details', details),
    hasHappened: () => isSaved(details),
    complain,
  });
  if (!done) return false;
  if (done.answer) dispatch(updateUserAccountItems({ hardCurrency: done.answer.hardCurrency }));
  await takeOverDetails(details);
  return true;
};
