import {
  carryOut,
  changesOf,
  dispatch,
  findUnfinished,
  get,
  keepUnfinished,
  type Mutation,
  post,
  readState,
  settledBy,
  updateUserAccountItems,
  updateUserProfileItems,
} from '../../core';
import { multiSet, type Pair } from '../../platform/storage';
import type { PostAnswer, UserAvatar, UserDetailsBody } from '../../protocol';

/** Compares independently of the order of the shirt's properties, which the server may change. */
const looksLike = (one: UserAvatar, other: UserAvatar) => {
  const parts = ({ data }: UserAvatar) => (typeof data === 'string' ? data : Object.entries(data).sort().join());
  return parts(one) === parts(other);
};

/** The details as the server has them. */
const loadDetails = async () => {
  const { user } = await get(`users/${readState().userProfile.userId}/history`);
  return { playerUsername: user.playerUsername, userAvatar: user.avatar };
};

const isSaved = async ({ playerUsername, userAvatar }: UserDetailsBody) => {
  const saved = await loadDetails();
  // The server trims a name.
  const hasName = !playerUsername || saved.playerUsername === playerUsername.trim();
  return hasName && (!userAvatar || looksLike(saved.userAvatar, userAvatar));
};

/** Applies a new name and avatar to the store and to the device's storage, for the next start. */
export const takeOverDetails = async ({ playerUsername, userAvatar }: UserDetailsBody) => {
  const name: Pair[] = playerUsername ? [['userName', playerUsername]] : [];
  const avatar: Pair[] = userAvatar ? [['userAvatar', JSON.stringify(userAvatar)]] : [];
  await multiSet([...name, ...avatar]).catch(() => undefined);
  dispatch(updateUserProfileItems({ userName: playerUsername, userAvatar }));
};

/** Takes over the details that the server has. */
export const fetchDetails = () => loadDetails().then(takeOverDetails);

const NEW_NAME = 'new name';

/** A name may have been saved without the game knowing it: its answer has not come, perhaps since the phone has ended the game. */
export const isNameUnknown = () => !!findUnfinished(NEW_NAME);

/**
 * Saves a new name, a new avatar or both. Resolves to whether that is done. If it turns out only later, the player may be editing
 * again: nothing but his account changes. `price` is in gold.
 */
export const saveDetails = async (
  details: UserDetailsBody,
  complain: NonNullable<Mutation<PostAnswer<'user/details'>>['complain']>,
  onLate: () => void = () => undefined,
  price = 0,
) => {
  const changes = changesOf([], price);
  // A new player's name comes with his shirt, which replaces one that is still being saved.
  const sets = details.userAvatar ? 'avatar' : 'name';
  const note = details.playerUsername ? NEW_NAME : 'new avatar';
  const finish = async (answer?: { hardCurrency?: number }) => {
    if (answer?.hardCurrency !== undefined) {
      dispatch(updateUserAccountItems({ hardCurrency: answer.hardCurrency }, changes));
    }
    await takeOverDetails(details);
  };
  const done = await carryOut({
    name: `details ${JSON.stringify(details)}`,
    sets,
    request: () => {
      keepUnfinished(note, { kind: 'details' });
      return settledBy(note, post('user/details', details));
    },
    changes,
    hasHappened: () => isSaved(details),
    complain,
    onLate: (answer) => {
      void finish(answer);
      onLate();
    },
    onOvertaken: () => void fetchDetails().catch(() => undefined),
  });
  if (done) await finish(done.answer);
  return !!done;
};
