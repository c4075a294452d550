// Native modules that jest-expo doesn't mock.
import { NativeModules, UIManager } from 'react-native'

import { identityArithmetic } from '../../test-utils/identityArithmetic'

// The test checks the errors; libraries also log warnings about this environment.
jest.spyOn(console, 'error').mockImplementation()
jest.spyOn(console, 'warn').mockImplementation()

// Gestures ask for the UI thread, which Jest lacks.
jest.mock('react-native-worklets', () => ({
  ...jest.requireActual<object>('react-native-worklets'),
  getUIRuntimeHolder: () => ({}),
}))

const native = (name: string, value: object) => Object.defineProperty(NativeModules, name, { value })
const expo = (globalThis as unknown as { expo: { modules: Record<string, object> } }).expo.modules

// Its presence would indicate Expo Go, which has no push notifications.
delete NativeModules.NativeUnimoduleProxy.exportedMethods.ExpoGo

const secrets = new Map<string, string>()
expo.ExpoSecureStore = {
  getValueWithKeyAsync: async (key: string) => secrets.get(key) ?? null,
  setValueWithKeyAsync: async (value: string, key: string) => void secrets.set(key, value),
  deleteValueWithKeyAsync: async (key: string) => void secrets.delete(key),
}

const events = { addListener: () => ({ remove: () => undefined }), removeListeners: () => undefined }
const allowed = async () => ({ granted: true, canAskAgain: true })
expo.ExpoApplication = { androidId: 'phone', getIosIdForVendorAsync: async () => 'phone' }
expo.ExpoNotificationChannelManager = {}
expo.ExpoNotificationChannelGroupManager = {}
expo.ExpoNotificationsHandlerModule = events
expo.ExpoNotificationPermissionsModule = { getPermissionsAsync: allowed }
expo.ExpoNotificationsEmitter = { ...events, getLastNotificationResponse: () => null }
expo.ExpoPushTokenManager = {
  ...events,
  getDevicePushTokenAsync: async () => 'push address',
  unregisterForNotificationsAsync: async () => undefined,
}
expo.ExpoTopicSubscriptionModule = {}

class Query {
  eq = () => this
  orderBy = () => this
  limit = () => this
  exeForMetadata = async () => [{ id: 'ph://1', filename: 'IMG_0001.HEIC' }]
}
class Library {
  get = () => undefined
}
expo.ExpoMediaLibraryNext = { Query, Asset: Library, Album: Library, getPermissionsAsync: allowed }

class Contact {
  static getAllDetails = async () => [{ id: '7', givenName: 'Ann', familyName: null, phones: [{ number: '555 0101' }] }]
  // jest-expo treats a class without methods as a function and drops its static members.
  getDetails() {
    return undefined
  }
}
expo.ExpoContactsNext = { Contact, getPermissionsAsync: allowed, requestPermissionsAsync: allowed }
expo.ExpoLocalization = { ...events, getCalendars: () => [{ uses24hourClock: false }], getLocales: () => [] }

native('PermissionsAndroid', {
  requestPermission: async () => 'granted',
  shouldShowRequestPermissionRationale: async () => false,
})
native('RNCWebViewModule', {
  isFileUploadSupported: async () => false,
  shouldStartLoadWithLockIdentifier: () => undefined,
})
native('RNMapsAirModule', {})
native('RNCSafeAreaContext', {
  getConstants: () => ({
    initialWindowMetrics: {
      frame: { x: 0, y: 0, width: 390, height: 844 },
      insets: { top: 47, left: 0, right: 0, bottom: 34 },
    },
  }),
})

const { getViewManagerConfig } = UIManager
UIManager.getViewManagerConfig = name => (name === 'RNSScreen' ? { Commands: {} } : getViewManagerConfig(name))

// Reanimated searches plain objects for shared values, and this one would load the whole toolkit.
Object.setPrototypeOf(jest.requireActual('react-native'), Object.create(Object.prototype))

native('AmplifyRTNCore', identityArithmetic)
