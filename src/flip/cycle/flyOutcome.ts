import type { View } from 'react-native';
import { COLLECT_ANIMATION_TIME, type FlyingReward, flyRewards } from '../../frame';
import { layoutOf } from '../../ui';
import type { FlipTable } from './FlipTable';
import type { Visit } from './Visit';

/** Rewards fly from the outcome's icon to the counters; resolves when all have landed. */
export const flyOutcome = async (
  rewards: readonly FlyingReward[],
  { together, possessionCounter }: FlipTable,
  visit: Visit,
  icon: View | null,
) => {
  const from = icon ? await layoutOf(icon) : undefined;
  const flying = rewards.map(({ type, amount }) => ({
    type: type === 'possession' ? (possessionCounter?.() ?? type) : type,
    amount,
  }));
  const flights = together ? flying.map((reward) => [reward]) : [flying];
  if (!visit.isOver) flights.forEach((flight) => void flyRewards(flight, false, from));
  // Rewards without a counter do not fly, but are shown for the same time.
  await visit.wait(COLLECT_ANIMATION_TIME * rewards.length);
};
