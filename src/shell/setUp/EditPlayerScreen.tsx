import { useState } from 'react';
import { createStyles, IMAGES, useAppSelector } from '../../core';
import { PictureBackground, Translation } from '../../ui';
import { EditUserAvatar } from '../../profile';
import { ModalHost } from '../GameTables';
import { EditShirtModal } from './EditShirtModal';
import { EditUsernameInput } from './EditUsernameInput';

/** Where a new player gets his name and his shirt. */
export function EditPlayerScreen() {
  const styles = useStyles();
  const firstName = useAppSelector(({ userProfile }) => userProfile.firstName);
  const [playerUsername, setPlayerUsername] = useState(firstName.trimStart());
  const [isEditorVisible, setIsEditorVisible] = useState(false);
  return (
    <PictureBackground name={IMAGES.JOIN_TEAM_SCREEN_BG} style={styles.screen}>
      <Translation textStyles={styles.title}>START YOUR BASKETBALL CAREER</Translation>
      <EditUserAvatar onPress={() => setIsEditorVisible(true)} />
      <EditUsernameInput playerUsername={playerUsername} setPlayerUsername={setPlayerUsername} />
      <EditShirtModal isVisible={isEditorVisible} setIsVisible={setIsEditorVisible} />
      <ModalHost />
    </PictureBackground>
  );
}

const useStyles = createStyles(({ vspt, text, notchTop }) => ({
  screen: { flex: 1, alignItems: 'center', paddingTop: notchTop + vspt(14) },
  title: {
    ...text.h4small,
    width: '70%',
    marginBottom: vspt(73),
    letterSpacing: -0.7,
    textShadowColor: 'rgb(10, 10, 14)',
    textShadowOffset: { width: -1, height: 1 },
    textShadowRadius: 5,
  },
}));
