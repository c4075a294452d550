import reactHooks from 'eslint-plugin-react-hooks'
import tseslint from 'typescript-eslint'

import { noNavigationAfterAwait } from './scripts/noNavigationAfterAwait.mjs'
import phoneEngine from './test-utils/phoneEngine.js'

export default tseslint.config(
  { ignores: ['node_modules', 'dist', '.expo', 'android', 'ios'] },
  ...tseslint.configs.recommended,
  {
    files: ['**/*.{ts,tsx}'],
    plugins: { 'react-hooks': reactHooks },
    rules: {
      'react-hooks/rules-of-hooks': 'error',
      'react-hooks/exhaustive-deps': 'error',
      // React Navigation reads route types from a namespace.
      '@typescript-eslint/no-namespace': ['error', { allowDeclarations: true }],
      '@typescript-eslint/no-unused-vars': ['error', { argsIgnorePattern: '^_', varsIgnorePattern: '^_' }],
    },
  },
  { files: ['**/*.{js,mjs,cjs}'], rules: { '@typescript-eslint/no-require-imports': 'off' } },
  {
    files: ['src/**/*.{ts,tsx}'],
    rules: {
      // Handled errors are warnings: `console.error` covers the screen during development.
      'no-console': ['error', { allow: ['log', 'warn'] }],
      'no-restricted-properties': [
        'error',
        ...Object.entries(phoneEngine.missingMembers).flatMap(([owner, names]) =>
          names.map(property => ({
            ...(!owner.endsWith('.prototype') && { object: owner }),
            property,
            message: 'Phones don’t have it.',
          })),
        ),
      ],
    },
  },
  {
    files: ['src/{app,screens,ui}/**/*.{ts,tsx}'],
    plugins: { wenlow: { rules: { 'no-navigation-after-await': noNavigationAfterAwait } } },
    rules: { 'wenlow/no-navigation-after-await': 'error' },
  },
  {
    files: ['src/**/*.{ts,tsx}'],
    // These files wrap the restricted modules.
    ignores: ['src/ui/alerts/AlertHost*', 'src/platform/longList.ts', 'src/platform/sheet*'],
    rules: {
      'no-restricted-imports': [
        'error',
        {
          paths: [
            { name: 'react-native', importNames: ['Alert'], message: 'Use showAlert: it works in the browser too.' },
          ],
          patterns: [
            { group: ['@shopify/flash-list'], message: 'Use platform/longList, which fixes a crash.' },
            { group: ['@gorhom/bottom-sheet'], message: 'Use BottomSheetModal of @/ui, which also runs in browsers.' },
          ],
        },
      ],
    },
  },
  {
    files: ['src/{screens,services,ui}/**/*.{ts,tsx}'],
    ignores: ['**/*.{web,test}.{ts,tsx}'],
    rules: {
      'no-restricted-globals': [
        'error',
        ...[
          ...['Buffer', '__dirname', '__filename', 'window', 'document', 'localStorage', 'sessionStorage'],
          ...phoneEngine.missingGlobals,
        ].map(name => ({
          name,
          message: 'Phones don’t have it. What only browsers can do goes into a .web file.',
        })),
      ],
    },
  },
)
