import { Text, View } from 'react-native';
import { createStyles, numberToStringWithSeparator, useScale, useTranslation } from '../../core';
import { TeamEmblem, teamLight } from '../../emblems';
import type { PlayerSeason as Season } from '../../protocol';
import { FitText, hairline, ImageIcon, ListHeaderBackground, paleText, RowLight, Translation } from '../../ui';
import { ProfileSectionBg, SectionTitle, TrophyShelf } from '../cards';
import { PlayerProfileTrophy } from './PlayerProfileTrophy';

function PlayerSeasonTeam({ playerTeam: { team, points } }: { playerTeam: Season['teams'][number] }) {
  const styles = useStyles();
  const { vspt } = useScale();
  const pointsName = useTranslation('Points');
  return (
    <View style={styles.team}>
      {team.logo && <RowLight colour={teamLight(team.logo)} width="62%" />}
      <TeamEmblem team={team} height={vspt(12)} />
      <FitText style={styles.name}>{team.name}</FitText>
      {points > 0 && (
        <View accessible role="img" aria-label={`${pointsName}: ${points}`} style={styles.points}>
          <ImageIcon type="BALL" height={vspt(7)} />
          <Text style={styles.number}>{numberToStringWithSeparator(points)}</Text>
        </View>
      )}
    </View>
  );
}

/** A player's trophies and teams in one season. */
export function PlayerSeason({ season: { seasonNumber, trophies, teams } }: { season: Season }) {
  const styles = useStyles();
  return (
    <ProfileSectionBg>
      <SectionTitle values={{ number: seasonNumber }}>SEASON #number#</SectionTitle>
      <TrophyShelf
        trophies={trophies}
        draw={(trophy) => <PlayerProfileTrophy key={trophy.name} trophy={trophy} seasonNumber={seasonNumber} />}
      />
      <ListHeaderBackground propStyles={styles.columns}>
        <Translation textStyles={styles.column}>Team</Translation>
        <Translation textStyles={styles.column}>Stats</Translation>
      </ListHeaderBackground>
      {teams.map((playerTeam) => (
        <PlayerSeasonTeam key={playerTeam.team.id} playerTeam={playerTeam} />
      ))}
    </ProfileSectionBg>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  columns: { alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: hspt(14) },
  column: { ...text.p8, ...paleText },
  team: {
    height: vspt(20),
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: hspt(14),
    borderTopWidth: hairline,
    borderTopColor: 'rgba(172, 172, 172, 0.25)',
  },
  name: { ...text.p7, flex: 1, marginHorizontal: hspt(8), textAlign: 'left' },
  points: { flexDirection: 'row', alignItems: 'center', gap: hspt(5) },
  number: text.h7,
}));
