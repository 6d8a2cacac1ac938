import {
  AndroidConfig,
  CodeGenerator,
  withAndroidStyles,
  withMainApplication,
  withProjectBuildGradle,
  type ConfigPlugin,
} from 'expo/config-plugins';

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

/** Android 8 and 9 always lay such a strip, in the colour of the mode in which the game starts. */
const withNightMode: ConfigPlugin = (config) =>
  withMainApplication(config, (mod) => {
    const delegate = 'androidx.appcompat.app.AppCompatDelegate';
    mod.modResults.contents = CodeGenerator.mergeContents({
      src: mod.modResults.contents,
      newSrc: `    ${delegate}.setDefaultNightMode(${delegate}.MODE_NIGHT_YES)`,
      tag: 'night mode',
      anchor: /super\.onCreate\(\)/,
      offset: 1,
      comment: '//',
    }).contents;
    return mod;
  });

const withAndroid: ConfigPlugin = (config) => withReadableLibraries(withNightMode(withoutNavigationStrip(config)));

export default withAndroid;
