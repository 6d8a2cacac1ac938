import { Text, View } from 'react-native';
import { createStyles, numberToStringWithSeparator, useAppSelector, useScale } from '../../core';
import { TeamLogo } from '../../emblems';
import { Flag, ImageIcon } from '../../ui';
import { ProfileRowBackground } from '../cards';
import type { TopPerformance } from '../playerProfile.slice';

function Performance({ performance: { points, team } }: { performance: TopPerformance }) {
  const styles = useStyles();
  const { vspt } = useScale();
  return (
    <View style={styles.performance}>
      <View style={styles.points}>
        <ImageIcon type="BALL" height={vspt(7)} />
        <Text style={styles.number}>{numberToStringWithSeparator(points)}</Text>
      </View>
      <View style={styles.emblem}>
        {team.nationalTeam ? (
          <Flag type={team.flag} propStyles={{ height: vspt(29) }} />
        ) : (
          <TeamLogo logo={team.logo} propStyles={{ height: vspt(33) }} />
        )}
      </View>
      <View style={styles.team}>
        <Flag type={team.flag} propStyles={{ height: vspt(7) }} />
        <Text style={styles.name} numberOfLines={1}>
          {team.name}
        </Text>
      </View>
    </View>
  );
}

/** The band has room for three. */
const SHOWN = 3;

export function PlayerTopPerformances() {
  const styles = useStyles();
  const performances = useAppSelector(({ playerProfile }) => playerProfile.topPerformances);
  return (
    <ProfileRowBackground hasBottomRadius propStyles={styles.band}>
      {performances.slice(0, SHOWN).map((performance, index) => (
        <Performance key={index} performance={performance} />
      ))}
    </ProfileRowBackground>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  band: { flexDirection: 'row', justifyContent: 'center' },
  performance: { width: '32%', marginHorizontal: '0.5%', alignItems: 'center', justifyContent: 'space-evenly' },
  points: { flexDirection: 'row', alignItems: 'center', gap: hspt(5) },
  number: text.h7,
  emblem: { height: vspt(33), justifyContent: 'center' },
  team: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: hspt(5),
    paddingHorizontal: hspt(5),
    paddingVertical: vspt(1),
    borderRadius: vspt(2),
    backgroundColor: 'rgba(21, 22, 28, 0.9)',
  },
  name: { ...text.p8, flexShrink: 1 },
}));
