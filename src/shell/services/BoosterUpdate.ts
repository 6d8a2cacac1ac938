import type { RootState } from '../../store';
import { secondsLeft, useWhenDue } from './countdown';

const hasExpired = ({ userAccount: { activeBooster }, time }: RootState) =>
  activeBooster !== null && secondsLeft(activeBooster.expiresIn, activeBooster.updatedAt, time.now) <= 0;

export function BoosterUpdate() {
  useWhenDue(hasExpired, () => ({ activeBooster: null }));
  return null;
}
