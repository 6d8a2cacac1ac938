import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { createStyles } from '../../core';
import { AppInfo, Layer, LinearGradient, Picture } from '../../ui';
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
          <LinearGradient colors={['rgb(34, 44, 104)', 'rgb(12, 16, 44)']} style={styles.ground}>
            <Picture name="modal_floor" resizeMode="stretch" style={StyleSheet.absoluteFill} />
          </LinearGradient>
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
  ground: {
    position: 'absolute',
    top: -vspt(8),
    right: 0,
    bottom: -viewportHeight * 0.15,
    left: 0,
    borderTopLeftRadius: vspt(8),
    borderTopRightRadius: vspt(8),
    boxShadow: '0 -6px 24px rgba(6, 8, 26, 0.6)',
  },
  // Reserves the space: the guest button may appear late and must not move the buttons above just before a press.
  guest: { minHeight: vspt(29) },
}));
