import { View } from 'react-native';
import { addModal, createStyles, dispatch, ModalTypes, useAppSelector, useScale } from '../../core';
import { TeamLogo } from '../../emblems';
import type { GetRoutes } from '../../protocol';
import { Touchable } from '../../ui';
import { CountryFlag, PlayerInfo, PlayerLastSeen, PlayerLevel } from './playerCells';
import { PlayerPosition, PlayerRowContainer } from './PlayerRowContainer';
import { PLAYER_AVATAR_HEIGHT, rankingWidths } from './widths';

export type Friend = GetRoutes['friends']['rankings'][number];

/** One row of the friends list, at its place from 1. */
export function FriendRow({ player, position }: { player: Friend; position: number }) {
  const styles = useStyles();
  const { vspt } = useScale();
  const isOwn = useAppSelector(({ userProfile }) => userProfile.userId === player.user.id);
  const isOnline = useAppSelector(({ onlineUsers }) => onlineUsers.friendsOnlineUsers.includes(player.user.id));
  const { user, team, lastSeen } = player;
  const openPlayer = () => dispatch(addModal({ type: ModalTypes.PlayerProfile, data: { profileId: user.id } }));
  const openTeam = () => dispatch(addModal({ type: ModalTypes.TeamProfile, data: { teamId: team?.id } }));
  return (
    <PlayerRowContainer isCurrentPlayer={isOwn} onPress={openPlayer}>
      <PlayerPosition position={position} />
      <CountryFlag flag={user.flag} />
      <PlayerInfo user={user} isCurrentPlayer={isOwn} height={vspt(PLAYER_AVATAR_HEIGHT)}>
        <PlayerLastSeen seconds={lastSeen} isOnline={isOnline} />
      </PlayerInfo>
      <View style={styles.team}>
        {team?.logo && (
          <Touchable activeOpacity={0.7} label="Team" onPress={openTeam} style={styles.logo}>
            <TeamLogo logo={team.logo} />
          </Touchable>
        )}
      </View>
      <PlayerLevel level={user.level} />
    </PlayerRowContainer>
  );
}

const useStyles = createStyles((scale) => ({
  team: { width: rankingWidths(scale).TEAM_LOGO_CONTAINER_WIDTH, alignItems: 'center' },
  logo: { height: scale.vspt(16) },
}));
