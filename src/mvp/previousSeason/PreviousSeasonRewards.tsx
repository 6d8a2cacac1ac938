import { View } from 'react-native';
import { createStyles, reloadViews, useAppSelector } from '../../core';
import { CountdownTimer, HourglassIcon, Translation } from '../../ui';
import { RewardCard } from '../cards/RewardCard';
import { RewardCardContainer, RewardPointsContainer } from '../ladder/containers';
import { MVP_REWARD_CONTAINER_HEIGHT } from '../ladder/sizes';
import { ProgressBarPiece, RewardsMilestone } from '../ladder/track';
import { PreviousSeasonListHeader } from './PreviousSeasonListHeader';

function RewardsExpireCountdownBar({ endsIn, updatedAt }: { endsIn: number; updatedAt: number }) {
  const styles = useStyles();
  return (
    <View style={styles.countdown}>
      <Translation textStyles={styles.text} numberOfLines={1} adjustsFontSizeToFit>
        Your rewards will expire in
      </Translation>
      <HourglassIcon propStyles={styles.hourglass} />
      <CountdownTimer
        endsIn={endsIn}
        updatedAt={updatedAt}
        textStyle={styles.text}
        onTimeExpired={endsIn > 0 ? reloadViews : undefined}
      />
    </View>
  );
}

/** Rewards of the previous season, while they can still be collected. */
export function PreviousSeasonRewards() {
  const styles = useStyles();
  const season = useAppSelector(({ mvpModal }) => mvpModal.previousSeason);
  if (!season?.mvpRewards.length) return null;
  const { mvpRewards, rewardsExpireIn, updatedAt } = season;
  const lowest = mvpRewards.length - 1;
  return (
    <View style={styles.section}>
      <PreviousSeasonListHeader />
      <RewardsExpireCountdownBar endsIn={rewardsExpireIn} updatedAt={updatedAt} />
      {mvpRewards.map((mvpReward, index) => (
        <View key={mvpReward.rewardTier} style={styles.row}>
          <View style={styles.half}>
            <RewardCardContainer>
              <RewardCard mvpReward={mvpReward} updatedAt={updatedAt} isPrevious />
            </RewardCardContainer>
          </View>
          <View aria-hidden style={styles.half}>
            <RewardPointsContainer>
              {lowest > 0 && (
                <ProgressBarPiece fill={100} part={index === 0 ? 'lower' : index === lowest ? 'upper' : 'whole'} />
              )}
              <View style={styles.milestone}>
                <RewardsMilestone targetPoints={mvpReward.targetPoints} playerPoints={mvpReward.targetPoints} />
              </View>
            </RewardPointsContainer>
          </View>
        </View>
      ))}
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  section: { width: '100%', marginTop: vspt(6) },
  countdown: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: vspt(4),
    marginBottom: vspt(2),
    backgroundColor: 'rgba(21, 22, 28, 0.9)',
  },
  text: text.p7small,
  hourglass: { height: vspt(6), marginHorizontal: hspt(5) },
  row: { width: '100%', flexDirection: 'row' },
  half: { width: '50%' },
  milestone: { height: vspt(MVP_REWARD_CONTAINER_HEIGHT) },
}));
