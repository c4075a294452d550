const { AndroidConfig, CodeGenerator, withAndroidManifest, withMainApplication } = require('expo/config-plugins')

// Settings from the build's environment; everything else is in app.json.
const {
  EXPO_PUBLIC_APPLE_PAY_MERCHANT: merchantIdentifier,
  EXPO_PUBLIC_MAPS_KEY: mapsKey,
  GOOGLE_SERVICES_FILE: googleServicesFile,
} = process.env

/** Without this property Android 16 ignores the portrait lock on tablets and foldables. */
const keepPortraitLock = config =>
  withAndroidManifest(config, result => {
    const name = 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY'
    AndroidConfig.Manifest.getMainApplicationOrThrow(result.modResults).property = [
      { $: { 'android:name': name, 'android:value': 'true' } },
    ]
    return result
  })

/** Otherwise Android restarts the activity when the text size changes, which loses what was typed. */
const keepScreensOnTextSize = config =>
  withAndroidManifest(config, result => {
    const { $: activity } = AndroidConfig.Manifest.getMainActivityOrThrow(result.modResults)
    if (!activity['android:configChanges'].includes('fontScale')) activity['android:configChanges'] += '|fontScale'
    return result
  })

/**
 * The app has no dark mode. Android decides before the JavaScript starts how it shades the navigation buttons, and would
 * also render native fields and menus dark.
 */
const keepLightMode = config =>
  withMainApplication(config, result => {
    const nightMode = 'androidx.appcompat.app.AppCompatDelegate'
    const { contents } = CodeGenerator.mergeContents({
      src: result.modResults.contents,
      newSrc: `    ${nightMode}.setDefaultNightMode(${nightMode}.MODE_NIGHT_NO)`,
      tag: 'light-mode',
      anchor: /super\.onCreate\(\)/,
      offset: 1,
      comment: '//',
    })
    result.modResults.contents = contents
    return result
  })

module.exports = ({ config }) => ({
  ...config,
  // Android needs it for push notifications.
  android: { ...config.android, ...(googleServicesFile && { googleServicesFile }) },
  plugins: [
    ...config.plugins,
    keepPortraitLock,
    keepScreensOnTextSize,
    keepLightMode,
    ['@adyen/react-native', { merchantIdentifier }],
    // An Android app without any key crashes when it shows a map; with an invalid one the map stays empty.
    ['react-native-maps', { iosGoogleMapsApiKey: mapsKey, androidGoogleMapsApiKey: mapsKey || 'none' }],
  ],
})
