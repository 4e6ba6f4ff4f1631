/**
 * Decides what ESLint checks in the whole repository, from general rules down to exceptions for
 * single folders. The two tables name folders below src, and the last entry for src turns each row
 * into a zone that forbids imports. A foundation may import itself and the rooms in its row:
 * design may use device but not cheer, and device nothing else in src. A one-way row forbids a
 * single direction: cheer can't import soldiers, while soldiers may import cheer. New rooms and
 * pairs therefore belong in the tables, and the zones follow.
 */
const { join } = require('node:path');

const { defineConfig } = require('eslint/config');
/**
 * Is a list of entries itself, which defineConfig flattens. It stands before the project's own
 * rules so that these win where both set the same one.
 */
const expo = require('eslint-config-expo/flat');

/** The rooms that every feature stands on, each with those that it may use itself. */
const foundations = {
  'service-calendar': ['translations'],
  device: [],
  design: ['device', 'service-calendar', 'translations'],
  frame: ['design', 'device', 'service-calendar', 'translations'],
};

/** Between features, where an import the other way would close a circle. */
const oneWay = [
  { target: 'cheer', from: 'soldiers' },
  { target: 'letters/lists', from: 'letters/visited' },
  { target: 'letters/mailbox', from: 'letters/visited' },
  { target: 'letters/visited-list', from: 'letters/mailbox' },
];

// Where several entries match a file, the last one to set a rule replaces its options whole. The
// design's wrapper files thus escape no-restricted-imports only because their entry follows the
// general one, and a second no-restricted-syntax for src would drop the three selectors instead of
// adding to them. An entry with nothing but ignores, like the first, takes its files out of
// linting altogether; beside files or rules, ignores narrows that entry alone. So src/device may
// use import() but still obeys the import zones.
module.exports = defineConfig([
  {
    ignores: [
      'dist/*',
      'android/*',
      '.expo/*',
      '.bench/*',
      'public/fonts/*',
      'test-results/*',
      'src/frame/data/graphql-env.d.ts',
    ],
  },
  expo,
  {
    rules: {
      'no-console': ['error', { allow: ['debug', 'warn', 'error'] }],
      'react-hooks/exhaustive-deps': 'error',
      'react-hooks/incompatible-library': 'error',
      'react-hooks/unsupported-syntax': 'error',
      'import/no-named-as-default-member': 'off',
      eqeqeq: ['error', 'always', { null: 'ignore' }],
      // These take class names only once they are registered, which the design's files do.
      'no-restricted-imports': [
        'error',
        { name: 'expo-linear-gradient', message: "Take that of '@/design/linear-gradient'." },
        {
          name: 'react-native-reanimated',
          importNames: ['default'],
          message: "Take Animated of '@/design/animated'.",
        },
        { name: 'expo-image', importNames: ['Image'], message: "Take that of '@/design/image'." },
        {
          name: '@shopify/flash-list',
          importNames: ['FlashList'],
          message: "Take CustomRecyclerList of '@/design/scroll/custom-recycler-list'.",
        },
        {
          name: 'react-native-gesture-handler',
          importNames: ['Pressable', 'TextInput'],
          message: "Take GesturePressable or GestureTextInput of '@/design'.",
        },
      ],
    },
  },
  {
    files: ['**/*.ts', '**/*.tsx'],
    rules: {
      '@typescript-eslint/no-explicit-any': 'error',
      // The compiler finds real ones; this one minds a constant and its type sharing a name.
      '@typescript-eslint/no-redeclare': 'off',
      '@typescript-eslint/no-unused-vars': [
        'error',
        { argsIgnorePattern: '^_', varsIgnorePattern: '^_', ignoreRestSiblings: true },
      ],
    },
  },
  {
    files: ['*.js'],
    languageOptions: { globals: { __dirname: 'readonly', expect: 'readonly', jest: 'readonly' } },
  },
  {
    files: [
      'linear-gradient',
      'animated',
      'image',
      'gesture-pressable',
      '**/gesture-text-input',
      '**/custom-recycler-list',
    ].map((name) => `src/design/${name}.{ts,tsx}`),
    rules: { 'no-restricted-imports': 'off' },
  },
  {
    files: ['src/**'],
    // Nor do the tables of texts share anything.
    ignores: [
      'src/web-start/**',
      'src/entry.ts',
      'src/device/**',
      'src/frame/languages/load-table.ts',
      '**/*.test.*',
    ],
    rules: {
      'no-restricted-syntax': [
        'error',
        {
          selector: 'ImportExpression',
          message:
            'What two pieces share comes with every start. src/web-start/rest.ts says what to do instead.',
        },
        {
          selector: 'JSXAttribute[name.name=/^render/] > JSXExpressionContainer > Identifier[name=/^[A-Z]/]',
          message: 'This is called as a function, which breaks the hooks of a component. Draw it in one.',
        },
        {
          selector: 'JSXAttribute Literal[value=/(^| )tabular-nums( |$)/]',
          message: "The class does nothing on the phone. Take the style of '@/design/text/tabular-digits'.",
        },
      ],
    },
  },
  {
    files: ['src/**'],
    rules: {
      'import/no-restricted-paths': [
        'error',
        {
          basePath: join(__dirname, 'src'),
          zones: [
            ...Object.entries(foundations).map(([room, used]) => ({
              target: room,
              from: '.',
              except: [room, ...used],
              message: `What ${room} needs of a feature is handed in, or moves down.`,
            })),
            ...oneWay.map(({ target, from }) => ({
              target,
              from,
              message: `${from} uses ${target} already. What both need moves to a room of its own.`,
            })),
            {
              target: '!(web-start)/**',
              from: 'web-start',
              message:
                'The start knows every feature, and hands them what comes later: src/frame/start/later.tsx.',
            },
          ],
        },
      ],
    },
  },
  { files: ['back-end/**', 'scripts/**', 'journeys/**'], rules: { 'no-console': 'off' } },
  {
    // Fixtures take their needs from a pattern, even when they have none, and hand on with a plain "use".
    files: ['journeys/**'],
    rules: { 'no-empty-pattern': 'off', 'react-hooks/rules-of-hooks': 'off' },
  },
  { files: ['*.config.ts'], rules: { '@typescript-eslint/no-require-imports': 'off' } },
]);
