const { getDefaultConfig } = require('expo/metro-config');
const app = require('../../metro.config');

const config = getDefaultConfig(__dirname);

// Bundled by the app's rules, from the app's packages.
config.transformer.getTransformOptions = app.transformer.getTransformOptions;
config.watchFolders = [app.projectRoot];

module.exports = config;
