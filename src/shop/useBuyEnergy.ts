import { dispatch, updateUserAccountItems } from '../core';
import { useCollect } from '../frame';
import { buyEnergy } from './api';

/** A lack of gold brings offers that may help. */
const buy = async (packId: number) => {
  const answer = await buyEnergy(packId);
  if (!answer.success && answer.userOffers) dispatch(updateUserAccountItems({ userOffers: answer.userOffers }));
  return answer;
};

type Purchase = Parameters<typeof useCollect<Awaited<ReturnType<typeof buy>>>>[0];

/** Energy for gold: it flies from the button, and both balances change when it has landed. */
export const useBuyEnergy = (
  { id, amount }: { id: number; amount: number },
  options?: Pick<Purchase, 'balances' | 'onPaid' | 'onRefused'>,
) =>
  useCollect({
    name: `energy pack ${id}`,
    request: () => buy(id),
    rewards: [{ type: 'energy', amount }],
    ...options,
  });
