import {
  awaitAccount,
  dispatch,
  gainBalances,
  leadsOn,
  mayHaveCounted,
  readState,
  showGains,
  showRefusal,
  tellFailure,
  updateUserAccountItems,
  type UserAccountItems,
  wait,
} from '../../core';
import { beginCollecting, endCollecting } from './collecting';
import { type FlyingReward, flyRewards, lastPress } from './flyRewards';
import { hasBeenPaid } from './hasBeenPaid';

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
  /** What is written of the answer, one after the other, in place of all the balances and lists that it carries. */
  balances?: (answer: Collected<Given>) => readonly UserAccountItems[];
  /** With the new balances: marks as collected, leads on. */
  onCollected?: (answer: Collected<Given>) => void;
  /** Marks it as collected where it was offered, also when an earlier request turns out to have collected it. */
  onPaid?: () => void;
  /** Closes what has nothing left to give; also when an earlier request turns out to have collected it. */
  close?: () => void;
  /** The server will not pay it: a modal that has no other way out leads on. */
  onRefused?: () => void;
  /** Tells the player of a refusal or a failure, if a dialog of the modal queue would take too much away. */
  complain?: (refusal: { error: string; type?: string }) => void;
}

const WRITTEN = [
  'hardCurrency',
  'energyData',
  'shieldsData',
  'levelData',
  'dailyRewards',
  'userOffers',
  'banners',
] as const satisfies (keyof UserAccountItems)[];

const itemsOf = (answer: object): UserAccountItems => {
  const carried: Partial<Record<string, unknown>> = { ...answer };
  return Object.fromEntries(WRITTEN.filter((key) => carried[key] != null).map((key) => [key, carried[key]]));
};

/** The balances are true at once; what views are drawn from changes when the rewards have landed. */
const split = ({ hardCurrency, energyData, shieldsData, levelData, ...others }: UserAccountItems) => ({
  balances: { hardCurrency, energyData, shieldsData, levelData },
  others,
});

/** Requests of which nobody knows whether they have arrived, not even the account. */
const unanswered = new Set<string>();

const ask = async <Given extends CollectAnswer>(collectable: Collectable<Given>) => {
  const { name, request, rewards, onPaid, close, onRefused, complain = showRefusal } = collectable;
  const before = readState().userAccount;
  /** A request may be sent twice on its way, and refused the second time. Nothing when the account cannot tell. */
  const hasCounted = async () => {
    const isNew = await awaitAccount();
    if (!isNew || typeof rewards === 'function') return undefined;
    return hasBeenPaid(rewards, before, readState().userAccount);
  };
  try {
    const answer = await request();
    if (answer.success) return answer as Collected<Given>;
    // The way to more gold, for one, is shown without delay.
    const isDone = !leadsOn(answer) && ((await hasCounted()) || unanswered.has(name));
    unanswered.delete(name);
    if (isDone) {
      onPaid?.();
      close?.();
    } else {
      complain(answer);
      onRefused?.();
    }
  } catch (error) {
    if (mayHaveCounted(error)) {
      const isPaid = await hasCounted();
      if (isPaid) {
        onPaid?.();
        close?.();
        return undefined;
      }
      if (isPaid === undefined) unanswered.add(name);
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
  const { name, rewards, onScreen = false, pause = 0, balances, onPaid, onCollected, close } = collectable;
  if (!beginCollecting(name)) return;
  const from = lastPress();
  const { userId } = readState().userProfile;
  const hasLeft = () => readState().userProfile.userId !== userId;
  try {
    const answer = await ask(collectable);
    if (!answer || hasLeft()) return;
    unanswered.delete(name);
    const items = (balances?.(answer) ?? [itemsOf(answer)]).map(split);
    dispatch(gainBalances({ name, items: items.map((item) => item.balances) }));
    await flyRewards(typeof rewards === 'function' ? rewards(answer) : rewards, !onScreen, from);
    if (pause) await wait(pause);
    if (hasLeft()) return;
    dispatch(showGains(name));
    items.forEach(({ others }) => dispatch(updateUserAccountItems(others)));
    onPaid?.();
    onCollected?.(answer);
    close?.();
  } finally {
    endCollecting(name);
  }
};
