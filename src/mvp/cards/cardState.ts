import type { MvpReward } from '../../protocol';
import { isBooster } from './rewardLooks';

type CardState = 'ahead' | 'collectable' | 'blocked' | 'running' | 'collected';

export interface Standing {
  /** The rewards of the season before have all been reached, whoever holds the pass now. */
  isPrevious: boolean;
  points: number;
  hasMvpPass: boolean;
  /** One runs at a time. */
  hasBooster: boolean;
  /** There is something on in which a booster would count. */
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
