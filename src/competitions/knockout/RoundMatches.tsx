import { Fragment } from 'react';
import { ScrollView } from 'react-native';
import { createStyles, isUserTeam, useAppSelector } from '../../core';
import { type Round, SUPERCUP_TYPE, type TeamMap, WORLD_NATIONS_CUP_TYPE } from '../../protocol';
import type { RootState } from '../../store';
import { NothingFound } from '../../frame';
import { hairline, hardTextShadow, ListHeaderBackground, Translation } from '../../ui';
import { MatchRow } from '../tables/MatchRow';
import { Trophies } from './trophies';

export function SeparatorWithTitle({ title }: { title: string }) {
  const styles = useStyles();
  return (
    <ListHeaderBackground propStyles={styles.separator}>
      <Translation textStyles={styles.title}>{title}</Translation>
    </ListHeaderBackground>
  );
}

/** The place that the player's team has reached in the last round, or 0. */
const placeWon =
  (round: Round) =>
  (state: RootState): number => {
    const own = round.matches.find(({ homeTeamId, awayTeamId }) =>
      [homeTeamId, awayTeamId].some((id) => isUserTeam(state, id)),
    );
    if (!own?.finished) return 0;
    const isHome = isUserTeam(state, own.homeTeamId);
    const lead = isHome ? own.homePoints - own.awayPoints : own.awayPoints - own.homePoints;
    if (own.thirdPlaceMatch) return lead > 0 ? 3 : 0;
    return lead > 0 ? 1 : 2;
  };

interface RoundMatchesProps {
  competitionType: number;
  round: Round;
  teams: TeamMap;
  /** The last round, which decides the trophies. */
  isLast?: boolean;
}

export function RoundMatches({ competitionType, round, teams, isLast = false }: RoundMatchesProps) {
  const styles = useStyles();
  const place = useAppSelector(placeWon(round));
  const hasTitles = isLast && competitionType !== SUPERCUP_TYPE;
  return (
    <ScrollView style={styles.list} contentContainerStyle={isLast && styles.wholeHeight}>
      {round.matches.length === 0 && <NothingFound />}
      {round.matches.map((match) => (
        <Fragment key={match.id}>
          {hasTitles && <SeparatorWithTitle title={match.thirdPlaceMatch ? '3rd Place Match' : 'Final'} />}
          <MatchRow match={match} teams={teams} isNationalTeam={competitionType === WORLD_NATIONS_CUP_TYPE} />
        </Fragment>
      ))}
      {isLast && <Trophies competitionType={competitionType} placeWon={place} />}
    </ScrollView>
  );
}

const useStyles = createStyles(({ hspt, text }) => ({
  list: { flex: 1, width: '100%' },
  wholeHeight: { flexGrow: 1 },
  separator: { alignItems: 'center', paddingLeft: hspt(20) },
  title: {
    ...text.h8,
    ...hardTextShadow,
    // As light as other titles, but opaque: the shadow would darken a colour that lets the ground through.
    color: 'rgb(193, 211, 241)',
    textShadowOffset: { width: -hairline, height: -hairline },
    textTransform: 'uppercase',
  },
}));
