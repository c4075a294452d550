// Five layers; imports only go down. Features import each other through their index only, and circular imports are
// forbidden, since they crash the app at its start.
const layers = ['app', 'screens', 'ui', 'services', 'platform']

const upwards = layers.slice(1).map((layer, index) => ({
  name: `${layer}-imports-from-above`,
  severity: 'error',
  from: { path: `^src/${layer}/` },
  to: { path: `^src/(${layers.slice(0, index + 1).join('|')})/` },
}))

module.exports = {
  forbidden: [
    {
      name: 'circle',
      severity: 'error',
      from: {},
      to: { circular: true, viaOnly: { dependencyTypesNot: ['type-only'] } },
    },
    ...upwards,
    {
      name: 'feature-behind-its-index',
      severity: 'error',
      from: { path: '^src/screens/([^/]+)/' },
      to: { path: '^src/screens/', pathNot: ['^src/screens/$1/', '/index\\.ts$'] },
    },
    {
      name: 'browser-code-on-phones',
      severity: 'error',
      from: { path: '^src/', pathNot: ['\\.web\\.tsx?$', '^src/platform/browser/'] },
      to: { path: '^src/platform/browser/' },
    },
    {
      name: 'backend-by-its-address-alone',
      severity: 'error',
      from: { path: '^src/', pathNot: '\\.test\\.' },
      to: { path: '^mock-backend/' },
    },
  ],
  options: {
    tsConfig: { fileName: 'tsconfig.json' },
    tsPreCompilationDeps: true,
    includeOnly: '^(src|mock-backend)',
    exclude: '\\.test\\.',
    enhancedResolveOptions: { extensions: ['.web.tsx', '.web.ts', '.tsx', '.ts'] },
  },
}
