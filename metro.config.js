const { getDefaultConfig } = require('expo/metro-config');

// An import of a default export waits for its first use too, where exports are plain values and not getters. That relies on
// modules that neither import each other while they run, which lint forbids us, nor change what they have exported. Of the
// libraries, only "useUpdates" of expo-updates does, and we have no use for it.
process.env.EXPO_UNSTABLE_LIVE_BINDINGS ??= 'false';

const config = getDefaultConfig(__dirname);

// A module runs when it is first used, so start-up pays only for the first screen.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

module.exports = config;
