import { readFileSync } from 'node:fs'
import vm from 'node:vm'

import phoneEngine from '../../test-utils/phoneEngine.js'
import { nativeAnimated } from './animated.mjs'
import { modulesOf, vague } from './answers.mjs'
import { isIphone } from './device.mjs'
import { installExpo } from './expoModules.mjs'
import { Gestures } from './gestures.mjs'
import { Keyboard } from './keyboard.mjs'
import { Network } from './network.mjs'
import { PaymentSheet } from './paymentSheet.mjs'
import { reactNativeModules } from './reactNativeModules.mjs'
import { Reanimated } from './reanimated.mjs'
import { Screen } from './screen.mjs'
import { isHidden, layersOf } from './user.mjs'

const quiet = () => undefined
const [WARNING, ERROR] = [2, 3]

const barStyles = nodes =>
  nodes.filter(node => !isHidden(node)).flatMap(node => [node.props.statusBarStyle, ...barStyles(layersOf(node))])

/**
 * Runs an exported bundle in an empty context with the globals of a phone and nothing of Node, which reveals libraries
 * that need more.
 */
export class Phone {
  /** Errors of the app. */
  problems = []
  warnings = new Set()
  /** Open native alerts. */
  alerts = []
  /** Set by React Native's `StatusBar`, which iPhones ignore. */
  isBarLight = false
  /** Functions that React Native calls from the native side, by name. */
  callables = new Map()
  context = vm.createContext({})
  global = vm.runInContext('globalThis', this.context)

  /** With a `clientKey`, payments use the provider's native sheet. */
  constructor(bundle, backend, { clientKey } = {}) {
    this.code = readFileSync(bundle, 'utf8')
    if (clientKey) this.code = this.code.replace("clientKey: ''", `clientKey: '${clientKey}'`)
    phoneEngine.takeAway(this.global)
    this.network = new Network(backend, this.emit)
    this.screen = new Screen(this)
    this.gestures = new Gestures(this)
    this.keyboard = new Keyboard(this)
    this.paymentSheet = new PaymentSheet(this)
    this.animations = nativeAnimated({
      viewOf: this.screen.node,
      move: (node, props) => this.screen.animate(node, props),
      emit: this.emit,
      after: this.after,
    })
    this.screen.listeners.push((node, type, event) => this.animations.hear(node.tag, type, event))
  }

  /** True while the status bar's icons are white. On iPhones the innermost screen with a style decides. */
  get isClockLight() {
    return isIphone ? barStyles(this.screen.roots).findLast(Boolean) === 'light' : this.isBarLight
  }

  /** Copies plain data into the app's context. */
  own = value => (value === undefined ? undefined : this.global.JSON.parse(JSON.stringify(value)))
  emit = (name, ...args) =>
    this.callables
      .get('RCTDeviceEventEmitter')?.()
      .emit(name, ...args.map(this.own))
  report = error => void this.problems.push(String(error?.stack ?? error))
  safely = work => {
    try {
      return work()
    } catch (error) {
      this.report(error)
    }
  }
  after = (ms, work) => setTimeout(() => this.safely(work), ms)
  lineOf = number => this.code.split('\n')[number - 1]?.trim().slice(0, 160)

  start() {
    process.on('uncaughtException', this.report)
    process.on('unhandledRejection', this.report)
    Object.assign(this.global, this.globals())
    installExpo(this)
    this.reanimated = new Reanimated(this)
    new vm.Script(this.code, { filename: 'index.js' }).runInContext(this.context)
    this.global.RN$AppRegistry.runApplication('main', { rootTag: 1, initialProps: {}, fabric: true })
  }

  globals() {
    const repeated =
      make =>
      (work, ms, ...args) =>
        make(() => this.safely(() => work(...args)), ms)
    const log = (text, level) => {
      if (level === ERROR) this.report(`console.error: ${text}`)
      if (level === WARNING) this.warnings.add(text)
    }
    return {
      global: this.global,
      setTimeout: repeated(setTimeout),
      setInterval: repeated(setInterval),
      clearTimeout,
      clearInterval,
      queueMicrotask,
      TextEncoder,
      atob,
      requestAnimationFrame: work => this.after(16, () => work(performance.now())),
      cancelAnimationFrame: clearTimeout,
      performance: { now: () => performance.now() },
      nativePerformanceNow: () => performance.now(),
      // React Native builds its console on it.
      nativeLoggingHook: log,
      nativeModuleProxy: modulesOf(reactNativeModules(this), name => () => (name === 'getConstants' ? {} : undefined)),
      nativeFabricUIManager: vague(this.screen.renderer(), () => quiet),
      nativeRuntimeScheduler: this.scheduler(),
      RN$Bridgeless: true,
      RN$registerCallableModule: (name, make) => void this.callables.set(name, make),
      RN$LegacyInterop_UIManager_getConstants: () => ({ RNSScreen: {} }),
      RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({ Commands: {}, NativeProps: {} }),
      __nativeComponentRegistry__hasComponent: () => true,
      // Used by gesture detectors.
      _getViewTag: wrapper => this.screen.recordOf(wrapper).tag,
      _isViewFlatteningDisabled: () => true,
    }
  }

  scheduler() {
    const schedule = (priority, work) => {
      const task = { work }
      const go = () =>
        this.safely(() => {
          const next = task.work?.(false)
          if (typeof next !== 'function') return
          task.work = next
          setImmediate(go)
        })
      setImmediate(go)
      return task
    }
    return {
      unstable_scheduleCallback: schedule,
      unstable_cancelCallback: task => void (task.work = null),
      unstable_shouldYield: () => false,
      unstable_requestPaint: quiet,
      unstable_now: () => performance.now(),
      unstable_getCurrentPriorityLevel: () => 3,
      unstable_ImmediatePriority: 1,
      unstable_UserBlockingPriority: 2,
      unstable_NormalPriority: 3,
      unstable_LowPriority: 4,
      unstable_IdlePriority: 5,
    }
  }

  /** Evaluates every module once, including lazily loaded features. */
  loadAll() {
    // A getter that fails if it is evaluated later.
    void this.global.structuredClone
    const ends = [...this.code.matchAll(/\},(\d+),\[[\d,]*\]\);$/gm)]
    if (ends.length < 1000) throw new Error(`Only ${ends.length} modules were found in the bundle.`)
    for (const [, id] of ends) this.global.__r(Number(id))
  }
}
