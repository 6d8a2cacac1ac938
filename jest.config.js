const preset = require('jest-expo/jest-preset');

// The React Compiler works here as it does in the game.
const transform = Object.fromEntries(
  Object.entries(preset.transform).map(([files, transformer]) => {
    const [name, options] = [transformer].flat();
    const caller = options?.caller && { ...options.caller, supportsReactCompiler: true };
    return [files, caller ? [name, { ...options, caller }] : transformer];
  }),
);

/** @type {import('jest').Config} */
module.exports = {
  // A screen's first drawing loads half of the game, and a busy machine is ten times slower.
  testTimeout: 90_000,
  projects: [
    {
      displayName: 'game',
      ...preset,
      transform,
      resolver: '<rootDir>/scripts/jest/resolver.js',
      setupFiles: [...preset.setupFiles, '<rootDir>/scripts/jest/browser.js', '<rootDir>/scripts/jest/libraries.js'],
      // Libraries give their builds for Node, which reach a real server.
      testEnvironment: 'node',
      roots: ['<rootDir>/src'],
    },
    {
      displayName: 'server and pictures',
      testEnvironment: 'node',
      transform: { '\\.(ts|mjs)$': preset.transform['\\.[jt]sx?$'] },
      roots: ['<rootDir>/sandbox', '<rootDir>/art', '<rootDir>/scripts'],
    },
  ],
};
