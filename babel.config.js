module.exports = api => {
  const isWeb = api.caller(caller => caller?.platform === 'web')
  const isTest = api.env('test')
  return {
    presets: [['babel-preset-expo', isWeb && !isTest ? { worklets: false, reanimated: false } : {}]],
    // Omits the source text of worklets, which only the UI thread of phones reads.
    plugins: [
      ...(isWeb && !isTest ? [['react-native-worklets/plugin', { omitNativeOnlyData: true }]] : []),
      // Jest has no split bundles, so lazily loaded screens would never load.
      ...(isTest ? ['@babel/plugin-transform-dynamic-import'] : []),
    ],
    // Bundles get it from the preset, Jest doesn't.
    overrides: isTest ? [{ test: './src', plugins: ['babel-plugin-react-compiler'] }] : [],
  }
}
