import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { createStyles } from '../../core';
import { AppInfo, Layer } from '../../ui';
import { GateBackground } from '../gates/GateBackground';
import { detectLanguage } from './detectLanguage';
import { Disclaimer } from './Disclaimer';
import { reportInstallation, restoreSocialCohort } from './firstLaunch';
import { getUserLoginToken } from './login';
import { LoginAsGuest, LoginWithApple, LoginWithFacebook, LoginWithGoogle } from './LoginButtons';
import { AbuseAlertModal, AuthScreenErrorModal } from './SignInDialogs';
import { retryUntilDone } from './retryUntilDone';

const ignore = () => undefined;

export function AuthScreen() {
  const styles = useStyles();
  useEffect(() => {
    restoreSocialCohort().catch(ignore);
    const waiting = [retryUntilDone(detectLanguage), retryUntilDone(reportInstallation)];
    return () => waiting.forEach((stop) => stop());
  }, []);
  return (
    <GateBackground>
      <Layer part="screen" style={styles.content}>
        <View style={styles.buttons}>
          <LoginWithFacebook onTokenRetreived={getUserLoginToken} />
          <LoginWithGoogle onTokenRetreived={getUserLoginToken} />
          <LoginWithApple onTokenRetreived={getUserLoginToken} />
          <View style={styles.guest}>
            <LoginAsGuest onTokenRetreived={getUserLoginToken} />
          </View>
        </View>
        <AppInfo />
        <Disclaimer />
      </Layer>
      <AuthScreenErrorModal />
      <AbuseAlertModal />
    </GateBackground>
  );
}

const useStyles = createStyles(({ vspt, viewportHeight }) => ({
  content: { ...StyleSheet.absoluteFill, alignItems: 'center' },
  buttons: { position: 'absolute', bottom: viewportHeight * 0.15, alignItems: 'center' },
  // Reserves the space: the guest button may appear late and must not move the buttons above just before a press.
  guest: { minHeight: vspt(29) },
}));
