const { resolve } = require('node:path');

const rootDir = resolve(__dirname, '../../..');

/** The phone's own code, with nothing faked but what is native. */
const onPhone = (platform) => {
  const { watchPlugins, ...preset } = require(`jest-expo/${platform}/jest-preset`);
  // As the packager does it.
  const caller = { name: 'metro', bundler: 'metro', platform, supportsReactCompiler: true };
  const plugins = [require.resolve('./loadLater.js')];
  return {
    ...preset,
    displayName: platform,
    rootDir,
    roots: ['<rootDir>/e2e'],
    transform: { ...preset.transform, '\\.[jt]sx?$': ['babel-jest', { caller, plugins }] },
    // A phone's packages are written as modules, which Node does not read as they are.
    transformIgnorePatterns: [
      '/node_modules/(jest-|@testing-library/|lodash/|socket.io|engine.io|ws|@babel|@react-native/babel-preset)/',
    ],
    resolver: '<rootDir>/scripts/jest/librariesResolver.js',
    setupFiles: [...preset.setupFiles, '<rootDir>/scripts/jest/phone/nativeModules.js'],
  };
};

/** @type {import('jest').Config} */
module.exports = {
  rootDir,
  testTimeout: 300_000,
  projects: [onPhone('android'), onPhone('ios')],
};
