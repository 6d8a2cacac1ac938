import {
  carryOut,
  type MutationAnswer,
  dispatch,
  type Done,
  gainBalances,
  isNewest,
  reloadViews,
  readState,
  type Refusal,
  showGains,
  showRefusal,
  updateUserAccountItems,
  type UserAccountItems,
  wait,
} from '../../core';
import { beginCollecting, endCollecting } from './collecting';
import { COLLECT_ANIMATION_TIME, type FlyingReward, flyRewards, lastPress } from './flyRewards';
import { watchPayment } from './watchPayment';

export interface Collectable<Answer extends MutationAnswer> {
  /** What is collected, such as "mission 12": there is one request at a time for each. */
  name: string;
  request: () => Promise<Answer>;
  rewards: readonly FlyingReward[];
  /** What has been paid, where the answer may know better than the view. */
  paid?: (answer: Done<Answer>) => readonly FlyingReward[] | undefined;
  /** The control stands on a screen, not in a modal. */
  onScreen?: boolean;
  /** Milliseconds between the last landing and the new balances. */
  pause?: number;
  /** What is written of the answer, one after the other, in place of all the balances and lists that it carries. */
  balances?: (answer: Done<Answer>) => readonly UserAccountItems[];
  /** It is paid, and what it brings has landed. Without the answer if that was lost. */
  onPaid?: (answer?: Done<Answer>) => void;
  /** Takes what the answer lists of all that stands around the reward; where that may be out of date, it is loaded instead. */
  takeList?: (answer: Done<Answer>) => void;
  /** The server does not pay it, and the player has been told why. Where the request has failed, the reward simply waits. */
  onRefused?: (refusal: Refusal) => void;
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

/** Writes what the answer brings, and ends when the player has seen it arrive. */
const land = async <Answer extends MutationAnswer>(
  { name, rewards, paid, onScreen = false, pause = 0, balances }: Collectable<Answer>,
  answer: Done<Answer>,
  from: ReturnType<typeof lastPress>,
) => {
  const items = (balances?.(answer) ?? [itemsOf(answer)]).map(split);
  dispatch(gainBalances({ name, items: items.map((item) => item.balances) }));
  await flyRewards(paid?.(answer) ?? rewards, !onScreen, from);
  if (pause) await wait(pause);
  return () => {
    dispatch(showGains(name));
    items.forEach(({ others }) => dispatch(updateUserAccountItems(others)));
  };
};

/**
 * Collects a reward from the press to the new balances. It does not belong to the view that began it: the modal may be
 * covered or gone before the rewards have landed.
 */
export const collect = async <Answer extends MutationAnswer>(collectable: Collectable<Answer>) => {
  const { name, request, rewards, onPaid, takeList, onRefused } = collectable;
  if (!beginCollecting(name)) return;
  const from = lastPress();
  const { userId } = readState().userProfile;
  const payment = watchPayment(rewards);
  let isPaid = false;
  try {
    const done = await carryOut({
      name,
      request: () => payment.heard(request()),
      hasHappened: payment.hasArrived,
      complain: (refusal, isAnswer) => {
        showRefusal(refusal);
        if (isAnswer) onRefused?.(refusal);
      },
    });
    isPaid = !!done;
    const hasLeft = () => readState().userProfile.userId !== userId;
    if (!done || hasLeft()) return;
    const { answer } = done;
    const show = answer && (await land(collectable, answer, from));
    if (hasLeft()) return;
    show?.();
    onPaid?.(answer);
    // Nothing flies then: the player sees the new balances before he can press again.
    if (!answer) await wait(COLLECT_ANIMATION_TIME);
    if (!answer || !takeList) return;
    if (isNewest(answer)) takeList(answer);
    else reloadViews();
  } finally {
    endCollecting(name, isPaid);
  }
};
