import { StyleSheet } from 'react-native';
import { addModal, createStyles, dispatch, ModalTypes, useAppSelector, useLoad } from '../../core';
import {
  CollectButton,
  CommonModalContainer,
  CommonModalFooterContainer,
  CommonModalHeader,
  ConfettiAnimation,
  LoadedDialog,
  RewardRow,
  useCollect,
  useCloseModal,
} from '../../frame';
import { setHomeScreenMatchCollected, setHomeScreenMvpAlerts } from '../../home';
import type { HomeMatch, Id, Match, Reward } from '../../protocol';
import { GlowAlert, LinearGradient, Translation } from '../../ui';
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
  won: { title: 'VICTORY', mood: 'reward', colours: band('23, 103, 46') },
  lost: { title: 'DEFEAT', mood: 'warning', colours: band('179, 9, 9') },
} as const;

function ModalHeader({ result }: { result?: keyof typeof RESULTS }) {
  const styles = useStyles();
  if (!result) return <CommonModalHeader />;
  const { title, mood, colours } = RESULTS[result];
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
        <Translation textStyles={styles.result}>{title}</Translation>
      </LinearGradient>
    </CommonModalHeader>
  );
}

function ModalAction({ matchId, rewards }: { matchId: Id; rewards: readonly Reward[] }) {
  const styles = useStyles();
  const collecting = useCollect({
    name: `match ${matchId}`,
    request: () => collectMatchRewards(matchId),
    rewards,
    onPaid: (answer) => {
      dispatch(setHomeScreenMatchCollected(matchId));
      const { mvpAlerts, rateAppGift } = answer ?? {};
      if (mvpAlerts) dispatch(setHomeScreenMvpAlerts(mvpAlerts));
      if (rateAppGift) dispatch(addModal({ type: ModalTypes.RatingReward, data: { rateAppGift } }));
    },
    close: useCloseModal(),
    isGone: useAppSelector(
      ({ homeScreen }) => !homeScreen.matches.some(({ id, hasReward }) => id === matchId && hasReward),
    ),
  });
  return <CollectButton {...collecting} propStyles={styles.collect} />;
}

function Rewards({ match, answer }: { match: Match; answer: MatchRewards }) {
  const styles = useStyles();
  const result = useAppSelector((state) => resultOf(state, match));
  const { rewards, mvpPoints, mvpPointsCollected, mvpShowRewardTooltip } = answer;
  const merged = mergeRewards(rewards);
  const shown: Reward[] = mvpPoints > 0 ? [...merged, { type: 'mvpPoints', amount: mvpPoints }] : merged;
  return (
    <>
      <CommonModalContainer>
        <ModalHeader result={result} />
        <MatchResult match={match} />
        <CommonModalFooterContainer>
          <RewardsInfo hasTooltip={mvpShowRewardTooltip} />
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

/** Pays what a finished match has brought the player. */
export function ModalMatchRewards({ match }: { match: HomeMatch }) {
  const load = useLoad(match.id, { request: () => getMatchRewards(match.id) });
  return (
    <LoadedDialog load={load} close={useCloseModal()}>
      {(answer) => <Rewards match={match} answer={answer} />}
    </LoadedDialog>
  );
}

const useStyles = createStyles(({ vspt, text }) => ({
  result: text.h4,
  band: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  collect: { marginTop: vspt(5) },
  note: { width: '85%', height: vspt(19), marginTop: vspt(5) },
  noteText: { ...text.p8, textAlign: 'left' },
}));
