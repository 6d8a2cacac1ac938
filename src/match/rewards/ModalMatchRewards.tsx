import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { createStyles, dispatch, useAppSelector, useLoad, useScale, useTranslation } from '../../core';
import {
  CollectButton,
  CommonModalContainer,
  CommonModalFooterContainer,
  CommonModalHeader,
  ConfettiAnimation,
  Fans,
  Heroes,
  LoadedDialog,
  Onlookers,
  RewardRow,
  useCollect,
  useCloseModal,
} from '../../frame';
import { setHomeScreenMatchCollected, setHomeScreenMvpAlerts } from '../../home';
import { offerRatingGift } from '../../profile';
import type { EitherTeam, Id, MatchOf, Reward } from '../../protocol';
import { GlowAlert, GreatTitle, LinearGradient, Picture, Translation } from '../../ui';
import { collectMatchRewards, getMatchRewards } from '../api';
import { MatchResult } from '../result/MatchResult';
import { resultOf } from '../result/resultOf';
import { type MatchRewards, mergeRewards } from './mergeRewards';
import { RewardsInfo } from './RewardsInfo';

const OWN_SIDE = [0, 148, 246] as const;

/** Brightest in the middle. */
const band = (colour: string) =>
  ['transparent', `rgba(${colour}, 0.4)`, `rgb(${colour})`, `rgba(${colour}, 0.4)`, 'transparent'] as const;

const RESULTS = {
  won: { title: 'VICTORY', mood: 'reward', metal: 'gold', colours: band('23, 103, 46') },
  lost: { title: 'DEFEAT', mood: 'warning', metal: 'steel', colours: band('179, 9, 9') },
} as const;

function ResultHeader({ result }: { result: keyof typeof RESULTS }) {
  const styles = useStyles();
  const { h4 } = useScale().text;
  const { title, mood, metal, colours } = RESULTS[result];
  const isWon = result === 'won';
  return (
    <CommonModalHeader mood={mood}>
      <LinearGradient
        colors={colours}
        locations={[0.1, 0.3, 0.5, 0.7, 0.9]}
        start={{ x: 0, y: 0.5 }}
        end={{ x: 1, y: 0.5 }}
        accessibilityRole="header"
        style={styles.band}
      >
        {isWon && <Picture name="laurel_branch" style={styles.laurel} />}
        <GreatTitle fontSize={h4.fontSize} metal={metal}>
          {useTranslation(title)}
        </GreatTitle>
        {isWon && <Picture name="laurel_branch" style={[styles.laurel, styles.mirrored]} />}
      </LinearGradient>
    </CommonModalHeader>
  );
}

function ModalAction({ matchId, rewards }: { matchId: Id; rewards: readonly Reward[] }) {
  const styles = useStyles();
  const collecting = useCollect({
    name: `match ${matchId}`,
    request: async () => {
      const answer = await collectMatchRewards(matchId);
      // No other answer tells of it, and the phone may end the game before the rewards have landed. It waits below this page.
      if (answer.success && answer.rateAppGift) offerRatingGift(answer.rateAppGift);
      return answer;
    },
    rewards,
    onPaid: (answer) => {
      dispatch(setHomeScreenMatchCollected(matchId));
      if (answer?.mvpAlerts) dispatch(setHomeScreenMvpAlerts(answer.mvpAlerts));
    },
    close: useCloseModal(),
    isGone: useAppSelector(
      ({ homeScreen }) => !homeScreen.matches.some(({ id, hasReward }) => id === matchId && hasReward),
    ),
  });
  return <CollectButton {...collecting} propStyles={styles.collect} />;
}

function Rewards({ match, answer }: { match: MatchOf<EitherTeam>; answer: MatchRewards }) {
  const styles = useStyles();
  const result = useAppSelector((state) => resultOf(state, match));
  const [isExplained, setIsExplained] = useState(false);
  const { rewards, mvpPoints, mvpPointsCollected, mvpShowRewardTooltip } = answer;
  const merged = mergeRewards(rewards);
  const shown: Reward[] = mvpPoints > 0 ? [...merged, { type: 'mvpPoints', amount: mvpPoints }] : merged;
  return (
    <>
      {result === 'won' && <Onlookers colour={OWN_SIDE} />}
      <CommonModalContainer
        propStyles={isExplained && styles.beforeConfetti}
        hasTitlePlate
        floor={result === 'won' ? 'lit_floor_blue' : 'modal_floor'}
        crowning={result === 'won' ? (room) => <Heroes picture="heroes_victory" stage="blue" room={room} /> : undefined}
      >
        {result ? <ResultHeader result={result} /> : <CommonModalHeader />}
        <MatchResult match={match} />
        <CommonModalFooterContainer>
          {result === 'won' && <Fans stage="blue" rewards={shown} />}
          <RewardsInfo hasTooltip={mvpShowRewardTooltip} isExplained={isExplained} onExplain={setIsExplained} />
          <RewardRow rewards={shown} />
          <ModalAction matchId={match.id} rewards={merged} />
        </CommonModalFooterContainer>
      </CommonModalContainer>
      {mvpPointsCollected && (
        <GlowAlert propStyles={styles.note}>
          <Translation textStyles={styles.noteText} numberOfLines={2} adjustsFontSizeToFit>
            The MVP points were added automatically in the Rewards and Ranking
          </Translation>
        </GlowAlert>
      )}
      {result === 'won' && <ConfettiAnimation colour={OWN_SIDE} />}
    </>
  );
}

/** The player's rewards of a finished match. */
export function ModalMatchRewards({ match }: { match: MatchOf<EitherTeam> }) {
  const load = useLoad(match.id, { request: () => getMatchRewards(match.id) });
  return (
    <LoadedDialog load={load} close={useCloseModal()}>
      {(answer) => <Rewards match={match} answer={answer} />}
    </LoadedDialog>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  band: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: '10%',
    gap: hspt(7),
  },
  laurel: { height: vspt(27) },
  mirrored: { transform: [{ scaleX: -1 }] },
  beforeConfetti: { zIndex: 1 },
  collect: { marginTop: vspt(5) },
  note: { width: '85%', height: vspt(19), marginTop: vspt(5) },
  noteText: { ...text.p8, textAlign: 'left' },
}));
