import { useEffect } from 'react';
import { View } from 'react-native';
import { createStyles, requestAccount } from '../../core';
import { ModalSystem } from '../../frame';
import { AppStateHandler, Layer, PictureBackground, Translation } from '../../ui';
import { TimeUpdate } from '../services/countdowns/TimeUpdate';
import { AndroidBackButtonBehaviour } from '../services/phone/AndroidBackButtonBehaviour';
import { DeviceTokenUpdate } from '../services/phone/DeviceTokenUpdate';
import { JoinTeamScreenUserChannel } from './JoinTeamScreenUserChannel';
import { TeamChoice } from './TeamChoice';
import { watchAccount } from './watchAccount';

export function JoinTeamScreen() {
  const styles = useStyles();
  useEffect(watchAccount, []);
  return (
    <PictureBackground name="bg_join_team" style={styles.screen}>
      {/* First, so that whatever else is open has the back key before it. */}
      <AndroidBackButtonBehaviour />
      <Layer part="screen" style={styles.content}>
        <View style={styles.title}>
          <Translation textStyles={styles.titleText}>WHAT TEAM DO YOU SUPPORT?</Translation>
        </View>
        <TeamChoice />
      </Layer>
      <ModalSystem />
      <AppStateHandler onAppResume={requestAccount} />
      <TimeUpdate />
      <DeviceTokenUpdate />
      <JoinTeamScreenUserChannel />
    </PictureBackground>
  );
}

const useStyles = createStyles(({ vspt, text, notchTop }) => ({
  screen: { flex: 1, alignItems: 'center', paddingTop: notchTop },
  content: { flex: 1, width: '100%', alignItems: 'center' },
  title: { width: '90%', height: vspt(55), alignItems: 'center', justifyContent: 'center' },
  titleText: {
    ...text.h6small,
    textShadowColor: 'rgb(10, 10, 14)',
    textShadowOffset: { width: -1, height: 1 },
    textShadowRadius: 5,
  },
}));
