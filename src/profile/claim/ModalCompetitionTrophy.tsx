import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { acknowledgeEvent, competitionOf, createStyles, type PictureName, useAppSelector, useScale } from '../../core';
import {
  CollectButton,
  CommonModalBgContainer,
  CommonModalContainer,
  CommonModalFooterContainer,
  CommonModalHeader,
  CompetitionTeam,
  ConfettiAnimation,
  COUNTED,
  LANDING,
  Landing,
  LastToCome,
  ModalBackdrop,
  Rays,
  RewardRow,
  TrophyFigure,
  useCollect,
} from '../../frame';
import type { TrophyClaim } from '../../protocol';
import type { RootState } from '../../store';
import { hardTextShadow, Picture, preloadLottie, Translation } from '../../ui';
import type { ProfileSection } from '../PlayerProfile';
import { getClaimAnimation } from './claimAnimation';
import { finishClaim, isMvpClaim, settleClaim } from './claims';

const GOLD = [255, 190, 60] as const;

interface Splash {
  title: string;
  picture: PictureName;
  text: string;
}

const LEAGUE: Splash = { title: 'League', picture: 'bg_splash_league_trophy', text: 'Won the League Trophy' };

const SPLASHES: Partial<Record<number, Splash>> = {
  2: { title: 'Cup', picture: 'bg_splash_cup_trophy', text: 'Won the Cup Trophy' },
  3: { title: 'Playoffs', picture: 'bg_splash_playoffs_trophy', text: 'Won the Playoffs Trophy' },
  4: { title: 'Supercup', picture: 'bg_splash_supercup_trophy', text: 'Won the Supercup Trophy' },
  5: {
    title: 'World Nations Cup',
    picture: 'bg_splash_world_nations_cup_trophy',
    text: 'Won the World Nations Cup Trophy',
  },
  10: { title: 'MVP', picture: 'bg_splash_mvp_trophy', text: 'Won the MVP Trophy' },
};

function ModalAction({ claim }: { claim: TrophyClaim }) {
  const styles = useStyles();
  const areMoreWaiting = useAppSelector(({ playerProfile }) => playerProfile.claimTrophyEvents.length > 1);
  const collecting = useCollect({
    name: `trophy ${claim.id}`,
    request: () => acknowledgeEvent(claim.id),
    rewards: claim.rewards,
    pause: 500,
    onPaid: () => settleClaim(claim, areMoreWaiting),
  });
  return (
    <LastToCome>
      <CollectButton {...collecting} propStyles={styles.collect} />
    </LastToCome>
  );
}

function TrophySplash({ claim }: { claim: TrophyClaim }) {
  const styles = useStyles();
  const { hspt } = useScale();
  const { competition, rewards, team } = claim;
  const { type, position } = competition;
  const { title, picture, text } = SPLASHES[type] ?? LEAGUE;

  useEffect(() => {
    void preloadLottie(getClaimAnimation({ trophyType: type, place: position }));
  }, [type, position]);

  return (
    <ModalBackdrop>
      <Rays colour={competitionOf(type)?.colour ?? GOLD} />
      <CommonModalContainer>
        <CommonModalHeader title={title} mood="reward" propStyles={styles.header}>
          {team && <CompetitionTeam team={team} />}
        </CommonModalHeader>
        <CommonModalBgContainer bgUri="bg_match_rewards">
          <Picture name={picture} style={styles.splash} />
          <View style={styles.trophy}>
            <Translation textStyles={styles.text}>{text}</Translation>
            <Landing>
              <TrophyFigure isWon type={type} place={position} height={hspt(119)} />
            </Landing>
          </View>
        </CommonModalBgContainer>
        <CommonModalFooterContainer>
          <Translation textStyles={styles.reward}>Reward:</Translation>
          <RewardRow rewards={rewards} counts={[LANDING, COUNTED]} />
          <ModalAction claim={claim} />
        </CommonModalFooterContainer>
      </CommonModalContainer>
      <ConfettiAnimation competitionType={type} after={LANDING} />
    </ModalBackdrop>
  );
}

/** On its shelf the trophy is shown by the profile itself. */
export const hasTrophyToClaim = ({ playerProfile }: RootState) =>
  playerProfile.claimTrophyEvents.length > 0 && !playerProfile.claimingTrophy;

/** Milliseconds after which the next claim follows, even if no shelf has come to light this one up. */
const LONGEST_SHOW = 6000;

/** Hands out the player's new trophies, one after the other, over the shelf on which each will stand. */
export function ModalCompetitionTrophy({ changeTab }: { changeTab: (tab: ProfileSection) => void }) {
  const claim = useAppSelector(({ playerProfile }) => playerProfile.claimTrophyEvents[0]);
  const isShown = useAppSelector(hasTrophyToClaim);
  const showShelf = useEffectEvent(() => claim && changeTab(isMvpClaim(claim) ? 'CAREER' : 'HISTORY'));

  useEffect(() => {
    showShelf();
  }, [claim?.id]);

  const idOnShelf = isShown ? undefined : claim?.id;
  useEffect(() => {
    if (!idOnShelf) return undefined;
    const timer = setTimeout(() => finishClaim(idOnShelf), LONGEST_SHOW);
    return () => clearTimeout(timer);
  }, [idOnShelf]);

  return claim && isShown && <TrophySplash key={claim.id} claim={claim} />;
}

const useStyles = createStyles(({ vspt, text }) => ({
  header: { justifyContent: 'flex-end', paddingBottom: vspt(5) },
  splash: { position: 'absolute', bottom: vspt(10), width: '75%', aspectRatio: 777 / 403 },
  trophy: { flex: 1, alignItems: 'center', justifyContent: 'flex-end' },
  text: { ...text.h7, ...hardTextShadow, marginBottom: vspt(3) },
  reward: text.p8,
  collect: { marginTop: vspt(6) },
}));
