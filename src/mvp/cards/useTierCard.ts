/*
 * Combines a tier from the server with the store and the record of payments into the state of its
 * card, and chooses what a press does. `cardState` decides the state; `press` reads it and
 * explains an obstacle, opens a modal or the info, hands a booster to the slice, or collects.
 * Collecting goes through `useCollect`, whose `onPaid` marks the tier in the slice.
 */
import { useState } from 'react';
import { dispatch, ModalTypes, openModal, useAppSelector } from '../../core';
import { type FlyingReward, useCollect, useIsPaidSince } from '../../frame';
import { useIsTrainingEvent } from '../../home';
import type { MvpReward } from '../../protocol';
import { collectTier } from '../api';
import {
  setMvpBoosterToCollect,
  setMvpPreviousSeasonRewardCollected,
  setMvpRewardCollected,
  toggleMvpMvpInfo,
} from '../mvpModal.slice';
import { cardState } from './cardState';
import { isBooster } from './rewardLooks';

export type Obstacle = 'noMatch' | 'oneBooster' | 'noCompetition';

/** The rewards that fly to the header. Possession goes to a match, and rewards without an amount have no counter there. */
const flyingPart = ({ reward }: MvpReward): FlyingReward[] =>
  'amount' in reward && reward.type !== 'possession' ? [reward] : [];

export interface TierCardProps {
  mvpReward: MvpReward;
  /** The time of the answer. */
  updatedAt: number;
  isPrevious?: boolean;
}

/** The state of a tier's card, and what a press on it does. */
export const useTierCard = ({ mvpReward, updatedAt, isPrevious = false }: TierCardProps) => {
  const { rewardTier, reward } = mvpReward;
  const { nextUnfinishedMatch, isTrainingEvent } = useIsTrainingEvent();
  const hasEvent = nextUnfinishedMatch !== undefined || isTrainingEvent();
  const points = useAppSelector(({ mvpModal }) => mvpModal.mvpPlayerPoints);
  const hasMvpPass = useAppSelector(({ userAccount }) => userAccount.hasMvpPass);
  const hasBooster = useAppSelector(({ userAccount }) => userAccount.activeBooster !== null);
  const [obstacle, setObstacle] = useState<Obstacle | null>(null);
  // Identifies the payment, so it has to differ between the seasons: tier 3 of each is a separate
  // reward.
  const name = `MVP tier ${rewardTier}${isPrevious ? ' of the previous season' : ''}`;
  const isPaid = useIsPaidSince(name, updatedAt);
  // Either source is enough, so a paid tier shows as collected even while `mvpReward` still says
  // otherwise.
  const collected = mvpReward.collected || isPaid;
  const look = cardState({ ...mvpReward, collected }, { isPrevious, points, hasMvpPass, hasBooster, hasEvent });

  const { collect, isCollecting } = useCollect({
    name,
    request: () => collectTier(rewardTier, isPrevious),
    rewards: flyingPart(mvpReward),
    onPaid: () => {
      dispatch((isPrevious ? setMvpPreviousSeasonRewardCollected : setMvpRewardCollected)(rewardTier));
    },
  });

  const givePossession = () => {
    // Comes first, so the match is known to exist where the modal's data is built below.
    if (!nextUnfinishedMatch) return setObstacle('noMatch');
    // With a match but no training event there is nothing to choose, so the reward is collected at
    // once.
    if (!isTrainingEvent()) return collect();
    // The same body that `collectTier` sends: `previousSeason` is left out for the current season.
    const requestData = isPrevious ? { tier: rewardTier, previousSeason: true } : { tier: rewardTier };
    const possession = 'amount' in reward ? reward.amount : 0;
    const data = { match: nextUnfinishedMatch, name, route: 'mvp', requestData, possession } as const;
    return openModal({ type: ModalTypes.PossessionMatchConfirmation, data });
  };

  const press = () => {
    // A missing event takes precedence: if another booster is active as well, the tooltip still
    // shows `noCompetition`.
    if (look.state === 'blocked') return setObstacle(hasEvent ? 'oneBooster' : 'noCompetition');
    // Stands before the check for `ahead`, so a locked tier offers the pass even when its points
    // are not reached.
    if (look.isPassLocked) return openModal({ type: ModalTypes.MvpPass });
    if (look.state === 'ahead') return dispatch(toggleMvpMvpInfo(true));
    if (isBooster(reward)) return dispatch(setMvpBoosterToCollect({ mvpReward, previousSeason: isPrevious }));
    return reward.type === 'possession' ? givePossession() : collect();
  };

  return {
    ...look,
    hasPassIcon: isPrevious || hasMvpPass,
    /** Possession without a match that could get it. */
    isUseless: reward.type === 'possession' && !nextUnfinishedMatch,
    isCollecting,
    obstacle,
    forgetObstacle: () => setObstacle(null),
    press,
  };
};
