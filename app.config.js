// What only the builder knows comes from the environment; everything else stands in app.json.
const {
  EXPO_PUBLIC_APPLE_PAY_MERCHANT: merchantIdentifier,
  EXPO_PUBLIC_MAPS_KEY: mapsKey,
  GOOGLE_SERVICES_FILE: googleServicesFile,
} = process.env

module.exports = ({ config }) => ({
  ...config,
  // Android gets pushes with it alone.
  android: { ...config.android, ...(googleServicesFile && { googleServicesFile }) },
  plugins: [
    ...config.plugins,
    ['@adyen/react-native', { merchantIdentifier }],
    // Without any key an Android app ends when it shows a map; with a wrong one the map stays empty.
    ['react-native-maps', { iosGoogleMapsApiKey: mapsKey, androidGoogleMapsApiKey: mapsKey || 'none' }],
  ],
})
