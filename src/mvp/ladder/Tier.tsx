import { View } from 'react-native';
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';
import { createStyles, useAppSelector } from '../../core';
import { RewardCard } from '../cards/RewardCard';
import type { MvpTier } from '../mvpModal.slice';
import { RewardCardContainer, RewardPointsContainer } from './containers';
import { MVP_REWARD_CONTAINER_HEIGHT } from './sizes';
import { holds } from './tiers';
import { RewardsMilestone, RewardsPlayerPoints, RewardsProgressBar } from './track';

/** The card's entrance when the modal was opened for it. */
const POP: CSSAnimationProperties = {
  animationName: {
    '0%': { transform: [{ scale: 0 }] },
    '44%': { transform: [{ scale: 1.1 }] },
    '63%': { transform: [{ scale: 1 }] },
    '81%': { transform: [{ scale: 1.08 }] },
    '100%': { transform: [{ scale: 1 }] },
  },
  animationDelay: 700,
  animationDuration: 540,
  animationFillMode: 'backwards',
};

interface TierProps {
  mvpReward: MvpTier;
}

/** The reward of a tier. */
export function TierCard({ mvpReward }: TierProps) {
  const isExtra = mvpReward.rewardTier === 0;
  const isNew = useAppSelector(({ mvpModal }) => mvpModal.withExtraRewardInfo) && isExtra;
  return (
    <RewardCardContainer>
      <Animated.View style={isNew && POP}>
        <RewardCard mvpReward={mvpReward} updatedAt={mvpReward.updatedAt} />
      </Animated.View>
    </RewardCardContainer>
  );
}

/** The player's progress towards a tier. */
export function TierTrack({ mvpReward }: TierProps) {
  const styles = useStyles();
  const points = useAppSelector(({ mvpModal }) => mvpModal.mvpPlayerPoints);
  const { rewardTier, targetPoints, range } = mvpReward;
  const isCurrent = holds(range, points);
  if (rewardTier === 0) return null;
  return (
    <RewardPointsContainer rewardTier={rewardTier} isCurrent={isCurrent}>
      <RewardsProgressBar range={range} />
      <View style={styles.milestone}>
        <RewardsMilestone targetPoints={targetPoints} playerPoints={points} isTaken={points === targetPoints} />
      </View>
      {rewardTier === 1 && (
        <View style={styles.milestone}>
          <RewardsMilestone targetPoints={0} playerPoints={points} isTaken={points === 0} />
        </View>
      )}
      {isCurrent && <RewardsPlayerPoints mvpReward={mvpReward} playerPoints={points} />}
    </RewardPointsContainer>
  );
}

const useStyles = createStyles(({ vspt }) => ({ milestone: { height: vspt(MVP_REWARD_CONTAINER_HEIGHT) } }));
