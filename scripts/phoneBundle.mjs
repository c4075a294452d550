import { readFileSync } from 'node:fs'
import { setTimeout as wait } from 'node:timers/promises'
import vm from 'node:vm'

// node scripts/phoneBundle.mjs FILE
// Starts an exported Android bundle, presses on to the e-mail form, and loads whatever the app has behind it. It runs in an
// empty context that has what a phone has, and nothing of Node: a library that needs more passes every other test and ends
// the app where it is loaded.
const code = readFileSync(process.argv[2], 'utf8')
const LONGEST_WAIT_MS = 60_000

const problems = []
const context = vm.createContext({})
const phone = vm.runInContext('globalThis', context)

// Answers every call, so that only what the start depends on has to be told.
const vague = (known = {}, otherwise = () => undefined) =>
  new Proxy(known, {
    get: (own, name) => (name in own || typeof name === 'symbol' || name === 'then' ? own[name] : otherwise(name)),
  })
const constants = values => ({ getConstants: () => values })
const modulesOf = (known, otherwise) => {
  const made = new Map()
  return vague({}, name => {
    if (!made.has(name))
      made.set(name, name in known ? known[name] && vague(known[name], otherwise) : vague({}, otherwise))
    return made.get(name)
  })
}

// Each of them would say that this is another kind of build.
const absent = { ExpoGo: undefined, ExpoUpdates: undefined, EXDevLauncher: undefined, NativeUnimoduleProxy: undefined }

const size = { width: 390, height: 844, scale: 2, fontScale: 1 }
const reactNativeModules = {
  ...absent,
  AppState: { ...constants({ initialAppState: 'active' }), getCurrentAppState: tell => tell({ app_state: 'active' }) },
  DeviceInfo: constants({
    Dimensions: { window: size, screen: size, windowPhysicalPixels: size, screenPhysicalPixels: size },
  }),
  ExceptionsManager: {
    reportException: ({ message, stack: [place] }) =>
      problems.push(`${message}\n  ${code.split('\n')[place?.lineNumber - 1]?.trim()}`),
  },
  IntentAndroid: { getInitialURL: async () => null },
  NativeMicrotasksCxx: { queueMicrotask },
  NativePerformanceCxx: { getSupportedPerformanceEntryTypes: () => [] },
  PlatformConstants: constants({
    reactNativeVersion: { major: 0, minor: 85, patch: 3 },
    Version: 35,
    uiMode: 'normal',
  }),
  RNCAsyncStorage: {
    multiGet: async keys => keys.map(key => [key, null]),
    getAllKeys: async () => [],
    multiSet: async () => null,
    multiRemove: async () => null,
  },
  RNCSafeAreaContext: constants({
    initialWindowMetrics: {
      frame: { x: 0, y: 0, width: size.width, height: size.height },
      insets: { top: 47, left: 0, right: 0, bottom: 34 },
    },
  }),
  RNGetRandomValues: { getRandomBase64: length => Buffer.alloc(length, 7).toString('base64') },
  ReanimatedModule: { installTurboModule: () => false },
  SourceCode: constants({ scriptURL: 'file:///index.js' }),
  StatusBarManager: constants({ HEIGHT: 24, DEFAULT_BACKGROUND_COLOR: 0 }),
}

// Expo's modules come as classes and objects of the phone's own making.
vm.runInContext(
  `{
    class EventEmitter { addListener() { return { remove() {} } } removeListener() {} removeAllListeners() {} emit() {} }
    class SharedObject extends EventEmitter { release() {} }
    class SharedRef extends SharedObject {}
    class NativeModule extends EventEmitter {}
    globalThis.expo = { EventEmitter, SharedObject, SharedRef, NativeModule, getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }) }
  }`,
  context,
)
const AnyClass = vm.runInContext('(class extends expo.SharedObject {})', context)
const expoModules = {
  ...absent,
  ExpoFontLoader: { getLoadedFonts: () => [] },
  ExpoNotificationsEmitter: { getLastNotificationResponse: () => null },
  ExpoSecureStore: { getValueWithKeyAsync: async () => null },
  ExponentConstants: { manifest: '{"name":"WenlowMobileApp","slug":"wenlow"}' },
}
const expoAnswer = name => {
  if (/^[A-Z]/.test(name)) return AnyClass
  if (name === 'addListener') return () => ({ remove() {} })
  return name.endsWith('Async') ? async () => ({ granted: false, canAskAgain: true }) : () => undefined
}
phone.expo.modules = modulesOf(expoModules, expoAnswer)

