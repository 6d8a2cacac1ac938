import { secondsLeft, type Stamped } from '../../../core';
import type { Offer } from '../../../protocol';
import type { RootState } from '../../../store';
import { useWhenDue } from './useWhenDue';

const isOpen = ({ expiresIn, updatedAt }: Stamped<Offer>, now: number) => secondsLeft(expiresIn, updatedAt, now) >= 0;

const hasExpired = ({ userAccount, time }: RootState) =>
  userAccount.userOffers.some((offer) => !isOpen(offer, time.now));

const withoutExpired = ({ userAccount, time }: RootState) => ({
  userOffers: userAccount.userOffers.filter((offer) => isOpen(offer, time.now)),
});

export function UserOffersUpdate() {
  useWhenDue(hasExpired, withoutExpired);
  return null;
}
