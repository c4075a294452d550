import reactHooks from 'eslint-plugin-react-hooks'
import tseslint from 'typescript-eslint'

// The house has five floors, and imports only go down.
const floors = ['app', 'screens', 'ui', 'services', 'platform']

const floorRules = floors.map((floor, index) => ({
  files: [`src/${floor}/**/*.{ts,tsx}`],
  rules: {
    'no-restricted-imports': [
      'error',
      {
        paths: [{ name: 'react-native', importNames: ['Alert'], message: 'Use showAlert: it works in the browser too.' }],
        patterns: [
          ...floors.slice(0, index).map(higher => ({
            group: [`@/${higher}`, `@/${higher}/**`],
            message: `${floor} stands below ${higher}.`,
          })),
          { group: ['**/backend/**'], message: 'The app knows the backend by its address alone.' },
          ...(floor === 'screens'
            ? [{ group: ['@/screens/*/**'], message: 'Take another feature’s parts from its index.' }]
            : []),
        ],
      },
    ],
  },
}))

export default tseslint.config(
  { ignores: ['node_modules', 'dist', '.expo', 'android', 'ios'] },
  ...tseslint.configs.recommended,
  {
    files: ['**/*.{ts,tsx}'],
    plugins: { 'react-hooks': reactHooks },
    rules: {
      'react-hooks/rules-of-hooks': 'error',
      'react-hooks/exhaustive-deps': 'error',
      '@typescript-eslint/no-unused-vars': ['error', { argsIgnorePattern: '^_', varsIgnorePattern: '^_' }],
    },
  },
  { files: ['**/*.{js,mjs}'], rules: { '@typescript-eslint/no-require-imports': 'off' } },
  ...floorRules,
  // The one place where the system's own alert is called.
  { files: ['src/platform/alert.ts'], rules: { 'no-restricted-imports': 'off' } },
)
