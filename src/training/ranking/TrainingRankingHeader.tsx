import { Text, View } from 'react-native';
import { createStyles, useAppSelector, useTranslation } from '../../core';
import { CompetitionHeaderContainer, ModalHeaderBar, useCloseModal } from '../../frame';
import { LiveBullet, Picture } from '../../ui';

function OnlineCount() {
  const styles = useStyles();
  const count = useAppSelector(({ onlineUsers }) => onlineUsers.trainingOnlineUsers.length);
  const label = useTranslation('Online:');
  return (
    <View style={styles.online}>
      <LiveBullet propStyles={styles.live} />
      <Text style={styles.count}>{`${label} ${count}`}</Text>
    </View>
  );
}

export function TrainingRankingHeader() {
  const styles = useStyles();
  return (
    <CompetitionHeaderContainer
      bgUri="bg_team_profile_header"
      bar={
        <>
          <ModalHeaderBar title="Training" onClose={useCloseModal()} />
          <OnlineCount />
        </>
      }
    >
      <Picture name="bg_training_rankings" resizeMode="contain" style={styles.picture} />
    </CompetitionHeaderContainer>
  );
}

const useStyles = createStyles(({ vspt, hspt, text, MODAL_HEADER_BAR_HEIGHT }) => ({
  online: {
    position: 'absolute',
    zIndex: 3,
    left: hspt(10),
    flexDirection: 'row',
    alignItems: 'center',
    height: MODAL_HEADER_BAR_HEIGHT,
  },
  live: { marginRight: hspt(5) },
  count: text.p8,
  picture: { position: 'absolute', bottom: 0, width: '100%', height: vspt(54) },
}));
