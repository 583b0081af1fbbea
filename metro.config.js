const { getDefaultConfig } = require('expo/metro-config');

// An import of a default export waits for its first use too, where exports are plain values and not getters. That relies on
// modules that neither import each other while they run, which lint forbids us, nor change what they have exported. Two
// libraries do, so look there when you update them:
// - expo-updates: only its "useUpdates" reads such an export, and we have no use for it.
// - nitro-core, beneath HealthKit, sets its "NitroModules" late. react-native-nitro-modules passes on none of it: it exports
//   what "getNitroModules()" returns.
process.env.EXPO_UNSTABLE_LIVE_BINDINGS ??= 'false';

const config = getDefaultConfig(__dirname);

// A module runs when it is first used, so start-up pays only for the first screen.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

module.exports = config;
