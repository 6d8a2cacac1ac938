import { secondsLeft } from '../../../core';
import type { RootState } from '../../../store';
import { useWhenDue } from './useWhenDue';

const hasExpired = ({ userAccount: { activeBooster }, time }: RootState) =>
  activeBooster !== null && secondsLeft(activeBooster.expiresIn, activeBooster.updatedAt, time.now) <= 0;

export function BoosterUpdate() {
  useWhenDue(hasExpired, () => ({ activeBooster: null }));
  return null;
}
