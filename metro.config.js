const path = require('node:path');

const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Modules run when they are first used, not when the bundle loads: start-up pays only for what
// the first screen needs.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// The settings of a build are written into its code. Another build with other settings must not take
// that code from the cache.
config.cacheVersion = JSON.stringify(
  Object.entries(process.env)
    .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
    .sort(),
);

const { resolveRequest } = config.resolver;

/** Entries to other apps, which `npm run bench` builds with these same settings and measures. */
const benchApp = process.env.BENCH_APP;
const entries = benchApp ? { './index.ts': `./scripts/bench/${benchApp}/index.tsx` } : {};

/** Packages that come in two forms. Some of their users ask for one and some for the other. */
const inTwoForms = /^(@reduxjs\/toolkit|immer|react-redux|redux|redux-thunk|reselect)(\/|$)/;

/** What the HTML renderer asks for and hardly uses: all of `ramda`, and a writer of HTML. */
const trimmed = {
  ramda: { type: 'sourceFile', filePath: path.join(__dirname, 'plugins/ramda.js') },
  'dom-serializer': { type: 'empty' },
};

config.resolver.resolveRequest = (context, name, platform) => {
  if (trimmed[name]) return trimmed[name];
  const resolve = resolveRequest ?? context.resolveRequest;
  const isESMImport = context.isESMImport || inTwoForms.test(name);
  return resolve({ ...context, isESMImport }, entries[name] ?? name, platform);
};

// What is built, and what is no part of the app.
const outside = ['dist', '.cache', 'test-results', 'android', 'service', 'e2e'];
if (!benchApp) outside.push('scripts');
config.resolver.blockList = [
  ...[config.resolver.blockList].flat().filter(Boolean),
  ...outside.map((folder) => new RegExp(`^${path.join(__dirname, folder)}/.*`)),
];

module.exports = config;
