import { dispatch, updateUserAccountItems } from '../core';
import { useCollect } from '../frame';
import { buyEnergy } from './api';

/** A refusal for lack of gold may include new offers. */
const buy = async (packId: number) => {
  const answer = await buyEnergy(packId);
  if (!answer.success && answer.userOffers) dispatch(updateUserAccountItems({ userOffers: answer.userOffers }));
  return answer;
};

type Purchase = Parameters<typeof useCollect<Awaited<ReturnType<typeof buy>>>>[0];

/** Buys energy for gold. It flies from the button; both balances change when it has landed. */
export const useBuyEnergy = (
  { id, amount, price }: { id: number; amount: number; price: number },
  options?: Pick<Purchase, 'balances' | 'onPaid' | 'onRefused'>,
) =>
  useCollect({
    name: `energy pack ${id}`,
    request: () => buy(id),
    rewards: [{ type: 'energy', amount }],
    price,
    ...options,
  });
