const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// A module runs when it is first used, not when the game starts: Home needs a third of them.
const transform = { experimentalImportSupport: true, inlineRequires: true };
config.transformer.getTransformOptions = async () => ({ transform });

// Settings are written into the modules, and all checkouts on a machine share one cache.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify([settings.sort(), getConfig(__dirname, { isPublicConfig: true }).exp]);

module.exports = config;
