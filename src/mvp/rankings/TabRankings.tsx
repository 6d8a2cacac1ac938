import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { createStyles, MAX_MATCHDAYS, useAppSelector, useScale } from '../../core';
import { ColumnTitles, rankingWidths } from '../../frame';
import type { MvpRank } from '../../protocol';
import { hairline, Translation } from '../../ui';
import { PreviousSeasonListHeader } from '../previousSeason/PreviousSeasonListHeader';
import {
  PLAYER_GIFT_CONTAINER_WIDTH,
  PLAYER_POINTS_CONTAINER_WIDTH,
  PLAYER_POSITION_CONTAINER_WIDTH,
  RankingsRow,
} from './RankingsRow';

/** The number of places with gifts of their own. */
const SLOTS = 5;

const rowsOf = (players: readonly MvpRank[]) =>
  players.map((player, index) => <RankingsRow key={player.user.id} player={player} position={index + 1} />);

function RankingsListHeader() {
  const scale = useScale();
  const widths = rankingWidths(scale);
  return (
    <ColumnTitles
      isFlush
      columns={[
        ['Pos', scale.hspt(PLAYER_POSITION_CONTAINER_WIDTH)],
        ['', widths.COUNTRY_FLAG_CONTAINER_WIDTH],
        ['Player'],
        ['Team', widths.TEAM_LOGO_CONTAINER_WIDTH],
        ['Points', scale.hspt(PLAYER_POINTS_CONTAINER_WIDTH)],
        ['', scale.hspt(PLAYER_GIFT_CONTAINER_WIDTH)],
      ]}
    />
  );
}

function RankingsRowEmpty() {
  const styles = useStyles();
  return (
    <View style={styles.empty}>
      <Translation textStyles={styles.emptyText}>Waiting for players to join</Translation>
    </View>
  );
}

function RankingsContainer({ players }: { players: readonly MvpRank[] }) {
  const rows: ReactNode = rowsOf(players);
  if (players.length > SLOTS) return <ScrollView>{rows}</ScrollView>;
  return (
    <>
      {rows}
      {Array.from({ length: SLOTS - players.length }, (_, index) => (
        <RankingsRowEmpty key={index} />
      ))}
    </>
  );
}

/** How to qualify for the rankings, and the result of the last ones. */
function NotQualified() {
  const styles = useStyles();
  const { vspt } = useScale();
  const previous = useAppSelector(({ mvpModal }) => mvpModal.previousSeason?.mvpRankings);
  return (
    <ScrollView style={styles.race} contentContainerStyle={styles.closed}>
      <View style={styles.notQualified}>
        <Translation textStyles={styles.closedTitle}>NOT QUALIFIED</Translation>
        <Translation
          textContainer
          textStyles={styles.closedText}
          values={{ day: MAX_MATCHDAYS - 1 }}
          icons={[{ type: 'MVP_QUALIFY_TIER', propStyles: { height: vspt(10) } }]}
        >
          {'Reach #icon# until <b>Day #day#</b> and qualify in the race to win the MVP Trophy'}
        </Translation>
      </View>
      {!!previous?.length && (
        <>
          <PreviousSeasonListHeader />
          {rowsOf(previous)}
        </>
      )}
    </ScrollView>
  );
}

/** The rankings for the MVP trophy. */
export function TabRankings() {
  const styles = useStyles();
  const players = useAppSelector(({ mvpModal }) => mvpModal.mvpRankings);
  if (!players.length) return <NotQualified />;
  return (
    <View style={styles.race}>
      <RankingsListHeader />
      <RankingsContainer players={players} />
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  race: { flex: 1 },
  empty: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: hairline,
    borderColor: 'rgba(172, 172, 172, 0.25)',
    backgroundColor: 'rgba(27, 28, 36, 0.6)',
  },
  emptyText: text.h8,
  closed: { flexGrow: 1, justifyContent: 'center' },
  notQualified: { minHeight: vspt(64), alignItems: 'center', justifyContent: 'center', paddingHorizontal: hspt(30) },
  closedTitle: { ...text.h6, marginBottom: vspt(5) },
  closedText: { ...text.p7, textAlign: 'center' },
}));
