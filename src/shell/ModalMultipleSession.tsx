import { View } from 'react-native';
import {
  createStyles,
  dispatch,
  MODAL_PICTURE_RATIO,
  type MultipleSession,
  type PictureName,
  requestAccount,
  setMultipleSession,
  setSocketOpened,
  useAppSelector,
  userChannel,
} from '../core';
import { CommonModalContainer, CommonModalHeader, DialogButton, LogOutButton } from '../frame';
import { AndroidBackPressEventCatcher, Picture, PictureBackground, Translation } from '../ui';
import { DialogLayer, QueuedError } from './gates/DialogLayer';

const KINDS: Record<MultipleSession, { title: string; text: string; picture: PictureName }> = {
  activeSession: {
    title: 'ACTIVE SESSION FOUND',
    text: 'Hoopvale is already running on another device. Continue playing from this device instead?',
    picture: 'bg_active_session',
  },
  connectionLost: {
    title: 'CONNECTION LOST',
    text: 'You have started a new session on another device. You will now be logged off.',
    picture: 'bg_connection_lost',
  },
};

function Actions({ kind }: { kind: MultipleSession }) {
  const styles = useStyles();
  const userId = useAppSelector(({ userProfile }) => userProfile.userId);
  const isLeaving = useAppSelector(({ navigation }) => navigation.forceLogout);

  const onPressTakeOver = () => {
    dispatch(setMultipleSession(null));
    dispatch(setSocketOpened(true));
    // The account has changed on the other device.
    requestAccount();
    userChannel(userId).whisper('old-session');
  };

  if (kind === 'connectionLost') return <LogOutButton propStyles={styles.button}>OK</LogOutButton>;
  return (
    <>
      <DialogButton isDisabled={isLeaving} propStyles={styles.button} onPress={onPressTakeOver}>
        OK
      </DialogButton>
      <LogOutButton color="grey" propStyles={styles.button}>
        CANCEL
      </LogOutButton>
    </>
  );
}

/** Asks on which device to go on, since only one may play at a time. */
export function ModalMultipleSession() {
  const styles = useStyles();
  const kind = useAppSelector(({ common }) => common.multipleSession);
  if (!kind) return null;
  const { title, text, picture } = KINDS[kind];
  return (
    <PictureBackground name="bg_main" style={styles.screen}>
      {/* The back button does nothing: the player has to choose. */}
      <AndroidBackPressEventCatcher onAndroidBackPress={() => undefined} />
      <DialogLayer>
        <CommonModalContainer floor="modal_floor">
          <CommonModalHeader title={title} />
          <Picture name={picture} style={styles.picture} />
          <Translation textStyles={styles.text}>{text}</Translation>
          <View style={styles.actions}>
            <Actions kind={kind} />
          </View>
        </CommonModalContainer>
      </DialogLayer>
      <QueuedError />
    </PictureBackground>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  screen: { flex: 1 },
  picture: { width: '100%', aspectRatio: MODAL_PICTURE_RATIO },
  text: { ...text.p7, marginTop: vspt(10), paddingHorizontal: hspt(24) },
  actions: { flexDirection: 'row', marginVertical: vspt(12) },
  button: { marginHorizontal: hspt(5) },
}));
