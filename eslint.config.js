/**
 * Lints the imports under src so that its folders depend on each other in one direction, and adds
 * rules for syntax, packages, tests and hooks. The folder lists become zones, each of which
 * forbids files under `target` to import what lies under `from`. The zones then go together into
 * one import/no-restricted-paths rule. An import passes when no zone forbids it, so one zone can
 * tighten another but not loosen it.
 */
const { readdirSync } = require('node:fs');

const { defineConfig } = require('eslint/config');
const expo = require('eslint-config-expo/flat');

// Imports point one way. A folder may use itself and what stands before it here.
const layers = [
  ['./src/platform'],
  ['./src/core'],
  ['./src/theme', './src/artwork'],
  ['./src/Components'],
  ['./src/features'],
  ['./src/shell'],
];
/**
 * Each folder is closed to the layers after its own: ./src/core, at index 1, may not import theme,
 * artwork, Components, features or shell. Theme and artwork share a layer, so neither is closed to
 * the other here.
 */
const above = layers.flatMap((folders, i) =>
  folders.map(target => ({
    target,
    from: layers.slice(i + 1).flat(),
    message:
      'Imports point one way: shell → features → Components → artwork, theme → core → platform.',
  })),
);

/**
 * Read from disk, relative to the working directory, so a new feature folder is covered without an
 * entry here. The names also go into a regular expression below, where special characters would
 * have a meaning.
 */
const features = readdirSync('src/features');
const otherFeatures = features.map(name => ({
  target: `./src/features/${name}`,
  from: features.filter(other => other !== name).map(other => `./src/features/${other}`),
  except: ['./index.ts', './components.ts'],
  message: 'A feature uses another one through its index, or its components.',
}));

// The start needs every index.
const drawing = [
  {
    target: './src/features/*/index.ts',
    from: ['./src/features/**/*.tsx', './src/Components/**'],
    message: 'What draws is exported by components.ts.',
  },
];

/** Each folder of the feature may use those that stand before it. */
const inOrder = (feature, folders) =>
  folders.slice(0, -1).map((folder, i) => ({
    target: `./src/features/${feature}/${folder}`,
    from: folders.slice(i + 1).map(later => `./src/features/${feature}/${later}`),
    message: `Imports point one way: ${[...folders].reverse().join(' → ')}.`,
  }));

/**
 * The position in a list decides: in payments, `table` may use `cards` and `bills` but not `pay`
 * or `reader`. A new folder needs its place here, or its order goes unchecked. The last zone has
 * no `except`, so payments can't use even the index of ordering.
 */
const orderInFeatures = [
  ...inOrder('ordering', [
    'commerce',
    'store',
    'basket',
    'orders',
    'address',
    'dish',
    'shop',
    'cart',
    'checkout',
  ]),
  ...inOrder('payments', ['cards', 'bills', 'table', 'pay', 'reader']),
  {
    target: './src/features/payments',
    from: './src/features/ordering',
    message: 'Whoever charges a card tells payments where to go afterwards.',
  },
];

/**
 * The pattern passes over src/testing itself and files such as cart.test.ts; a cart.ts beside it
 * is caught.
 */
const testHelpers = [
  {
    target: './src/!(testing)/**/!(*.test).{ts,tsx}',
    from: './src/testing',
    message: 'Only tests use what is made for tests.',
  },
];

const devicePackages = [
  '@react-native-async-storage/*',
  '@react-native-community/*',
  '@react-native-firebase/*',
  'amazon-cognito-identity-js',
  'emma-react-native-sdk',
  'react-native-marketingcloudsdk',
  'expo-application',
  'expo-calendar',
  'expo-camera',
  'expo-crypto',
  'expo-file-system',
  'expo-image-picker',
  'expo-linking',
  'expo-location',
  'expo-notifications',
  'expo-secure-store',
  'expo-sharing',
  'expo-splash-screen',
  'leaflet',
  'react-native-maps',
  'react-native-webview',
];

// Where several blocks match a file, the later one decides a rule, so the block that turns
// no-restricted-imports off must stay behind the one that sets it. It lifts both the package list
// and the ban on useNavigation and useRoute. The selector for relative imports catches
// "../payments" and "../../payments/components"; deeper paths are left to the zones.
module.exports = defineConfig([
  expo,
  { ignores: ['dist/**', 'node_modules/**', 'android/**', 'ios/**', '.expo/**'] },
  {
    files: ['src/**/*.{ts,tsx}'],
    rules: {
      'import/no-restricted-paths': [
        'error',
        {
          zones: [...above, ...otherFeatures, ...drawing, ...orderInFeatures, ...testHelpers],
        },
      ],
      'no-restricted-syntax': [
        'error',
        { selector: 'ExportAllDeclaration', message: 'An index names what it exports.' },
        {
          selector: `ImportDeclaration[source.value=/^\\.\\.\\W+(${features.join('|')})(\\Wcomponents)?$/]`,
          message: 'Another feature is imported as "@/features/…".',
        },
        {
          selector:
            'CallExpression[callee.name="memo"] CallExpression[callee.name=/^use(EffectEvent|BackKey)$/]',
          message: 'React 19.2.3 keeps the event of the first drawing in a memo component.',
        },
      ],
      'no-restricted-imports': [
        'error',
        {
          patterns: [
            {
              group: devicePackages,
              message: 'Device and vendor packages stand behind src/platform.',
            },
          ],
          paths: [
            {
              name: '@react-navigation/native',
              importNames: ['useNavigation', 'useRoute'],
              message: 'Those of @/core/navigation know every route and its parameters.',
            },
          ],
        },
      ],
    },
  },
  {
    files: ['src/platform/**', 'src/core/navigation/**', '**/*.test.{ts,tsx}'],
    rules: { 'no-restricted-imports': 'off' },
  },
  {
    files: ['**/*.test.{ts,tsx}', 'jest.setup.ts'],
    languageOptions: {
      globals: {
        jest: true,
        describe: true,
        it: true,
        expect: true,
        beforeEach: true,
        afterEach: true,
        beforeAll: true,
        afterAll: true,
      },
    },
  },
  {
    files: ['**/*.{ts,tsx}'],
    rules: {
      '@typescript-eslint/no-explicit-any': 'error',
      '@typescript-eslint/consistent-type-imports': ['error', { fixStyle: 'inline-type-imports' }],
      'react-hooks/exhaustive-deps': ['error', { additionalHooks: '^useLoad$' }],
    },
  },
]);
