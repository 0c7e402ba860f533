const path = require('node:path');

const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Modules run when they are first used, not when the bundle loads: start-up pays only for what
// the first screen needs.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// What is built, and what is no part of the app.
const outside = ['dist', '.cache', 'test-results', 'android', 'service', 'e2e', 'scripts'];
config.resolver.blockList = [
  ...[config.resolver.blockList].flat().filter(Boolean),
  ...outside.map((folder) => new RegExp(`^${path.join(__dirname, folder)}/.*`)),
];

module.exports = config;
