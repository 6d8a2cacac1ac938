const { existsSync } = require('node:fs');
const reactNative = require('@react-native/jest-preset/jest/resolver');
const worklets = require('react-native-worklets/jest/resolver');

const resolve = (path, options) => {
  const { defaultResolver } = options;
  return reactNative(path, {
    ...options,
    defaultResolver: (name, chosen) => worklets(name, { ...chosen, defaultResolver }),
  });
};

/** A test has no phone: the platform's modules give way to their stand-ins for the browser. */
module.exports = (path, options) => {
  const found = resolve(path, options);
  const standIn = found.replace(/(\/src\/platform\/\w+)\.ts$/, '$1.web.ts');
  return existsSync(standIn) ? standIn : found;
};
