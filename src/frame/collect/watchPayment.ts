import { type MutationAnswer, onPlayerChange, readState, type UserAccount } from '../../core';
import type { Reward } from '../../protocol';
import type { FlyingReward } from './flyRewards';

type Kind = FlyingReward['type'];

const BALANCES: Partial<Record<Kind, (account: UserAccount) => number>> = {
  energy: ({ energyData }) => energyData.energy,
  hardCurrency: ({ hardCurrency }) => hardCurrency,
  shield: ({ shieldsData }) => shieldsData.shields,
  // Whoever has reached a level begins its skill anew.
  skill: ({ levelData }) => levelData.level * 1e6 + levelData.levelSkill,
};

const KINDS = ['energy', 'hardCurrency', 'shield', 'skill'] as const;

/** What the account has won since then; nothing after a new level, which pays by itself. */
export const wonSince = (before: UserAccount): Reward[] => {
  const { userAccount: now } = readState();
  if (now.levelData.level !== before.levelData.level) return [];
  const growth = (balance?: (account: UserAccount) => number) => (balance ? balance(now) - balance(before) : 0);
  return KINDS.map((type) => ({ type, amount: growth(BALANCES[type]) })).filter(({ amount }) => amount > 0);
};

/** All that answers have said to be paid, by kind. */
const known = new Map<Kind, number>();
onPlayerChange(() => known.clear());
const onTheWay = new Set<Promise<unknown>>();

/** Whether rewards have been paid, whatever became of the answer: the balances have grown by more than others have brought. */
export const watchPayment = (rewards: readonly FlyingReward[]) => {
  const watched = rewards.flatMap(({ type, amount = 0 }) => {
    const balance = BALANCES[type];
    return balance && amount > 0
      ? [{ type, amount, unexplained: () => balance(readState().userAccount) - (known.get(type) ?? 0) }]
      : [];
  });
  const before = watched.map(({ unexplained }) => unexplained());
  const explain = () => watched.forEach(({ type, amount }) => known.set(type, (known.get(type) ?? 0) + amount));
  const hasArrived = async (isAccountNew: boolean) => {
    if (!isAccountNew) return undefined;
    await Promise.allSettled(onTheWay);
    const isPaid = watched.every(({ amount, unexplained }, index) => unexplained() - (before[index] ?? 0) >= amount);
    if (isPaid) explain();
    return isPaid;
  };

  return {
    /** Remembers what the answer brings, as soon as it is there. */
    heard: async <Answer extends MutationAnswer>(request: Promise<Answer>) => {
      onTheWay.add(request);
      try {
        const answer = await request;
        if (answer.success) explain();
        return answer;
      } finally {
        onTheWay.delete(request);
      }
    },
    /** Missing where no balance can tell. */
    hasArrived: watched.length ? hasArrived : undefined,
  };
};
