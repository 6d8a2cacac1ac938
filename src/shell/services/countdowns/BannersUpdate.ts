import { hasFreePack, secondsLeft } from '../../../core';
import type { RootState } from '../../../store';
import { useWhenDue } from './useWhenDue';

const expiredTypes = ({ userAccount, time }: RootState) =>
  userAccount.banners
    .filter((banner) => secondsLeft(banner.expiresIn, banner.updatedAt, time.now) < 0 && !hasFreePack(banner))
    .map(({ type }) => type);

/** When an event is over, all its banners go. */
const withoutExpired = (state: RootState) => {
  const expired = expiredTypes(state);
  return { banners: state.userAccount.banners.filter(({ type }) => !expired.includes(type)) };
};

export function BannersUpdate() {
  useWhenDue((state) => expiredTypes(state).length > 0, withoutExpired);
  return null;
}
