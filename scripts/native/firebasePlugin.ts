import withFirebaseApp from '@react-native-firebase/app/app.plugin';
import withFirebaseMessaging from '@react-native-firebase/messaging/app.plugin';
import type { ExportedConfig } from 'expo/config-plugins';

/** Firebase's plugins need a settings file for both phones. Where one is missing, this undoes their changes. */
export default function withFirebase(config: ExportedConfig): ExportedConfig {
  const before = { android: { ...config.mods?.android }, ios: { ...config.mods?.ios } };
  const { mods, ...rest }: ExportedConfig = withFirebaseMessaging(
    withFirebaseApp(config, { ios: { disableSPM: true } }),
    undefined,
  );
  return {
    ...rest,
    mods: {
      android: config.android?.googleServicesFile ? mods?.android : before.android,
      ios: config.ios?.googleServicesFile ? mods?.ios : before.ios,
    },
  };
}
