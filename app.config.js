const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins')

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

module.exports = ({ config }) => ({
  ...config,
  // Android needs it for push notifications.
  android: { ...config.android, ...(googleServicesFile && { googleServicesFile }) },
  plugins: [
    ...config.plugins,
    keepPortraitLock,
    ['@adyen/react-native', { merchantIdentifier }],
    // An Android app without any key crashes when it shows a map; with an invalid one the map stays empty.
    ['react-native-maps', { iosGoogleMapsApiKey: mapsKey, androidGoogleMapsApiKey: mapsKey || 'none' }],
  ],
})
