const reactNative = require('@react-native/jest-preset/jest/resolver');
const worklets = require('react-native-worklets/jest/resolver');

/** The libraries' own resolvers, one after the other. */
module.exports = (path, options) => {
  const { defaultResolver } = options;
  return reactNative(path, {
    ...options,
    defaultResolver: (name, chosen) => worklets(name, { ...chosen, defaultResolver }),
  });
};
