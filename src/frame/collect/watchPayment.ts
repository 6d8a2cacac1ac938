import { ENERGY_REFILL_UNITS, type MutationAnswer, onPlayerChange, readState, type UserAccount } from '../../core';
import type { Reward } from '../../protocol';
import type { FlyingReward } from './flyRewards';

type Kind = FlyingReward['type'];

interface Change {
  type: Kind;
  amount: number;
}

const BALANCES: Partial<Record<Kind, (account: UserAccount) => number>> = {
  energy: ({ energyData }) => energyData.energy,
  hardCurrency: ({ hardCurrency }) => hardCurrency,
  shield: ({ shieldsData }) => shieldsData.shields,
  // Skill starts again at 0 with each level.
  skill: ({ levelData }) => levelData.level * 1e6 + levelData.levelSkill,
};

/** A little energy comes by itself from time to time: that much is no sign of a reward. */
const isSign = ({ type, amount }: Change) => amount > (type === 'energy' ? ENERGY_REFILL_UNITS : 0);

const KINDS = ['energy', 'hardCurrency', 'shield', 'skill'] as const;

/** Rewards that the account has gained since `before`; none after a new level, whose own reward is in the balances too. */
export const wonSince = (before: UserAccount): Reward[] => {
  const { userAccount: now } = readState();
  if (now.levelData.level !== before.levelData.level) return [];
  const growth = (balance?: (account: UserAccount) => number) => (balance ? balance(now) - balance(before) : 0);
  return KINDS.map((type) => ({ type, amount: growth(BALANCES[type]) })).filter(isSign);
};

/** What answers have reported of the balances' changes, summed up by kind. */
const reported = new Map<Kind, number>();
onPlayerChange(() => reported.clear());

/** The changes that the running requests will bring. */
const running = new Set<readonly Change[]>();

const sumUp = (changes: readonly Change[], kind: Kind) =>
  changes.reduce((sum, { type, amount }) => sum + (type === kind ? amount : 0), 0);

/**
 * Finds out whether a reward was paid although the answer was lost: if so, the balances have changed by more than the other answers
 * explain. A purchase is told by its price in gold, since flips use up the energy that it brings.
 */
export const watchPayment = (rewards: readonly FlyingReward[], price = 0) => {
  const own: Change[] = rewards.flatMap(({ type, amount = 0 }) =>
    BALANCES[type] && amount > 0 ? [{ type, amount }] : [],
  );
  if (price) own.push({ type: 'hardCurrency', amount: -price });
  const watched = own.filter((change) => (price ? change.amount < 0 : isSign(change)));
  const unexplained = (type: Kind) => (BALANCES[type]?.(readState().userAccount) ?? 0) - (reported.get(type) ?? 0);
  const before = watched.map(({ type }) => unexplained(type));

  let isExplained = false;
  const explain = () => {
    if (!isExplained) own.forEach(({ type, amount }) => reported.set(type, (reported.get(type) ?? 0) + amount));
    isExplained = true;
  };

  const hasArrived = (isAccountNew: boolean) => {
    if (isExplained) return true;
    if (!isAccountNew) return undefined;
    const others = [...running].filter((changes) => changes !== own).flat();
    const signs = watched.map(({ type, amount }, index) => {
      const change = (unexplained(type) - (before[index] ?? 0)) / amount;
      // Another request may have brought it, and its answer tells so later.
      return change < 1 ? false : change - sumUp(others, type) / amount < 1 ? undefined : true;
    });
    if (signs.includes(false)) return false;
    if (signs.includes(undefined)) return undefined;
    explain();
    return true;
  };

  return {
    /** Counts the changes as reported when the request succeeds. */
    track: async <Answer extends MutationAnswer>(request: Promise<Answer>) => {
      running.add(own);
      try {
        const answer = await request;
        if (answer.success) explain();
        return answer;
      } finally {
        running.delete(own);
      }
    },
    /** Undefined for rewards that no balance shows. */
    hasArrived: watched.length ? hasArrived : undefined,
  };
};
