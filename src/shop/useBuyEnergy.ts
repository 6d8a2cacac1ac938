import { useState } from 'react';
import { dispatch, updateUserAccountItems } from '../core';
import { useCollect, useCollecting } from '../frame';
import { buyEnergy } from './api';

/** A refusal for lack of gold may include new offers. */
const buy = async (packId: number) => {
  const answer = await buyEnergy(packId);
  if (!answer.success && answer.userOffers) dispatch(updateUserAccountItems({ userOffers: answer.userOffers }));
  return answer;
};

const nameOf = (packId: number) => `energy pack ${packId}`;

/** What is for sale here. While it is being bought it stays as it was pressed, whichever offers end or come meanwhile. */
export const useForSale = <Sale>(latest: Sale, packIdOf: (sale: Sale) => number) => {
  const [shown, setShown] = useState(latest);
  const { isCollecting: isBuying } = useCollecting(nameOf(packIdOf(shown)));
  if (isBuying || shown === latest) return shown;
  setShown(latest);
  return latest;
};

type Purchase = Parameters<typeof useCollect<Awaited<ReturnType<typeof buy>>>>[0];

/** Buys energy for gold. It flies from the button; both balances change when it has landed. */
export const useBuyEnergy = (
  { id, amount, price }: { id: number; amount: number; price: number },
  options?: Pick<Purchase, 'balances' | 'onPaid' | 'onRefused'>,
) =>
  useCollect({
    name: nameOf(id),
    request: () => buy(id),
    rewards: [{ type: 'energy', amount }],
    price,
    ...options,
  });
