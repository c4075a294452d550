import { randomBytes } from 'node:crypto'

import { identityArithmetic } from '../../test-utils/identityArithmetic.ts'
import { absent } from './answers.mjs'
import { INSETS, isIphone, SIZE } from './device.mjs'

const constants = values => ({ getConstants: () => values })
const callsBackWith = result => callback => callback(result)
const pixels = { ...SIZE, width: SIZE.width * SIZE.scale, height: SIZE.height * SIZE.scale, densityDpi: 320 }
const buttons = { Positive: -1, Negative: -2, Neutral: -3 }

const storageOf = own => {
  const stored = new Map()
  const callBackLater = (callback, ...result) => setImmediate(() => callback(null, ...result))
  return {
    multiGet: (keys, callback) => callBackLater(callback, own(Array.from(keys, key => [key, stored.get(key) ?? null]))),
    multiSet: (pairs, callback) => {
      for (const [key, value] of pairs) stored.set(key, value)
      callBackLater(callback)
    },
    multiRemove: (keys, callback) => {
      for (const key of keys) stored.delete(key)
      callBackLater(callback)
    },
    getAllKeys: callback => callBackLater(callback, own([...stored.keys()])),
  }
}

/** The native side of React Native and its libraries. */
export const reactNativeModules = phone => ({
  ...absent,
  ...phone.network.modules(),
  ...phone.paymentSheet.modules,
  NativeAnimatedModule: phone.animations.module,
  NativeAnimatedTurboModule: phone.animations.module,
  NativeIntersectionObserverCxx: undefined,
  NativeMutationObserverCxx: undefined,
  NativeReactNativeFeatureFlagsCxx: {},
  PlatformLocalStorage: undefined,
  RNC_AsyncSQLiteDBStorage: undefined,
  AccessibilityInfo: {
    isReduceMotionEnabled: callsBackWith(false),
    isTouchExplorationEnabled: callsBackWith(false),
    isAccessibilityServiceEnabled: callsBackWith(false),
    isInvertColorsEnabled: callsBackWith(false),
    isGrayscaleEnabled: callsBackWith(false),
    isHighTextContrastEnabled: callsBackWith(false),
    getRecommendedTimeoutMillis: (ms, callback) => callback(ms),
  },
  AmplifyRTNCore: identityArithmetic,
  AppState: { ...constants({ initialAppState: 'active' }), getCurrentAppState: callsBackWith({ app_state: 'active' }) },
  // iOS; Android uses DialogManagerAndroid.
  AlertManager: {
    alertWithArgs: ({ title, message, buttons }, callback) =>
      void phone.alerts.push({ title, message, press: () => callback(Object.keys(Array.from(buttons).at(-1))[0], '') }),
  },
  Appearance: { getColorScheme: () => 'light' },
  DeviceInfo: constants({
    Dimensions: { window: SIZE, screen: SIZE, windowPhysicalPixels: pixels, screenPhysicalPixels: pixels },
    isEdgeToEdge: true,
  }),
  DialogManagerAndroid: {
    ...constants({
      buttonClicked: 'buttonClicked',
      dismissed: 'dismissed',
      buttonPositive: buttons.Positive,
      buttonNegative: buttons.Negative,
      buttonNeutral: buttons.Neutral,
    }),
    showAlert: ({ title, message }, fail, callback) =>
      void phone.alerts.push({ title, message, press: button => callback('buttonClicked', buttons[button]) }),
  },
  ExceptionsManager: {
    reportException: ({ message, stack }) =>
      phone.report(
        [message, ...Array.from(stack ?? [], at => `  ${at.methodName}: ${phone.lineOf(at.lineNumber)}`)]
          .slice(0, 8)
          .join('\n'),
      ),
  },
  I18nManager: constants({ isRTL: false, doLeftAndRightSwapInRTL: true, localeIdentifier: 'en_US' }),
  ImageLoader: { getSize: async () => phone.own([800, 600]), prefetchImage: async () => true },
  IntentAndroid: {
    getInitialURL: async () => null,
    canOpenURL: async () => true,
    openURL: async () => undefined,
    openSettings: async () => undefined,
  },
  KeyboardController: phone.keyboard.module,
  NativeDOMCxx: phone.screen.measures,
  NativeIdleCallbacksCxx: {
    requestIdleCallback: work => phone.after(5, () => work({ didTimeout: false, timeRemaining: () => 10 })),
    cancelIdleCallback: clearTimeout,
  },
  NativeMicrotasksCxx: { queueMicrotask },
  NativePerformanceCxx: { getSupportedPerformanceEntryTypes: () => [], now: () => performance.now() },
  PermissionsAndroid: {
    checkPermission: async () => true,
    requestPermission: async () => 'granted',
    shouldShowRequestPermissionRationale: async () => false,
  },
  PlatformConstants: constants(
    // Reanimated copies it to the UI thread.
    phone.own({
      reactNativeVersion: { major: 0, minor: 86, patch: 3 },
      Version: 35,
      Release: '15',
      osVersion: '18.5',
      uiMode: 'normal',
    }),
  ),
  RNCAsyncStorage: storageOf(phone.own),
  RNCSafeAreaContext: constants({ initialWindowMetrics: { frame: { x: 0, y: 0, ...SIZE }, insets: INSETS } }),
  RNGestureHandlerModule: phone.gestures.module,
  RNGetRandomValues: { getRandomBase64: length => randomBytes(length).toString('base64') },
  ReanimatedModule: { installTurboModule: () => true },
  ShareModule: { share: async () => ({ action: 'sharedAction' }) },
  SourceCode: constants({ scriptURL: isIphone ? 'file:///app/main.jsbundle' : 'assets://index.android.bundle' }),
  StatusBarManager: {
    ...constants({ HEIGHT: INSETS.top, DEFAULT_BACKGROUND_COLOR: 0 }),
    setStyle: style => void (phone.isBarLight = style === 'light-content'),
  },
  WorkletsModule: { installTurboModule: () => true },
})
