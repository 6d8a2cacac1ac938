import {
  dispatch,
  mayHaveCounted,
  readState,
  requestAccount,
  showRefusal,
  tellFailure,
  updateUserAccountItems,
  type UserAccountItems,
} from '../../core';
import { beginCollecting, endCollecting } from './collecting';
import { type FlyingReward, flyRewards, lastPress, wait } from './flyRewards';

export type CollectAnswer = { success: true } | { success: false; error: string; type?: string };
type Collected<Given extends CollectAnswer> = Extract<Given, { success: true }>;

export interface Collectable<Given extends CollectAnswer> {
  /** What is collected, such as "mission 12": there is one request at a time for each. */
  name: string;
  request: () => Promise<Given>;
  rewards: readonly FlyingReward[] | ((answer: Collected<Given>) => readonly FlyingReward[]);
  /** The control stands on a screen, not in a modal. */
  onScreen?: boolean;
  /** Milliseconds between the last landing and the new balances. */
  pause?: number;
  /** What is written when the rewards have landed, in place of the balances that the answer carries. */
  balances?: (answer: Collected<Given>) => readonly UserAccountItems[];
  /** With the new balances: marks as collected, leads on. */
  onCollected?: (answer: Collected<Given>) => void;
  /** Closes what has nothing left to give; also when an earlier request turns out to have collected it. */
  close?: () => void;
  /** Tells the player of a refusal or a failure, if a dialog of the modal queue would take too much away. */
  complain?: (refusal: { error: string; type?: string }) => void;
}

const BALANCES = [
  'hardCurrency',
  'energyData',
  'shieldsData',
  'dailyRewards',
  'userOffers',
  'banners',
  'levelData',
] as const satisfies (keyof UserAccountItems)[];

const balancesOf = (answer: object): UserAccountItems => {
  const carried: Partial<Record<string, unknown>> = { ...answer };
  return Object.fromEntries(BALANCES.filter((key) => carried[key] != null).map((key) => [key, carried[key]]));
};

/** Requests of which nobody knows whether they have arrived. */
const unanswered = new Set<string>();

const ask = async <Given extends CollectAnswer>({
  name,
  request,
  close,
  complain = showRefusal,
}: Collectable<Given>) => {
  try {
    const answer = await request();
    if (answer.success) return answer as Collected<Given>;
    if (unanswered.delete(name)) {
      requestAccount();
      close?.();
    }
    complain(answer);
  } catch (error) {
    if (mayHaveCounted(error)) {
      unanswered.add(name);
      requestAccount();
    }
    tellFailure(error, name, undefined, (message) => complain({ error: message }));
  }
  return undefined;
};

/**
 * Collects a reward from the press to the new balances. It does not belong to the view that began it: the modal may be
 * covered or gone before the rewards have landed.
 */
export const collect = async <Given extends CollectAnswer>(collectable: Collectable<Given>) => {
  const { name, rewards, onScreen = false, pause = 0, balances, onCollected, close } = collectable;
  if (!beginCollecting(name)) return;
  const from = lastPress();
  const { userId } = readState().userProfile;
  const hasLeft = () => readState().userProfile.userId !== userId;
  try {
    const answer = await ask(collectable);
    if (!answer || hasLeft()) return;
    unanswered.delete(name);
    await flyRewards(typeof rewards === 'function' ? rewards(answer) : rewards, !onScreen, from);
    if (pause) await wait(pause);
    if (hasLeft()) return;
    const items = balances?.(answer) ?? [balancesOf(answer)];
    items.forEach((item) => dispatch(updateUserAccountItems(item)));
    onCollected?.(answer);
    close?.();
  } finally {
    endCollecting(name);
  }
};
