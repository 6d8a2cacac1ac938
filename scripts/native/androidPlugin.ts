import { AndroidConfig, withAndroidStyles, withProjectBuildGradle, type ConfigPlugin } from 'expo/config-plugins';

/**
 * Google and Facebook build their newer libraries with Kotlin 2.3, which React Native's 2.1 cannot read. These are from
 * before it, and the game's packages ask them for nothing that came later.
 */
const FACEBOOK = `facebookSdkVersion = '18.1.3'`;
const FIREBASE = `set('react-native', [versions: [firebase: [bom: '34.6.0'], play: ['play-services-auth': '21.4.0']]])`;

const withReadableLibraries: ConfigPlugin = (config) =>
  withProjectBuildGradle(config, (mod) => {
    // Google's advertisements read the same record: without Firebase they find none, and keep to their own.
    const libraries = config.android?.googleServicesFile ? [FACEBOOK, FIREBASE] : [FACEBOOK];
    mod.modResults.contents = `ext {\n  ${libraries.join('\n  ')}\n}\n\n${mod.modResults.contents}`;
    return mod;
  });

/** In light mode Android would lay a white strip under its three buttons, and so under the dark game. */
const withoutNavigationStrip: ConfigPlugin = (config) =>
  withAndroidStyles(config, (mod) => {
    const { assignStylesValue, getAppThemeGroup } = AndroidConfig.Styles;
    const strip = { name: 'android:enforceNavigationBarContrast', value: 'false', targetApi: '29' };
    mod.modResults = assignStylesValue(mod.modResults, { add: true, parent: getAppThemeGroup(), ...strip });
    return mod;
  });

const withAndroid: ConfigPlugin = (config) => withReadableLibraries(withoutNavigationStrip(config));

export default withAndroid;
