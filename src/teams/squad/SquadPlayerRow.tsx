import { View } from 'react-native';
import { createStyles, dispatch, openPlayerProfile, useAppSelector, useScale, useTranslation } from '../../core';
import {
  CountryFlag,
  PLAYER_AVATAR_HEIGHT,
  PlayerInfo,
  PlayerLastSeen,
  PlayerLevel,
  PlayerPoints,
  Place,
  PlayerRowContainer,
} from '../../frame';
import type { SquadPlayer } from '../../protocol';
import { EditIcon, Touchable } from '../../ui';
import { isCaptain } from '../captainRule';
import { setManagerMenuPlayerId, setTeamProfileTransferPlayer } from '../teamProfile.slice';
import { BotTooltip, ManagerOptions } from './ManagerOptions';
import { MENU_CONTAINER_WIDTH } from './sizes';

/** Opens the captain's actions for a member; for a bot it explains why there are none. */
function MenuButton({ player: { user, isBot } }: { player: SquadPlayer }) {
  const { vspt } = useScale();
  const edit = useTranslation('Edit');
  return (
    <Touchable
      label={`${edit}: ${user.playerUsername}`}
      hitSlop={vspt(10)}
      onPress={() => dispatch(setManagerMenuPlayerId(user.id))}
    >
      <EditIcon propStyles={{ height: vspt(10), opacity: isBot ? 0.3 : 1 }} />
    </Touchable>
  );
}

interface SquadPlayerRowProps {
  player: SquadPlayer;
  position: number;
  /** The viewer is the captain of this team. */
  isManager: boolean;
}

export function SquadPlayerRow({ player, position, isManager }: SquadPlayerRowProps) {
  const styles = useStyles();
  const { vspt } = useScale();
  const { user, lastSeen, isBot } = player;
  const isCurrentPlayer = useAppSelector(({ userProfile }) => userProfile.userId === user.id);
  const isMenuOpen = useAppSelector(({ teamProfile }) => isManager && teamProfile.managerMenuPlayerId === user.id);
  const isOnline = useAppSelector(({ teamProfile, onlineUsers }) =>
    Boolean(onlineUsers.teamOnlineUsers[teamProfile.team.id ?? 0]?.includes(user.id)),
  );
  const isInTransfers = useAppSelector(({ teamProfile }) => teamProfile.transferTeamId > 0);
  const open = () => (isInTransfers ? dispatch(setTeamProfileTransferPlayer(user.id)) : openPlayerProfile(user.id));
  const menu = isBot ? <BotTooltip /> : <ManagerOptions player={player} />;
  const menuButton = <View style={styles.menu}>{!isCurrentPlayer && <MenuButton player={player} />}</View>;
  return (
    <PlayerRowContainer
      isCurrentPlayer={isCurrentPlayer}
      onPress={open}
      actions={isManager && (isMenuOpen ? menu : menuButton)}
    >
      <Place position={position} />
      <CountryFlag flag={user.flag} />
      <PlayerInfo
        user={user}
        isCurrentPlayer={isCurrentPlayer}
        hasManagerTag={isCaptain(player)}
        height={vspt(PLAYER_AVATAR_HEIGHT)}
      >
        <PlayerLastSeen seconds={lastSeen} isOnline={isOnline} />
      </PlayerInfo>
      {!isMenuOpen && (
        <>
          <PlayerLevel level={user.level} />
          <PlayerPoints points={player.points} />
        </>
      )}
    </PlayerRowContainer>
  );
}

const useStyles = createStyles(({ hspt }) => ({
  menu: { width: hspt(MENU_CONTAINER_WIDTH), alignItems: 'center' },
}));
