const { resolve } = require('node:path');

const rootDir = resolve(__dirname, '../../..');

/** Tests run the code of the phone app. Only native modules are replaced. */
const onPhone = (platform) => {
  const { watchPlugins, ...preset } = require(`jest-expo/${platform}/jest-preset`);
  // Tells Babel to compile as for the app.
  const caller = { name: 'metro', bundler: 'metro', platform, supportsReactCompiler: true };
  const plugins = [require.resolve('./loadLater.js')];
  return {
    ...preset,
    displayName: platform,
    rootDir,
    roots: ['<rootDir>/e2e'],
    transform: { ...preset.transform, '\\.[jt]sx?$': ['babel-jest', { caller, plugins }] },
    // Node can run these packages as they are. All others have to be compiled.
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
