/**
 * Sets the lint rules, among them the order of the source folders: a layer may import from those
 * after it in LAYERS, not from those before it. Entries further down override earlier ones for the
 * same file and rule, which is why the permission to use the console stands last.
 */
const expo = require('eslint-config-expo/flat');

/**
 * Registered below under the name `local`, so a rule is switched on as 'local/no-import-circle'.
 */
const localRules = {
  'android-engine': require('./scripts/lint/android-engine'),
  'no-import-circle': require('./scripts/lint/no-import-circle'),
  'no-literal-label': require('./scripts/lint/no-literal-label'),
};

/** From top to bottom; each layer may use only what stands below it. */
const LAYERS = ['app', 'features', 'ui', 'actions', 'state', 'core', 'platform'];
/** These serve every layer and know the platform alone. */
const SERVANTS = ['theme', 'icons', 'i18n'];

const navigation = {
  group: ['@react-navigation/*'],
  message: 'Take it from expo-router or expo-router/react-navigation.',
};

const imports = (folders, extra = {}) => [
  'error',
  {
    patterns: [
      navigation,
      ...(folders.length
        ? [{ group: folders.map((name) => `@/${name}/**`), message: 'Imports go down only.' }]
        : []),
      ...(extra.patterns ?? []),
    ],
    paths: extra.paths ?? [],
  },
];

/** A component reads texts from the hook: the compiler would freeze what the plain function gave once. */
const frozenTexts = {
  name: '@/i18n/translator',
  importNames: ['localize', 'localizeDynamic'],
  message: 'In components: const localize = useLocalize().',
};
const wholeWindow = {
  name: 'react-native',
  importNames: ['useWindowDimensions', 'Dimensions'],
  message: 'Use useWindowSize: in the browser the app may be narrower than the window.',
};
/**
 * Not applied to the layer `ui`, where the widgets themselves are made from these.
 */
const rawText = {
  name: 'react-native',
  importNames: ['Text', 'Button'],
  message: 'Use the widgets of src/ui.',
};

// LAYERS.slice(0, index) gives the forbidden folders: `ui` stands at index 2 and so may not import
// from `app` or `features`, while `platform` at index 6 may use none of the other layers.
module.exports = [
  ...expo,
  { ignores: ['dist/**', 'android/**', '.expo/**', '.data/**', 'node_modules/**'] },
  {
    files: ['**/*.{ts,tsx}'],
    rules: {
      'no-console': 'error',
      eqeqeq: ['error', 'always'],
      '@typescript-eslint/no-explicit-any': 'error',
      '@typescript-eslint/no-require-imports': 'off',
    },
  },
  ...LAYERS.flatMap((layer, index) => [
    { files: [`src/${layer}/**/*.ts`], rules: { 'no-restricted-imports': imports(LAYERS.slice(0, index)) } },
    {
      files: [`src/${layer}/**/*.tsx`],
      rules: {
        'no-restricted-imports': imports(LAYERS.slice(0, index), {
          paths: layer === 'ui' ? [frozenTexts, wholeWindow] : [frozenTexts, wholeWindow, rawText],
        }),
      },
    },
  ]),
  ...SERVANTS.map((name) => ({
    files: [`src/${name}/**/*.{ts,tsx}`],
    rules: { 'no-restricted-imports': imports(LAYERS.filter((layer) => layer !== 'platform')) },
  })),
  {
    files: ['**/*.{ts,tsx}'],
    plugins: { local: { rules: localRules } },
    rules: { 'local/no-import-circle': 'error' },
  },
  { files: ['src/**/*.{ts,tsx}'], rules: { 'local/android-engine': 'error' } },
  {
    files: ['src/**/*.{ts,tsx}'],
    ignores: ['src/i18n/**', '**/*.test.*'],
    rules: { 'local/no-literal-label': 'error' },
  },
  // The terminal is the service's and the commands' only voice.
  { files: ['service/**', 'scripts/**', 'tests/**', 'bench/**'], rules: { 'no-console': 'off' } },
];
