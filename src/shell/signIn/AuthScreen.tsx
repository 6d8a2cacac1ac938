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
import { untilHeard } from './untilHeard';

const ignore = () => undefined;

export function AuthScreen() {
  const styles = useStyles();
  useEffect(() => {
    restoreSocialCohort().catch(ignore);
    const waiting = [untilHeard(detectLanguage), untilHeard(reportInstallation)];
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
  // The server may offer it late, when a finger is already on its way to a button above.
  guest: { minHeight: vspt(29) },
}));
