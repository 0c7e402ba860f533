/**
 * Keeps the parts of the app apart by lint rules: imports run from upper folders to lower ones,
 * features are used through their index, and the service, journeys and scripts stay outside. One
 * ordered list of folders yields the import bans, and the entries after the general one adjust
 * rules for certain files. Their order counts, because a later entry wins where two set the same
 * rule for a file.
 */
const { defineConfig } = require('eslint/config');
const expo = require('eslint-config-expo/flat');

const ownMoves = require('./scripts/lint/ownMoves');

/** Folders from the top down: a folder may import from those below it only. */
const layers = ['app', 'navigation', 'features', 'components', 'core', 'platform'];
/**
 * Bans for each folder but the top one all those above it. As slice(1) shifts the index by one,
 * features has index 1, and slice(0, 2) gives app and navigation.
 */
const zones = layers.slice(1).map((target, index) => ({
  target: `./${target}`,
  from: layers.slice(0, index + 1).map((folder) => `./${folder}`),
  message: 'Imports run downwards only: app, navigation, features, components, core, platform.',
}));

// The patterns for feature imports differ by place: app and navigation may import
// @/features/shop/screens/Cart but not @/features/shop/cart, while files within features may
// import neither by such a path.
module.exports = defineConfig([
  {
    ignores: [
      '**/*.json',
      'dist/**',
      '.expo/**',
      '.cache/**',
      'android/**',
      'test-results/**',
      'node_modules/**',
    ],
  },
  expo,
  {
    files: ['**/*.ts', '**/*.tsx'],
    rules: {
      'import/no-restricted-paths': [
        'error',
        {
          basePath: __dirname,
          zones: [
            ...zones,
            {
              target: layers.map((folder) => `./${folder}`),
              from: ['./service', './e2e', './scripts'],
              message: 'The local service, the journeys and the scripts are no part of the app.',
            },
          ],
        },
      ],
      'import/no-cycle': ['error', { ignoreExternal: true }],
      'no-console': 'error',
      '@typescript-eslint/no-unused-vars': ['error', { argsIgnorePattern: '^_' }],
      'react-hooks/exhaustive-deps': 'error',
    },
  },
  {
    // A feature is used through its public face.
    files: ['navigation/**/*.{ts,tsx}', 'app/**/*.{ts,tsx}'],
    rules: {
      'no-restricted-imports': [
        'error',
        {
          patterns: [
            {
              regex: '^@/features/[^/]+/(?!screens/).+',
              message: "Use the feature's index, or a relative path within the feature.",
            },
          ],
        },
      ],
    },
  },
  {
    files: ['features/**/*.{ts,tsx}'],
    plugins: { own: { rules: { moves: ownMoves } } },
    rules: {
      'own/moves': 'error',
      'no-restricted-imports': [
        'error',
        {
          patterns: [
            {
              regex: '^@/features/[^/]+/.+',
              message: "Use the feature's index, or a relative path within the feature.",
            },
          ],
        },
      ],
    },
  },
  {
    files: ['features/*/index.ts'],
    rules: {
      'no-restricted-syntax': [
        'error',
        {
          selector: 'ExportAllDeclaration[exportKind!="type"]',
          message: 'Name what you export: only then does a module wait for its first use.',
        },
      ],
    },
  },
  { files: ['*.js'], languageOptions: { globals: { __dirname: 'readonly' } } },
  { files: ['service/**', 'e2e/**', 'scripts/**'], rules: { 'no-console': 'off' } },
]);
