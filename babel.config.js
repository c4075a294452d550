module.exports = api => {
  const isWeb = api.caller(caller => caller?.platform === 'web')
  const isTest = api.env('test')
  return {
    presets: [['babel-preset-expo', isWeb && !isTest ? { worklets: false, reanimated: false } : {}]],
    // In the browser the worklets plugin leaves out the code text that only a phone's second thread reads.
    plugins: [
      ...(isWeb && !isTest ? [['react-native-worklets/plugin', { omitNativeOnlyData: true }]] : []),
      // Tests know no split bundles: without it the screens that load later never come.
      ...(isTest ? ['@babel/plugin-transform-dynamic-import'] : []),
    ],
  }
}
