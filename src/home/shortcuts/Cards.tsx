import { ScrollView, View } from 'react-native';
import {
  addModal,
  createStyles,
  dispatch,
  type ModalEntry,
  ModalTypes,
  MVP_COMPETITION_TYPE,
  useAppSelector,
  useSpecialSeasonImage,
} from '../../core';
import { useGameNavigation } from '../../frame';
import { Picture, TrophyImage } from '../../ui';
import { toggleHomeScreenCompetitionsList } from '../homeScreen.slice';
import { CardBackground, useIsLocked } from './CardBackground';
import { useIsScrollCards, useIsSmallCardBackground } from './useCardSet';

const open = (entry: ModalEntry) => () => dispatch(addModal(entry));

function CompetitionsCard() {
  const styles = useStyles();
  const isSmall = useIsSmallCardBackground();
  return (
    <CardBackground
      name="COMPETITIONS"
      bgUri={isSmall ? 'bg_home_competitions_small' : 'bg_home_competitions'}
      onPress={() => dispatch(toggleHomeScreenCompetitionsList(true))}
    >
      <TrophyImage competitionType={1} propStyles={styles.trophy} />
    </CardBackground>
  );
}

function MvpCard() {
  const styles = useStyles();
  const isSmall = useIsSmallCardBackground();
  const picture = useSpecialSeasonImage(isSmall ? 'bg_home_mvp_small' : 'bg_home_mvp');
  const hasAlert = useAppSelector(({ homeScreen: { mvpAlerts } }) =>
    Boolean(mvpAlerts.newTier || mvpAlerts.hasUncollectedRankingsReward || mvpAlerts.uncollectedTierRewards),
  );
  return (
    <CardBackground name="MVP" bgUri={picture} hasAlert={hasAlert} onPress={open({ type: ModalTypes.Mvp })}>
      <TrophyImage competitionType={MVP_COMPETITION_TYPE} propStyles={styles.trophy} />
    </CardBackground>
  );
}

function MissionsCard() {
  const isLocked = useIsLocked();
  const picture = useSpecialSeasonImage('bg_home_missions');
  const hasAlert = useAppSelector(({ alerts }) => alerts.hasMissionsAlert);
  return (
    <CardBackground
      name="MISSIONS"
      bgUri={isLocked ? 'bg_special_season_home_missions_empty' : picture}
      hasAlert={hasAlert}
      onPress={open({ type: ModalTypes.Missions })}
    />
  );
}

function CalendarRewardsCard() {
  const styles = useStyles();
  const navigation = useGameNavigation();
  const hasAlert = useAppSelector(({ alerts }) => alerts.hasCalendarRewardAlert);
  return (
    <CardBackground
      name="WINTER GIFTS"
      bgUri="bg_home_calendar_rewards_small"
      hasAlert={hasAlert}
      onPress={() => navigation.navigate('AdventCalendar')}
    >
      <Picture name="icon_rewards_tree" resizeMode="contain" style={styles.tree} />
    </CardBackground>
  );
}

function TeamRankingsCard() {
  const styles = useStyles();
  const isSmall = useIsSmallCardBackground();
  return (
    <CardBackground
      name="TEAM RANKINGS"
      bgUri={isSmall ? 'bg_home_team_ranking_small' : 'bg_home_team_ranking'}
      onPress={open({ type: ModalTypes.TeamRankings })}
    >
      <Picture name="icon_team_rankings_podium" style={isSmall ? styles.smallPodium : styles.podium} />
    </CardBackground>
  );
}

/** Shortcuts to what is available during the whole season. */
export function Cards() {
  const styles = useStyles();
  const hasMissions = useAppSelector(({ userAccount }) => userAccount.hasMissions);
  const hasCalendar = useAppSelector(({ homeScreen }) => homeScreen.hasCalendarRewards);
  const isScrolling = useIsScrollCards();
  const cards = (
    <>
      <CompetitionsCard />
      <MvpCard />
      {hasMissions && <MissionsCard />}
      {hasCalendar && <CalendarRewardsCard />}
      <TeamRankingsCard />
    </>
  );
  if (!isScrolling) return <View style={[styles.row, styles.fixedRow]}>{cards}</View>;
  return (
    <View style={styles.row}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        decelerationRate="fast"
        contentContainerStyle={styles.scrolled}
      >
        {cards}
      </ScrollView>
    </View>
  );
}

const useStyles = createStyles(({ vspt, aspectRatioScale }) => {
  const scaled = (units: number) => vspt(units) * aspectRatioScale;
  return {
    row: { width: '100%', paddingTop: vspt(15), paddingBottom: vspt(17) },
    fixedRow: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: '4.25%' },
    scrolled: { paddingHorizontal: '4.25%' },
    trophy: { height: scaled(42) },
    // Shrinks on low cards, so that it does not cover the name.
    tree: { width: '100%', height: scaled(51), flexShrink: 1, marginTop: vspt(3), marginBottom: -vspt(2) },
    podium: { height: scaled(38), marginBottom: vspt(1) },
    smallPodium: { height: scaled(31), marginBottom: vspt(1) },
  };
});
