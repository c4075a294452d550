import { createHash, randomBytes, randomUUID } from 'node:crypto'
import vm from 'node:vm'

import { absent, modulesOf } from './answers.mjs'
import { INSETS } from './device.mjs'
import { photoModules } from './photos.mjs'

// Expo's modules are native classes and objects.
const BASE = `{
  class EventEmitter {
    addListener() { return { remove() {} } }
    removeListener() {}
    removeAllListeners() {}
    emit() {}
    listenerCount() { return 0 }
  }
  class SharedObject extends EventEmitter { release() {} }
  class SharedRef extends SharedObject {}
  class NativeModule extends EventEmitter {}
  globalThis.expo = { EventEmitter, SharedObject, SharedRef, NativeModule }
}`
const CONTACTS = `(class extends expo.SharedObject {
  static async getAllDetails() {
    return [
      { id: '7', givenName: 'Ann', familyName: 'Lee', phones: [{ number: '617 555 0101' }], emails: [] },
      { id: '8', givenName: 'Bob', familyName: null, phones: [{ number: '617 555 0102' }], emails: [] },
    ]
  }
})`
const viewProperties = {
  ExpoImage: [
    ...['source', 'placeholder', 'contentFit', 'placeholderContentFit', 'contentPosition', 'transition', 'blurRadius'],
    ...['tintColor', 'borderRadius', 'backgroundColor', 'accessible', 'accessibilityLabel'],
  ],
  ExpoLinearGradient: ['colors', 'locations', 'startPoint', 'endPoint', 'borderRadii'],
}
const viewEvents = ['Load', 'LoadStart', 'Error', 'Progress', 'Display']

const secureStore = () => {
  const secrets = new Map()
  return {
    getValueWithKeyAsync: async key => secrets.get(key) ?? null,
    setValueWithKeyAsync: async (value, key) => void secrets.set(key, value),
    deleteValueWithKeyAsync: async key => void secrets.delete(key),
  }
}

/** The native side of Expo's libraries. */
export const installExpo = phone => {
  const { context, own } = phone
  const run = code => vm.runInContext(code, context)
  run(BASE)
  const { expo } = phone.global
  const AnyClass = run('(class extends expo.SharedObject {})')
  const allowed = async () => own({ granted: true, status: 'granted', canAskAgain: true, expires: 'never' })
  const position = async () => own({ coords: { latitude: 42.3601, longitude: -71.0589 }, timestamp: Date.now() })
  const known = {
    ...absent,
    ...photoModules(phone),
    ExpoApplication: {
      androidId: 'a1b2c3d4e5f60718',
      getIosIdForVendorAsync: async () => '8C9D0B6E-7F1A-4E5B-9C3D-2A1B0C9D8E7F',
      nativeApplicationVersion: '1.0.11',
      nativeBuildVersion: '22',
    },
    ExpoAsset: { downloadAsync: async url => url },
    ExpoContactsNext: {
      Contact: run(CONTACTS),
      // Its name on iOS.
      ContactNext: undefined,
      getPermissionsAsync: allowed,
      requestPermissionsAsync: allowed,
    },
    ExpoCrypto: {
      getRandomValues: ({ buffer, byteOffset, byteLength }) =>
        void new Uint8Array(buffer, byteOffset, byteLength).set(randomBytes(byteLength)),
      randomUUID,
      digestStringAsync: async (algorithm, data, { encoding = 'hex' } = {}) =>
        createHash(algorithm.toLowerCase().replace('-', '')).update(data).digest(encoding),
    },
    ExpoFontLoader: { getLoadedFonts: () => [], loadFontFamilyAsync: async () => undefined },
    ExpoLocalization: {
      getCalendars: () => own([{ calendar: 'gregory', uses24hourClock: false, timeZone: process.env.TZ }]),
      getLocales: () => own([{ languageTag: 'en-US', languageCode: 'en', regionCode: 'US', currencyCode: 'USD' }]),
    },
    ExpoLocation: {
      requestForegroundPermissionsAsync: allowed,
      getForegroundPermissionsAsync: allowed,
      hasServicesEnabledAsync: async () => true,
      getCurrentPositionAsync: position,
      getLastKnownPositionAsync: position,
    },
    ExpoNotificationsEmitter: { getLastNotificationResponse: () => null, addListener: () => ({ remove() {} }) },
    ExpoNotificationPermissionsModule: { getPermissionsAsync: allowed, requestPermissionsAsync: allowed },
    ExpoPushTokenManager: {
      getDevicePushTokenAsync: async () => 'push address',
      unregisterForNotificationsAsync: async () => undefined,
      addListener: () => ({ remove() {} }),
    },
    ExpoSecureStore: secureStore(),
    ExpoWebBrowser: { openBrowserAsync: async () => own({ type: 'cancel' }) },
    ExponentConstants: {
      manifest: '{"name":"WenlowMobileApp","slug":"wenlow","scheme":"zovuroriz"}',
      executionEnvironment: 'bare',
      statusBarHeight: INSETS.top,
    },
  }
  expo.getViewConfig = name =>
    own({
      validAttributes: Object.fromEntries((viewProperties[name] ?? []).map(property => [property, true])),
      directEventTypes: Object.fromEntries(
        viewEvents.map(event => [`top${event}`, { registrationName: `on${event}` }]),
      ),
    })
  expo.modules = modulesOf(known, name => {
    if (name === 'ViewPrototypes') return {}
    if (/^[A-Z]/.test(name)) return AnyClass
    if (name === 'addListener') return () => ({ remove() {} })
    return name.endsWith('Async') ? allowed : () => undefined
  })
}
