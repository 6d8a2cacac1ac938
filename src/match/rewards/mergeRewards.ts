import type { GetRoutes, Reward } from '../../protocol';

export type MatchRewards = GetRoutes['matches/:id/reward'];

/** One reward of each kind, in the order in which they first come. */
export const mergeRewards = ({ matchBonus = [], winBonus = [], pointsBonus = [] }: MatchRewards['rewards']) => {
  const amounts = new Map<Reward['type'], number>();
  for (const { type, amount } of [...matchBonus, ...winBonus, ...pointsBonus]) {
    amounts.set(type, (amounts.get(type) ?? 0) + amount);
  }
  return [...amounts].map(([type, amount]): Reward => ({ type, amount }));
};
