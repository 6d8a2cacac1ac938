import { ScrollView, Text, View } from 'react-native';
import { createStyles, useAppSelector, useScale } from '../../core';
import {
  CommonLargeContentContainer,
  CommonModalContainer,
  CompetitionHeaderContainer,
  CountryFlag,
  ModalHeaderBar,
  PLAYER_AVATAR_HEIGHT,
  Place,
  PlayerInfo,
  PlayerRowContainer,
  useCloseModal,
  useCloseWithout,
} from '../../frame';
import { AcademyIcon, ListHeaderBackground, paleText, PossessionIcon, Translation } from '../../ui';
import type { AcademyPlayer } from '../academyScreen.slice';

const TITLES = ['Academy I', 'Academy II', 'Academy III'];

function AcademyRankingHeader() {
  const styles = useStyles();
  const level = useAppSelector(({ userAccount }) => userAccount.academyLevel);
  const close = useCloseModal();
  return (
    <CompetitionHeaderContainer
      bgUri="bg_team_profile_header"
      bar={<ModalHeaderBar title={TITLES[level - 1]} onClose={close} />}
    >
      <AcademyIcon academyLevel={level} propStyles={styles.icon} />
    </CompetitionHeaderContainer>
  );
}

function PlayerPossession({ possession = 0 }: { possession?: number }) {
  const styles = useStyles();
  return (
    <View style={styles.possession}>
      {possession > 0 && (
        <>
          <PossessionIcon propStyles={styles.possessionIcon} />
          <Text style={styles.possessionText}>{possession}</Text>
        </>
      )}
    </View>
  );
}

function PlayerRow({ player, userId }: { player: AcademyPlayer; userId: number }) {
  const { vspt } = useScale();
  const { user, possession, position } = player;
  const isCurrentPlayer = user.id === userId;
  return (
    <PlayerRowContainer isCurrentPlayer={isCurrentPlayer}>
      <Place position={position} />
      <CountryFlag flag={user.flag} />
      <PlayerInfo user={user} isCurrentPlayer={isCurrentPlayer} height={vspt(PLAYER_AVATAR_HEIGHT)} />
      <PlayerPossession possession={possession} />
    </PlayerRowContainer>
  );
}

/** The race in the order of its places. */
export function ModalAcademyRanking() {
  const styles = useStyles();
  const players = useAppSelector(({ academyScreen }) => academyScreen.academyPlayers);
  const userId = useAppSelector(({ userProfile }) => userProfile.userId);
  useCloseWithout(players.length > 0);
  return (
    <CommonModalContainer propStyles={styles.modal}>
      <AcademyRankingHeader />
      <CommonLargeContentContainer>
        <ListHeaderBackground propStyles={styles.titles}>
          <Translation textStyles={styles.title}>Pos</Translation>
        </ListHeaderBackground>
        <ScrollView directionalLockEnabled style={styles.list}>
          {players.map((player) => (
            <PlayerRow key={player.user.id} player={player} userId={userId} />
          ))}
        </ScrollView>
      </CommonLargeContentContainer>
    </CommonModalContainer>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  // Above the middle, but never over the header.
  modal: { flexShrink: 1, marginBottom: vspt(15) },
  icon: { alignSelf: 'center', height: vspt(34), marginTop: vspt(13) },
  titles: { alignItems: 'center', paddingLeft: hspt(10) },
  title: { ...text.p8, ...paleText },
  list: { flex: 1, backgroundColor: 'black' },
  possession: { flexDirection: 'row', alignItems: 'center', width: hspt(140) },
  possessionIcon: { height: vspt(7), marginLeft: vspt(4), marginRight: hspt(2), marginTop: vspt(1) },
  possessionText: text.h7small,
}));
