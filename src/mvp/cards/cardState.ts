import type { MvpReward } from '../../protocol';
import { isBooster } from './rewardLooks';

type CardState = 'ahead' | 'collectable' | 'blocked' | 'running' | 'collected';

export interface Standing {
  /** A reward left from the previous season: always reached, and the pass no longer matters. */
  isPrevious: boolean;
  points: number;
  hasMvpPass: boolean;
  /** A booster is active; only one can be at a time. */
  hasBooster: boolean;
  /** There is an event in which a booster would have an effect. */
  hasEvent: boolean;
}

export const cardState = (
  { reward, collected, targetPoints, passRequired }: MvpReward,
  { isPrevious, points, hasMvpPass, hasBooster, hasEvent }: Standing,
) => {
  const isReached = isPrevious || points >= targetPoints;
  const isPassLocked = passRequired && !isPrevious && !hasMvpPass;
  const isRunning = isBooster(reward) && reward.expiresIn > 0;
  const isBlocked = isBooster(reward) && (hasBooster || !hasEvent);
  const state: CardState = isRunning
    ? 'running'
    : collected
      ? 'collected'
      : !isReached
        ? 'ahead'
        : isBlocked
          ? 'blocked'
          : 'collectable';
  return {
    state,
    isPassLocked,
    isFaded: !isReached || isPassLocked,
    hasGlow: (state === 'ahead' && isPassLocked) || (state === 'collected' && passRequired),
  };
};
