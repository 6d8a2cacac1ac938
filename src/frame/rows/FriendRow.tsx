import { View } from 'react-native';
import { createStyles, openPlayerProfile, openTeamProfile, useAppSelector, useScale } from '../../core';
import { TeamLogo } from '../../emblems';
import type { GetRoutes } from '../../protocol';
import { Touchable } from '../../ui';
import { CountryFlag, PlayerInfo, PlayerLastSeen, PlayerLevel } from './playerCells';
import { Place } from './Place';
import { PlayerRowContainer } from './PlayerRowContainer';
import { PLAYER_AVATAR_HEIGHT, rankingWidths, ROW_INSET } from './widths';

export type Friend = GetRoutes['friends']['rankings'][number];

/** One row of the friends list, at its place from 1. */
export function FriendRow({ player, position }: { player: Friend; position: number }) {
  const styles = useStyles();
  const { vspt } = useScale();
  const isOwn = useAppSelector(({ userProfile }) => userProfile.userId === player.user.id);
  const isOnline = useAppSelector(({ onlineUsers }) => onlineUsers.friendsOnlineUsers.includes(player.user.id));
  const { user, team, lastSeen } = player;
  const teamButton = team?.logo && (
    <View style={styles.team}>
      <Touchable activeOpacity={0.7} label="Team" onPress={() => openTeamProfile(team.id)} style={styles.logo}>
        <TeamLogo logo={team.logo} />
      </Touchable>
    </View>
  );
  return (
    <PlayerRowContainer isCurrentPlayer={isOwn} onPress={() => openPlayerProfile(user.id)} actions={teamButton}>
      <Place position={position} />
      <CountryFlag flag={user.flag} />
      <PlayerInfo user={user} isCurrentPlayer={isOwn} height={vspt(PLAYER_AVATAR_HEIGHT)}>
        <PlayerLastSeen seconds={lastSeen} isOnline={isOnline} />
      </PlayerInfo>
      <View style={styles.teamCell} />
      <PlayerLevel level={user.level} />
    </PlayerRowContainer>
  );
}

const useStyles = createStyles((scale) => {
  const { TEAM_LOGO_CONTAINER_WIDTH: width, PLAYER_LEVEL_CONTAINER_WIDTH: levelWidth } = rankingWidths(scale);
  return {
    teamCell: { width },
    // A button of its own, over the row's button, not inside it.
    team: { position: 'absolute', right: scale.hspt(ROW_INSET) + levelWidth, width, alignItems: 'center' },
    logo: { height: scale.vspt(16) },
  };
});
