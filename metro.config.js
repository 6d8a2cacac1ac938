const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// A module runs when it is first used, not when the game starts: Home needs a third of them.
const transform = { experimentalImportSupport: true, inlineRequires: true };
config.transformer.getTransformOptions = async () => ({ transform });

module.exports = config;
