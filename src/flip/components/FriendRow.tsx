import { View } from 'react-native';
import { addModal, createStyles, ModalTypes, useAppDispatch, useAppSelector, useScale } from '../../core';
import { TeamLogo } from '../../emblems';
import type { GetRoutes } from '../../protocol';
import { hairline, RowHighlight, Touchable } from '../../ui';
import { CountryFlag, PlayerInfo, PlayerLastSeen, PlayerLevel, rankingWidths, TeamStats } from './RankingCells';

export type Friend = GetRoutes['friends']['rankings'][number];

/** One row of the friends list, at its place from 1. */
export function FriendRow({ player, position }: { player: Friend; position: number }) {
  const styles = useStyles();
  const { vspt } = useScale();
  const dispatch = useAppDispatch();
  const isOwn = useAppSelector(({ userProfile }) => userProfile.userId === player.user.id);
  const isOnline = useAppSelector(({ onlineUsers }) => onlineUsers.friendsOnlineUsers.includes(player.user.id));
  const { user, team, lastSeen } = player;
  const openPlayer = () => dispatch(addModal({ type: ModalTypes.PlayerProfile, data: { profileId: user.id } }));
  const openTeam = () => dispatch(addModal({ type: ModalTypes.TeamProfile, data: { teamId: team?.id } }));
  return (
    <Touchable activeOpacity={0.7} onPress={openPlayer} style={[styles.row, !isOwn && styles.plain]}>
      {isOwn && <RowHighlight />}
      <TeamStats stat={`${position}.`} />
      <CountryFlag flag={user.flag} />
      <PlayerInfo user={user} isCurrentPlayer={isOwn} height={vspt(18)}>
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
    </Touchable>
  );
}

const useStyles = createStyles((scale) => {
  const { vspt, hspt } = scale;
  return {
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      height: vspt(24),
      paddingRight: hspt(5),
      backgroundColor: 'rgba(21, 22, 28, 0.9)',
    },
    plain: { borderWidth: hairline, borderColor: 'rgba(172, 172, 172, 0.25)' },
    team: { width: rankingWidths(scale).TEAM_LOGO_CONTAINER_WIDTH, alignItems: 'center' },
    logo: { height: vspt(16) },
  };
});
