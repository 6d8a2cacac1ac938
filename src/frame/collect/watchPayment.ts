import { type MutationAnswer, onPlayerChange, readState, type UserAccount } from '../../core';
import type { Reward } from '../../protocol';
import type { FlyingReward } from './flyRewards';

type Kind = FlyingReward['type'];

const BALANCES: Partial<Record<Kind, (account: UserAccount) => number>> = {
  energy: ({ energyData }) => energyData.energy,
  hardCurrency: ({ hardCurrency }) => hardCurrency,
  shield: ({ shieldsData }) => shieldsData.shields,
  // Skill starts again at 0 with each level.
  skill: ({ levelData }) => levelData.level * 1e6 + levelData.levelSkill,
};

const KINDS = ['energy', 'hardCurrency', 'shield', 'skill'] as const;

/** Rewards that the account has gained since `before`; none after a new level, whose own reward is in the balances too. */
export const wonSince = (before: UserAccount): Reward[] => {
  const { userAccount: now } = readState();
  if (now.levelData.level !== before.levelData.level) return [];
  const growth = (balance?: (account: UserAccount) => number) => (balance ? balance(now) - balance(before) : 0);
  return KINDS.map((type) => ({ type, amount: growth(BALANCES[type]) })).filter(({ amount }) => amount > 0);
};

/** Rewards reported by answers, summed up by kind. */
const reported = new Map<Kind, number>();
onPlayerChange(() => reported.clear());
const running = new Set<Promise<unknown>>();

/**
 * Finds out whether rewards were paid although the answer was lost: if so, the balances have grown by more than the other answers
 * explain.
 */
export const watchPayment = (rewards: readonly FlyingReward[]) => {
  const watched = rewards.flatMap(({ type, amount = 0 }) => {
    const balance = BALANCES[type];
    return balance && amount > 0
      ? [{ type, amount, unexplained: () => balance(readState().userAccount) - (reported.get(type) ?? 0) }]
      : [];
  });
  const before = watched.map(({ unexplained }) => unexplained());
  const explain = () => watched.forEach(({ type, amount }) => reported.set(type, (reported.get(type) ?? 0) + amount));
  const hasArrived = async (isAccountNew: boolean) => {
    if (!isAccountNew) return undefined;
    await Promise.allSettled(running);
    const isPaid = watched.every(({ amount, unexplained }, index) => unexplained() - (before[index] ?? 0) >= amount);
    if (isPaid) explain();
    return isPaid;
  };

  return {
    /** Counts the rewards as reported when the request succeeds. */
    track: async <Answer extends MutationAnswer>(request: Promise<Answer>) => {
      running.add(request);
      try {
        const answer = await request;
        if (answer.success) explain();
        return answer;
      } finally {
        running.delete(request);
      }
    },
    /** Undefined for rewards that no balance shows. */
    hasArrived: watched.length ? hasArrived : undefined,
  };
};
