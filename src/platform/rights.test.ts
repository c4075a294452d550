import { execFileSync } from 'node:child_process'

type Native = {
  ios: { infoPlist: Record<string, unknown> }
  android: { manifest: { manifest: { 'uses-permission': { $: Record<string, string> }[] } } }
}

// Libraries add permissions too, so the test reads the generated native configuration.
test('phones are asked for what the app uses, and for nothing else', () => {
  const config = execFileSync('node_modules/.bin/expo', ['config', '--type', 'introspect', '--json'], { stdio: 'pipe' })
  const { ios, android } = (JSON.parse(config.toString()) as { _internal: { modResults: Native } })._internal.modResults

  // The app doesn't use the camera, but the App Store requires a text for each permission that a library could request.
  expect(
    Object.keys(ios.infoPlist)
      .filter(name => name.includes('UsageDescription'))
      .sort(),
  ).toEqual([
    'NSCameraUsageDescription',
    'NSContactsUsageDescription',
    'NSLocationWhenInUseUsageDescription',
    'NSPhotoLibraryUsageDescription',
  ])
  const rights = android.manifest.manifest['uses-permission'].map(({ $ }) => $)
  const named = rights.map(right => right['android:name'])
  expect(named).toEqual(
    expect.arrayContaining(['READ_MEDIA_IMAGES', 'ACCESS_FINE_LOCATION'].map(name => `android.permission.${name}`)),
  )
  const removed = rights.filter(right => right['tools:node'] === 'remove').map(right => right['android:name'])
  expect(removed).toEqual(
    expect.arrayContaining(
      ['CAMERA', 'SYSTEM_ALERT_WINDOW', 'VIBRATE', 'WRITE_CONTACTS'].map(name => `android.permission.${name}`),
    ),
  )
  expect(
    rights.filter(
      right => /BACKGROUND_LOCATION|RECORD|CAMERA/.test(right['android:name'] ?? '') && !right['tools:node'],
    ),
  ).toEqual([])
}, 60_000)
