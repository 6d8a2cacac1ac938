const reactNative = require('@react-native/jest-preset/jest/resolver');
const worklets = require('react-native-worklets/jest/resolver');

/** Combines the resolvers that React Native and Worklets bring for Jest. */
module.exports = (path, options) => {
  const { defaultResolver } = options;
  return reactNative(path, {
    ...options,
    defaultResolver: (name, chosen) => worklets(name, { ...chosen, defaultResolver }),
  });
};