// The renderer: views are plain objects, and the newest tree is what stands on the screen.
let screen = []
let sendEvent
const view = (tag, name, root, props, handle) => ({ tag, name, props, handle, children: [] })
const changed = (node, children, props) => ({ ...node, children, props: { ...node.props, ...props } })
const renderer = {
  createNode: view,
  cloneNode: node => ({ ...node }),
  cloneNodeWithNewChildren: (node, children = []) => changed(node, children),
  cloneNodeWithNewProps: (node, props) => changed(node, node.children, props),
  cloneNodeWithNewChildrenAndProps: (node, ...rest) => changed(node, rest.length > 1 ? rest[0] : [], rest.at(-1)),
  createChildSet: () => [],
  appendChild: (parent, child) => (parent.children.push(child), parent),
  appendChildToSet: (set, child) => void set.push(child),
  completeRoot: (root, set) => void (screen = set),
  registerEventHandler: handler => void (sendEvent = handler),
  measure: (node, tell) => tell(0, 0, size.width, 100, 0, 0),
  measureInWindow: (node, tell) => tell(0, 0, size.width, 100),
  unstable_DefaultEventPriority: 16,
  unstable_getCurrentEventPriority: () => 16,
}

const schedule = (priority, work) => {
  const task = { work }
  const go = () => {
    const next = task.work?.(false)
    if (typeof next !== 'function') return
    task.work = next
    setImmediate(go)
  }
  setImmediate(go)
  return task
}
const scheduler = {
  unstable_scheduleCallback: schedule,
  unstable_cancelCallback: task => void (task.work = null),
  unstable_shouldYield: () => false,
  unstable_requestPaint: () => undefined,
  unstable_now: () => performance.now(),
  unstable_getCurrentPriorityLevel: () => 3,
  unstable_ImmediatePriority: 1,
  unstable_UserBlockingPriority: 2,
  unstable_NormalPriority: 3,
  unstable_LowPriority: 4,
  unstable_IdlePriority: 5,
}

const tell = (...texts) => void problems.push(texts.map(String).join(' '))
const quiet = () => undefined
Object.assign(phone, {
  global: phone,
  console: { log: quiet, info: quiet, debug: quiet, warn: quiet, error: tell },
  ...{
    setTimeout,
    clearTimeout,
    setInterval,
    clearInterval,
    setImmediate,
    clearImmediate,
    queueMicrotask,
    TextEncoder,
  },
  performance: { now: () => performance.now() },
  nativePerformanceNow: () => performance.now(),
  nativeLoggingHook: quiet,
  nativeModuleProxy: modulesOf(reactNativeModules, name => () => (name === 'getConstants' ? {} : undefined)),
  nativeFabricUIManager: vague(renderer, () => quiet),
  nativeRuntimeScheduler: scheduler,
  RN$Bridgeless: true,
  RN$registerCallableModule: quiet,
  RN$LegacyInterop_UIManager_getConstants: () => ({}),
  RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({ Commands: {}, NativeProps: {} }),
  __nativeComponentRegistry__hasComponent: () => true,
  __workletsModuleProxy: vague({}, () => () => ({})),
})
process.on('uncaughtException', error => problems.push(error?.stack ?? error))
process.on('unhandledRejection', error => problems.push(error?.stack ?? error))

/** The views from the one that says a text up to the root. */
const find = (nodes, text, parents = []) => {
  for (const node of nodes.toReversed()) {
    const path = [node, ...parents]
    if (node.props?.text === text || node.props?.placeholder === text) return path
    const found = find(node.children, text, path)
    if (found) return found
  }
}
const sees = async text => {
  const end = Date.now() + LONGEST_WAIT_MS
  while (Date.now() < end && !problems.length) {
    const path = find(screen, text)
    if (path) return path
    await wait(50)
  }
  throw new Error(`"${text}" never came into view.`)
}
const press = async text => {
  const path = await sees(text)
  const button = path.find(node => node.props?.accessible) ?? path[0]
  // A screen that has just opened ignores presses for a moment.
  await wait(1000)
  sendEvent(button.handle, 'topClick', { target: button.tag })
}

/** Runs every module once, also those of features that only signed-in people open. */
const loadAll = () => {
  // This one can't be loaded before its first use.
  void phone.structuredClone
  const ends = [...code.matchAll(/\},(\d+),\[[\d,]*\]\);$/gm)]
  if (ends.length < 1000) throw new Error(`Only ${ends.length} modules were found in the bundle.`)
  for (const [, id] of ends) phone.__r(Number(id))
}

try {
  new vm.Script(code, { filename: 'index.js' }).runInContext(context)
  phone.RN$AppRegistry.runApplication('main', { rootTag: 1, initialProps: {}, fabric: true })
  await press('Log in')
  await press('Use phone / email')
  await press('EMAIL')
  await sees('Password*')
  loadAll()
} catch (error) {
  problems.push(error.stack)
}
for (const problem of problems) console.error(String(problem).slice(0, 2000))
process.exit(problems.length ? 1 : 0)
