import { useEffect } from 'react';
import { dispatch, hasFreePack, secondsLeft, type Stamped, toggleAutoAttack, useAppSelector } from '../../../core';
import type { RootState } from '../../../store';
import { accountUpdate } from './accountUpdate';

const rest = ({ expiresIn, updatedAt }: Stamped<{ expiresIn: number }>, { time }: RootState) =>
  secondsLeft(expiresIn, updatedAt, time.now);

const expiredTypes = (state: RootState) =>
  state.userAccount.banners.filter((banner) => rest(banner, state) < 0 && !hasFreePack(banner)).map(({ type }) => type);

/** When an event is over, all its banners go. */
export const BannersUpdate = accountUpdate(
  (state) => expiredTypes(state).length > 0,
  (state) => {
    const expired = expiredTypes(state);
    return { banners: state.userAccount.banners.filter(({ type }) => !expired.includes(type)) };
  },
);

export const UserOffersUpdate = accountUpdate(
  (state) => state.userAccount.userOffers.some((offer) => rest(offer, state) < 0),
  (state) => ({ userOffers: state.userAccount.userOffers.filter((offer) => rest(offer, state) >= 0) }),
);

export const BoosterUpdate = accountUpdate(
  (state) => state.userAccount.activeBooster !== null && rest(state.userAccount.activeBooster, state) <= 0,
  () => ({ activeBooster: null }),
);

/** In seconds: on the server, a booster ends a little earlier than here. */
const MARGIN = 3;

const isFlippingFree = (state: RootState) => {
  const { activeBooster } = state.userAccount;
  return activeBooster?.type === 'boosterEnergy' && rest(activeBooster, state) > MARGIN;
};

/** Auto-attack that costs nothing does not begin to cost by itself, at up to fifty times the price: it ends with the booster. */
export function FreeAutoAttackEnd() {
  const isFree = useAppSelector(isFlippingFree);
  useEffect(() => (isFree ? () => void dispatch(toggleAutoAttack(false)) : undefined), [isFree]);
  return null;
}
