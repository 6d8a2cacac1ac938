import { Text, View } from 'react-native';
import { createStyles, openTeamProfile, useIsUserTeam, useIsUserTeamMatch } from '../../core';
import { TeamLogo } from '../../emblems';
import { MatchRowContainer, useGameNavigation } from '../../frame';
import { useHasStarted } from '../../home';
import type { CompetitionMatch, TeamMap } from '../../protocol';
import { Button, ClockIcon, FitText, Flag, hairline, softTextShadow, startTime, Touchable } from '../../ui';

type RowTeam = TeamMap[string];

interface MatchTeamProps {
  team?: RowTeam;
  isAwayTeam?: boolean;
  isNationalTeam: boolean;
}

function MatchTeam({ team, isAwayTeam = false, isNationalTeam }: MatchTeamProps) {
  const styles = useStyles();
  const isOwn = useIsUserTeam(team?.id ?? 0);
  if (!team) return <View style={styles.team} />;
  return (
    <Touchable
      activeOpacity={0.9}
      onPress={() => openTeamProfile(team.id, isNationalTeam)}
      style={[styles.team, isAwayTeam && styles.away]}
    >
      <View style={styles.nameBox}>
        <FitText numberOfLines={2} style={[isOwn ? styles.ownName : styles.name, isAwayTeam && styles.awayName]}>
          {team.name}
        </FitText>
      </View>
      <View style={styles.emblem}>
        {isNationalTeam ? <Flag type={team.flag} propStyles={styles.flag} /> : <TeamLogo logo={team.logo} />}
      </View>
    </Touchable>
  );
}

function MatchStatus({ match }: { match: CompetitionMatch }) {
  const styles = useStyles();
  const { finished, homePoints, awayPoints, startAt } = match;
  const hasStarted = useHasStarted(startAt.datetime);
  if (finished) {
    return (
      <>
        <Text style={homePoints > awayPoints ? styles.winner : styles.points}>{homePoints}</Text>
        <Text style={styles.winner}>{' - '}</Text>
        <Text style={awayPoints > homePoints ? styles.winner : styles.points}>{awayPoints}</Text>
      </>
    );
  }
  if (hasStarted) return <Text style={styles.winner}>LIVE</Text>;
  return (
    <>
      <ClockIcon propStyles={styles.clock} />
      <Text style={styles.time}>{startTime(startAt.datetime)}</Text>
    </>
  );
}

function MatchStatusBtn({ match }: { match: CompetitionMatch }) {
  const styles = useStyles();
  const navigation = useGameNavigation();
  const status = <MatchStatus match={match} />;
  if (!match.available) return <View style={[styles.button, styles.plain]}>{status}</View>;
  return (
    <Button
      color={match.finished ? 'grey' : 'orange'}
      borderHorizontalWidth={0}
      borderBottomWidth={4 * hairline}
      onPress={() => navigation.navigate('Match', { matchId: match.id })}
      propStyles={styles.button}
    >
      <View style={styles.status}>{status}</View>
    </Button>
  );
}

interface MatchRowProps {
  match: CompetitionMatch;
  teams: TeamMap;
  isNationalTeam?: boolean;
  /** The rows fill the height of their list. */
  isStretched?: boolean;
}

/** A match of a competition; a press opens it once it is available. */
export function MatchRow({ match, teams, isNationalTeam = false, isStretched = false }: MatchRowProps) {
  const styles = useStyles();
  const { available, finished } = match;
  const homeTeam = teams[match.homeTeamId];
  const awayTeam = teams[match.awayTeamId];
  const isOwn = useIsUserTeamMatch(homeTeam?.id ?? 0, awayTeam?.id ?? 0);
  return (
    <MatchRowContainer isUserTeamMatch={isOwn} propStyles={isStretched ? styles.share : styles.row}>
      <MatchTeam team={homeTeam} isNationalTeam={isNationalTeam} />
      <View style={!isOwn && available && !finished && styles.others}>
        <MatchStatusBtn match={match} />
      </View>
      <MatchTeam team={awayTeam} isNationalTeam={isNationalTeam} isAwayTeam />
    </MatchRowContainer>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  row: {
    height: vspt(26.5),
    borderTopWidth: 0,
    borderBottomWidth: hairline,
    backgroundColor: 'rgba(21, 22, 28, 0.9)',
  },
  share: { flex: 1 },
  others: { opacity: 0.5 },
  team: { flex: 1, height: '100%', flexDirection: 'row', alignItems: 'center' },
  away: { flexDirection: 'row-reverse' },
  nameBox: { flex: 1, paddingHorizontal: hspt(5) },
  name: { ...text.p8, ...softTextShadow, textAlign: 'right' },
  ownName: { ...text.h8, ...softTextShadow, textAlign: 'right' },
  awayName: { textAlign: 'left' },
  emblem: { height: '50%', aspectRatio: 1, marginHorizontal: hspt(8), alignItems: 'center', justifyContent: 'center' },
  flag: { width: '100%' },
  button: { width: hspt(115), height: vspt(21) },
  plain: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  status: { flexDirection: 'row', alignItems: 'center' },
  points: text.p6small,
  winner: text.h6small,
  clock: { height: vspt(9), marginRight: hspt(2) },
  time: text.h6,
}));
