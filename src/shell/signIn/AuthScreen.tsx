import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { createStyles } from '../../core';
import { AppInfo, Layer, LinearGradient } from '../../ui';
import { GateBackground } from '../gates/GateBackground';
import { detectLanguage } from './detectLanguage';
import { Disclaimer } from './Disclaimer';
import { reportInstallation, restoreSocialCohort } from './firstLaunch';
import { getUserLoginToken } from './login';
import { LoginAsGuest, LoginWithApple, LoginWithFacebook, LoginWithGoogle } from './LoginButtons';
import { AbuseAlertModal, AuthScreenErrorModal } from './SignInDialogs';
import { retryUntilDone } from './retryUntilDone';

const ignore = () => undefined;

/** Evening falls on the players from the waist down, so that the buttons stand out. */
const DUSK = ['rgba(12, 20, 70, 0)', 'rgba(12, 20, 70, 0.36)', 'rgba(8, 12, 40, 0.66)'] as const;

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
          <LinearGradient colors={DUSK} locations={[0, 0.35, 1]} style={styles.dusk} />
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
  buttons: { position: 'absolute', bottom: viewportHeight * 0.15, width: '100%', alignItems: 'center' },
  dusk: { position: 'absolute', top: -vspt(30), right: 0, bottom: -viewportHeight * 0.15, left: 0 },
  // Reserves the space: the guest button may appear late and must not move the buttons above just before a press.
  guest: { minHeight: vspt(29) },
}));
