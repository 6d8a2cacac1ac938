import type { GetRoutes, Reward } from '../../protocol';

export type MatchRewards = GetRoutes['matches/:id/reward'];

/** Adds up rewards of the same kind, in the order of their first appearance. */
export const mergeRewards = ({ matchBonus = [], winBonus = [], pointsBonus = [] }: MatchRewards['rewards']) => {
  const amounts = new Map<Reward['type'], number>();
  for (const { type, amount } of [...matchBonus, ...winBonus, ...pointsBonus]) {
    amounts.set(type, (amounts.get(type) ?? 0) + amount);
  }
  return [...amounts].map(([type, amount]): Reward => ({ type, amount }));
};
