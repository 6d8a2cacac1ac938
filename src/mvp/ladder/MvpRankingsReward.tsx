import { useState } from 'react';
import { View } from 'react-native';
import { createStyles, MAX_MATCHDAYS, useAppSelector, useScale } from '../../core';
import { MVP_COMPETITION_TYPE } from '../../protocol';
import {
  hardTextShadow,
  ImageIcon,
  Passing,
  Picture,
  PictureBackground,
  Tooltip,
  Translation,
  TrophyImage,
} from '../../ui';
import { RewardContainer } from '../cards/containers';
import type { MvpTier } from '../mvpModal.slice';
import { RewardCardContainer, RewardPointsContainer } from './containers';
import { MVP_REWARD_CONTAINER_HEIGHT } from './sizes';
import { MVP_RANKINGS_TIER_POINTS } from './tiers';
import { RewardsMilestone, RewardsPlayerPoints, RewardsProgressBar } from './track';

const LAST_DAY = MAX_MATCHDAYS - 1;
const TIER: Pick<MvpTier, 'targetPoints' | 'range'> = {
  targetPoints: MVP_RANKINGS_TIER_POINTS,
  range: [MVP_RANKINGS_TIER_POINTS - 5, MVP_RANKINGS_TIER_POINTS],
};

function MvpRankingsTooltip({ onAnimationEnd }: { onAnimationEnd: () => void }) {
  const styles = useStyles();
  return (
    <Passing fadesIn onAnimationEnd={onAnimationEnd} style={styles.tooltip}>
      <Tooltip arrow="bottom" arrowStyles={styles.arrow}>
        <Translation textStyles={styles.tooltipText} values={{ day: LAST_DAY }}>
          Access to the Competition is up to Day #day#
        </Translation>
      </Tooltip>
    </Passing>
  );
}

function MvpRankingsCard() {
  const styles = useStyles();
  const { vspt } = useScale();
  const [hasTooltip, setHasTooltip] = useState(false);
  const hasPoints = useAppSelector(({ mvpModal }) => mvpModal.mvpPlayerPoints >= MVP_RANKINGS_TIER_POINTS);
  const isRanked = useAppSelector(({ mvpModal, userProfile }) =>
    mvpModal.mvpRankings.some(({ user }) => user.id === userProfile.userId),
  );
  const isClosed = useAppSelector(({ userAccount }) => userAccount.season.matchday > LAST_DAY) && !isRanked;
  const isDone = hasPoints && isRanked;
  const fading = isClosed && styles.faded;
  return (
    <View>
      <RewardContainer
        type={isClosed ? 'disabled' : 'active'}
        label="Competition"
        onPress={isDone ? undefined : () => setHasTooltip(true)}
      >
        <View style={styles.content}>
          <View style={[styles.pictures, fading]}>
            <TrophyImage competitionType={MVP_COMPETITION_TYPE} propStyles={{ height: vspt(17) }} />
            <Picture name="icon_team_rankings_podium" style={styles.podium} />
          </View>
          <View style={[styles.caption, fading]}>
            {isDone ? (
              <ImageIcon type="CHECKED" height={vspt(9)} />
            ) : (
              <Translation textStyles={styles.text} numberOfLines={1} adjustsFontSizeToFit>
                Competition
              </Translation>
            )}
          </View>
        </View>
      </RewardContainer>
      {hasTooltip && <MvpRankingsTooltip onAnimationEnd={() => setHasTooltip(false)} />}
    </View>
  );
}

/** The top of the ladder, where the player qualifies for the rankings. */
export function MvpRankingsReward() {
  const styles = useStyles();
  const points = useAppSelector(({ mvpModal }) => mvpModal.mvpPlayerPoints);
  return (
    <PictureBackground name="bg_mvp_rankings_tier" resizeMode="stretch" style={styles.row}>
      <View style={styles.half}>
        <RewardCardContainer>
          <MvpRankingsCard />
        </RewardCardContainer>
      </View>
      <View aria-hidden style={styles.half}>
        <RewardPointsContainer>
          <RewardsProgressBar range={TIER.range} isLast />
          <View style={styles.milestone}>
            <RewardsMilestone
              targetPoints={MVP_RANKINGS_TIER_POINTS}
              playerPoints={points}
              isTaken={points >= MVP_RANKINGS_TIER_POINTS}
            />
          </View>
          {points >= TIER.range[0] && <RewardsPlayerPoints mvpReward={TIER} playerPoints={points} isLast />}
        </RewardPointsContainer>
      </View>
    </PictureBackground>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  row: { zIndex: 3, width: '100%', flexDirection: 'row' },
  half: { width: '50%' },
  milestone: { height: vspt(MVP_REWARD_CONTAINER_HEIGHT) },
  content: { flex: 1 },
  pictures: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', paddingTop: vspt(2) },
  podium: { height: vspt(10), marginLeft: -hspt(5), marginTop: vspt(4) },
  caption: { height: vspt(13), alignItems: 'center', justifyContent: 'center', paddingHorizontal: hspt(6) },
  text: { ...text.h8, ...hardTextShadow, textTransform: 'uppercase' },
  faded: { opacity: 0.5 },
  // There is no room above this card.
  tooltip: { position: 'absolute', top: 0, right: '-25%', left: '-25%', zIndex: 1000 },
  arrow: { alignSelf: 'center' },
  tooltipText: { ...text.p8, color: 'black' },
}));
