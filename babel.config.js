/** A browser does without the code that only the threads of a phone read. */
const forBrowser = { omitNativeOnlyData: true, substituteWebPlatformChecks: true };

module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  return {
    presets: [['babel-preset-expo', { web: { worklets: false } }]],
    plugins: isWeb ? [['react-native-worklets/plugin', forBrowser]] : [],
  };
};
