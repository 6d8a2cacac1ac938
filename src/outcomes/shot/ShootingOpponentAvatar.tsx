import Animated from 'react-native-reanimated';
import { createStyles, type RaceId, useAppSelector, useIsUserTeam } from '../../core';
import { OutcomeActionAvatar } from '../../emblems';
import type { Id, Opponent } from '../../protocol';

const useIsOnline = (raceId: RaceId, userId: Id) => {
  const homeTeamId = useAppSelector(({ matchScreen }) => matchScreen.match.homeTeam?.id ?? 0);
  const awayTeamId = useAppSelector(({ matchScreen }) => matchScreen.match.awayTeam?.id ?? 0);
  const opponentTeamId = useIsUserTeam(homeTeamId) ? awayTeamId : homeTeamId;
  return useAppSelector(({ onlineUsers: { trainingOnlineUsers, teamOnlineUsers } }) => {
    if ('academyId' in raceId) return false;
    const online = 'trainingId' in raceId ? trainingOnlineUsers : teamOnlineUsers[opponentTeamId];
    return online?.includes(userId) === true;
  });
};

/** The opponent's avatar, which moves aside for the throw. */
export function ShootingOpponentAvatar({ raceId, opponent }: { raceId: RaceId; opponent: Opponent }) {
  const styles = useStyles();
  const isThrown = useAppSelector(({ shootingScreen }) => shootingScreen.selectedDirection > 0);
  const isOnline = useIsOnline(raceId, opponent.user.id);
  return (
    <Animated.View style={[styles.place, isThrown && styles.gone]}>
      <OutcomeActionAvatar {...opponent} isOnline={isOnline} />
    </Animated.View>
  );
}

const useStyles = createStyles(({ vspt, notchBottom }) => ({
  place: {
    position: 'absolute',
    bottom: notchBottom + vspt(131),
    alignSelf: 'center',
    opacity: 1,
    transitionProperty: 'opacity',
    transitionDuration: 300,
    transitionDelay: 200,
  },
  gone: { opacity: 0 },
}));
