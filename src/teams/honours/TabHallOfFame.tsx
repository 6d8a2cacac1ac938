import { ScrollView } from 'react-native';
import { createStyles, type Loaded, useScale } from '../../core';
import { UserAvatar } from '../../emblems';
import { LoadedView, ProfileTrophy } from '../../frame';
import { Performance, ProfileRowBackground, ProfileSectionBg, SectionTitle, TrophyShelf } from '../../profile';
import type { GetRoutes, Trophy } from '../../protocol';

type HallOfFame = GetRoutes['teams/:id/hall-of-fame'];

function TeamTrophies({ trophies }: Pick<HallOfFame, 'trophies'>) {
  const draw = (trophy: Trophy) => <ProfileTrophy key={trophy.name} trophy={trophy} />;
  return <TrophyShelf hasBottomRadius isCareer trophies={trophies} draw={draw} />;
}

const LEGENDS_IN_A_ROW = 3;

function TeamLegendPlayers({ legendPlayers: legends }: Pick<HallOfFame, 'legendPlayers'>) {
  const styles = useStyles();
  const { vspt, boxShrink } = useScale();
  const rows = Array.from({ length: Math.ceil(legends.length / LEGENDS_IN_A_ROW) || 1 }, (_, row) =>
    legends.slice(row * LEGENDS_IN_A_ROW, (row + 1) * LEGENDS_IN_A_ROW),
  );
  return rows.map((row, index) => (
    <ProfileRowBackground key={index} hasBottomRadius={index === rows.length - 1} propStyles={styles.legends}>
      {row.map(({ points, user }) => (
        <Performance key={user.id} points={points} flag={user.flag} name={user.playerUsername}>
          <UserAvatar avatar={user.avatar} profileOf={user} height={vspt(33) * boxShrink} />
        </Performance>
      ))}
    </ProfileRowBackground>
  ));
}

/** The team's trophies of all seasons and its best players. */
export function TabHallOfFame({ load }: { load: Loaded<HallOfFame> }) {
  return (
    <LoadedView load={load}>
      {({ trophies, legendPlayers }) => (
        <ScrollView directionalLockEnabled>
          <ProfileSectionBg>
            <SectionTitle>TROPHIES</SectionTitle>
            <TeamTrophies trophies={trophies} />
          </ProfileSectionBg>
          <ProfileSectionBg>
            <SectionTitle>LEGEND PLAYERS</SectionTitle>
            <TeamLegendPlayers legendPlayers={legendPlayers} />
          </ProfileSectionBg>
        </ScrollView>
      )}
    </LoadedView>
  );
}

const useStyles = createStyles(() => ({ legends: { flexDirection: 'row', justifyContent: 'center' } }));
