import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { createStyles, openTeamProfile } from '../../core';
import { TeamLogo } from '../../emblems';
import { TeamOnlinePlayersCount } from '../../match';
import type { EitherTeam } from '../../protocol';
import { Flag, Touchable } from '../../ui';

interface MatchPlayHeaderTeamProps {
  team: EitherTeam;
  isSmallContainer: boolean;
  isAwayTeam?: boolean;
}

/** A team's emblem beside the score; it shrinks while throws are shown below. */
export function MatchPlayHeaderTeam({ team, isSmallContainer, isAwayTeam = false }: MatchPlayHeaderTeamProps) {
  const styles = useStyles();
  const [normal, small] = team.nationalTeam ? [styles.flag, styles.smallFlag] : [styles.logo, styles.smallLogo];
  return (
    <View style={[styles.column, isAwayTeam ? styles.away : styles.home]}>
      <Touchable label={team.name} activeOpacity={0.8} onPress={() => openTeamProfile(team.id, team.nationalTeam)}>
        <Animated.View style={[styles.badge, isSmallContainer ? small : normal]}>
          {team.nationalTeam ? (
            <Flag type={team.flag} propStyles={fixed.flag} />
          ) : (
            <TeamLogo logo={team.logo} propStyles={fixed.whole} />
          )}
        </Animated.View>
        <TeamOnlinePlayersCount teamId={team.id} propStyles={isSmallContainer && styles.outside} />
      </Touchable>
    </View>
  );
}

const fixed = StyleSheet.create({ whole: { height: '100%' }, flag: { height: '120%', marginBottom: '-3%' } });

const useStyles = createStyles(({ vspt, hspt }) => ({
  column: { flex: 1, height: '100%', justifyContent: 'flex-end' },
  home: { alignItems: 'flex-start', paddingLeft: hspt(5) },
  away: { alignItems: 'flex-end', paddingRight: hspt(5) },
  badge: {
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    transitionProperty: ['height', 'marginBottom'],
    transitionDuration: 500,
  },
  logo: { height: vspt(28), marginBottom: vspt(4) },
  smallLogo: { height: vspt(17), marginBottom: vspt(1) },
  flag: { height: vspt(21), marginBottom: 0 },
  smallFlag: { height: vspt(14), marginBottom: 0 },
  outside: { right: -vspt(8) },
}));
