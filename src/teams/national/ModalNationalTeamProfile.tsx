import { useState } from 'react';
import { FlatList, StyleSheet, Text, View } from 'react-native';
import {
  createStyles,
  type Layout,
  ModalTypes,
  openPlayerProfile,
  useAppSelector,
  useIsUserTeam,
  useLoad,
  useOnlineTeam,
  useScale,
} from '../../core';
import {
  CommonLargeContentContainer,
  CommonModalContainer,
  CountryFlag,
  LoadedView,
  PagesBar,
  PLAYER_AVATAR_HEIGHT,
  PlayerInfo,
  PlayerLastSeen,
  PlayerLevel,
  PlayerPoints,
  Place,
  PlayerRowContainer,
  useCloseModal,
} from '../../frame';
import type { SquadPlayer, Team } from '../../protocol';
import { Coverable, FitText, Flag, hardTextShadow, ImageIcon, softTextShadow } from '../../ui';
import { getSquad } from '../api';
import { isCaptain } from '../captainRule';
import { SwitchTeamButton } from '../header/SwitchTeamButton';
import { TeamProfileHeaderContainer } from '../header/TeamProfileHeaderContainer';
import { SquadListHeaderLayout } from '../squad/SquadListHeader';
import { SwitchTeamButtonTooltip } from './SwitchTeamButtonTooltip';

interface SquadPlayerRowProps {
  player: SquadPlayer;
  position: number;
  teamId: number;
}

function SquadPlayerRow({ player, position, teamId }: SquadPlayerRowProps) {
  const { vspt } = useScale();
  const { user, lastSeen, points } = player;
  const isOwn = useAppSelector(({ userProfile }) => userProfile.userId === user.id);
  const isOnline = useAppSelector(({ onlineUsers }) => !!onlineUsers.teamOnlineUsers[teamId]?.includes(user.id));
  return (
    <PlayerRowContainer isCurrentPlayer={isOwn} onPress={() => openPlayerProfile(user.id)}>
      <Place position={position} />
      <CountryFlag flag={user.flag} />
      <PlayerInfo
        user={user}
        isCurrentPlayer={isOwn}
        hasManagerTag={isCaptain(player)}
        height={vspt(PLAYER_AVATAR_HEIGHT)}
      >
        <PlayerLastSeen seconds={lastSeen} isOnline={isOnline} />
      </PlayerInfo>
      <PlayerLevel level={user.level} />
      <PlayerPoints points={points} />
    </PlayerRowContainer>
  );
}

interface HeaderProps {
  team: Team;
  onSwitchMeasured: (layout: Layout) => void;
}

function TeamProfileHeader({ team: { id, name, flag, teamLevel }, onSwitchMeasured }: HeaderProps) {
  const styles = useStyles();
  const { vspt } = useScale();
  const isOwn = useIsUserTeam(id);
  return (
    <TeamProfileHeaderContainer>
      <View style={styles.top}>
        <Flag type={flag} propStyles={styles.flag} />
        <View style={styles.nameBox}>
          <FitText style={styles.name} numberOfLines={2}>
            {name}
          </FitText>
        </View>
        {isOwn && <SwitchTeamButton modalType={ModalTypes.NationalTeamProfile} onMeasured={onSwitchMeasured} />}
      </View>
      <View style={styles.info}>
        <ImageIcon type="LEVEL" height={vspt(7)} />
        <Text style={styles.level}>{teamLevel}</Text>
        <Flag type={flag} propStyles={{ height: vspt(10) }} />
      </View>
    </TeamProfileHeaderContainer>
  );
}

interface ModalNationalTeamProfileProps {
  teamId: number;
  /** Shows a newly selected player how to switch back to his club. */
  withSwitchTooltip?: boolean;
}

/** The profile of a national team. */
export function ModalNationalTeamProfile({ teamId, withSwitchTooltip = false }: ModalNationalTeamProfileProps) {
  const styles = useStyles();
  const close = useCloseModal();
  const load = useLoad(teamId, { request: () => getSquad(teamId) });
  const [switchLayout, setSwitchLayout] = useState<Layout>();
  const [hasTooltip, setHasTooltip] = useState(withSwitchTooltip);
  useOnlineTeam('nationalTeamProfile', teamId);
  const explained = hasTooltip ? switchLayout : undefined;
  return (
    <>
      <CommonModalContainer propStyles={styles.frame}>
        <Coverable isCovered={explained !== undefined} style={styles.whole}>
          <PagesBar title="Team" onClose={close} />
          <LoadedView load={load}>
            {({ team, squadPlayers }) => (
              <>
                <TeamProfileHeader team={team} onSwitchMeasured={setSwitchLayout} />
                <CommonLargeContentContainer>
                  <SquadListHeaderLayout />
                  <FlatList
                    data={squadPlayers}
                    keyExtractor={({ user }) => String(user.id)}
                    renderItem={({ item, index }) => (
                      <SquadPlayerRow player={item} position={index + 1} teamId={teamId} />
                    )}
                    directionalLockEnabled
                    showsVerticalScrollIndicator={false}
                  />
                </CommonLargeContentContainer>
              </>
            )}
          </LoadedView>
        </Coverable>
      </CommonModalContainer>
      {explained && (
        <Coverable isCovered={false} takesFocus style={StyleSheet.absoluteFill}>
          <SwitchTeamButtonTooltip layout={explained} onClose={() => setHasTooltip(false)} />
        </Coverable>
      )}
    </>
  );
}

const useStyles = createStyles(({ vspt, hspt, text, aspectRatioScale, MODAL_STANDARD_HEIGHT }) => ({
  frame: { height: MODAL_STANDARD_HEIGHT },
  whole: { width: '100%', height: '100%' },
  top: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  flag: { height: vspt(38) * aspectRatioScale },
  nameBox: { flex: 1, marginHorizontal: hspt(8) },
  name: { ...text.h6small, ...hardTextShadow },
  info: { flexDirection: 'row', alignItems: 'center', height: vspt(14), marginBottom: vspt(1) },
  level: { ...text.p7, ...softTextShadow, marginLeft: hspt(4), marginRight: hspt(10) },
}));
