import { loadLostGains } from './loadLostGains';
import type { Mutation } from './mutation';
import { readState, subscribe } from '../state';

type Look = Pick<Mutation<never>, 'hasHappened'>;

const see = async ({ hasHappened }: Look, isAccountNew: boolean) => {
  try {
    return await hasHappened?.(isAccountNew);
  } catch {
    return undefined;
  }
};

/** Whether a mutation has happened, as far as anybody can tell now. */
export const look = async (mutation: Look) => {
  const isAccountNew = await loadLostGains();
  return { isAccountNew, isSeen: await see(mutation, isAccountNew) };
};

/** Never resolves if the player signs out before. */
const nextAccount = () =>
  new Promise<void>((resolve) => {
    const { userAccount, userProfile } = readState();
    const stop = subscribe(() => {
      const now = readState();
      if (now.userAccount.updatedAt === userAccount.updatedAt) return;
      stop();
      if (now.userProfile.userId === userProfile.userId) resolve();
    });
  });

/** Whether it has happened after all, as soon as a later account can tell. */
export const findOut = async (mutation: Look): Promise<boolean> => {
  await nextAccount();
  return (await see(mutation, true)) ?? findOut(mutation);
};
