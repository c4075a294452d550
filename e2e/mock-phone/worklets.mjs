// The UI thread of Reanimated and Worklets: a JavaScript context of its own, to which values are copied as
// "serializables", like in react-native-worklets' C++ code. Animations really run in it.
import vm from 'node:vm'

const UNPACK_VALUE = `(() => {
  const worklets = new Map(), handles = new WeakMap()
  globalThis.__valueUnpacker = (object, category) => {
    const hash = object.__workletHash
    if (hash !== undefined) {
      if (!worklets.has(hash)) worklets.set(hash, (0, eval)('(' + object.__initData.code + '\\n)'))
      const made = worklets.get(hash).bind(object)
      object._recur = made
      return made
    }
    if (!handles.has(object)) handles.set(object, object.__init())
    return handles.get(object)
  }
  globalThis.__shareableHostUnpacker = (initial, decorate) => {
    const host = { isHost: true, __shareableRef: true, value: initial }
    return decorate ? decorate(host) : host
  }
  globalThis.__synchronizableUnpacker = (ref, isFixed) => {
    const proxy = globalThis.__workletsModuleProxy
    ref.__synchronizableRef = true
    ref.getDirty = () => proxy.synchronizableGetDirty(ref)
    ref.getBlocking = () => proxy.synchronizableGetBlocking(ref)
    ref.setBlocking = next => {
      const value = typeof next === 'function' ? next(ref.getBlocking()) : next
      proxy.synchronizableSetBlocking(ref, isFixed ? value : globalThis.__serializer(value))
    }
    ref.setDirty = value => proxy.synchronizableSetDirty(ref, value)
    ref.lock = ref.unlock = () => {}
    return ref
  }
  globalThis.__remoteFunctionUnpacker = name => {
    const remote = () => {
      throw new Error('[Worklets] Tried to synchronously call a Remote Function: ' + name)
    }
    remote.__remoteFunction = true
    return remote
  }
  globalThis.__customSerializationRegistry = []
  globalThis.__customSerializableUnpacker = (value, id) => globalThis.__customSerializationRegistry[id].unpack(value)
})()`

const CONSTRUCTORS = '({ Object, Array, Map, Set, Error })'

/** `nativeState` maps JavaScript objects of both contexts to their native state. */
export const installWorklets = ({ phone, context, nativeState, report }) => {
  const uiContext = vm.createContext({})
  const ui = vm.runInContext('globalThis', uiContext)
  const sides = {
    rn: { name: 'rn', global: phone, ...vm.runInContext(CONSTRUCTORS, context) },
    ui: { name: 'ui', global: ui, ...vm.runInContext(CONSTRUCTORS, uiContext) },
  }

  class Serializable {
    constructor(kind, make) {
      this.kind = kind
      this.make = make
    }
  }
  const stateOf = ref => {
    if (ref === undefined) return new Serializable('scalar', () => undefined)
    const state = nativeState.get(ref)
    if (!(state instanceof Serializable))
      throw new Error("[Worklets] Attempted to extract from an Object that wasn't converted to a Serializable.")
    return state
  }
  const proxyOf = side => {
    const wrap = state => {
      const ref = new side.Object()
      ref.__serializableRef = true
      nativeState.set(ref, state)
      return ref
    }
    const scalar = value => wrap(new Serializable('scalar', () => value))
    const entries = object => Object.keys(object).map(key => [key, stateOf(object[key])])
    const objectState = (object, source) => {
      const data = entries(object)
      const native =
        nativeState.get(object) ?? (source && typeof source === 'object' ? nativeState.get(source) : undefined)
      return new Serializable('object', to => {
        const made = new to.Object()
        for (const [key, state] of data) made[key] = state.make(to)
        if (native) nativeState.set(made, native)
        return made
      })
    }
    const retaining = state => {
      const made = new Map()
      return new Serializable(state.kind, to => (made.has(to) ? made.get(to) : made.set(to, state.make(to)).get(to)))
    }
    const array = items => {
      const data = Array.from(items, stateOf)
      return new Serializable('array', to => to.Array.from(data, state => state.make(to)))
    }
    const worklet = object => {
      const state = objectState(object)
      return new Serializable('worklet', to => to.global.__valueUnpacker(state.make(to), 'Worklet'))
    }
    const initializer = object => {
      const state = objectState(object)
      return retaining(new Serializable('initializer', to => to.global.__valueUnpacker(state.make(to), 'Handle')))
    }
    const remote = (fun, name) => {
      const state = new Serializable('function', to => {
        if (to === side) return fun
        const ref = to.global.__remoteFunctionUnpacker(name)
        nativeState.set(ref, state)
        return ref
      })
      return state
    }
    const any = (value, source) => {
      if (value === null || (typeof value !== 'object' && typeof value !== 'function')) return scalar(value)
      if (value.__workletHash !== undefined) return wrap(worklet(value))
      if (value.__init !== undefined) return wrap(initializer(value))
      if (value.__remoteFunction) return value
      if (typeof value === 'function') return wrap(remote(value))
      if (Array.isArray(value)) return wrap(array(value))
      if (nativeState.get(value) instanceof Serializable) return value
      return wrap(objectState(value, source))
    }
    const known = {
      createSerializableLEGACY: any,
      createSerializableString: scalar,
      createSerializableNumber: scalar,
      createSerializableBoolean: scalar,
      createSerializableBigInt: scalar,
      createSerializableUndefined: () => scalar(undefined),
      createSerializableNull: () => scalar(null),
      createSerializableObject: (object, retain, source) =>
        wrap(retain ? retaining(objectState(object, source)) : objectState(object, source)),
      createSerializableHostObject: object => scalar(object),
      createSerializableTurboModuleLike: props => wrap(objectState(props)),
      createSerializableArray: (items, retain) => wrap(retain ? retaining(array(items)) : array(items)),
      createSerializableMap: (keys, values) => {
        const data = Array.from(keys, (key, index) => [stateOf(key), stateOf(values[index])])
        return wrap(new Serializable('map', to => new to.Map(data.map(pair => pair.map(state => state.make(to))))))
      },
      createSerializableSet: values => {
        const data = Array.from(values, stateOf)
        return wrap(new Serializable('set', to => new to.Set(data.map(state => state.make(to)))))
      },
      createSerializableInitializer: object => wrap(initializer(object)),
      createSerializableNonWorkletFunction: (fun, name) => wrap(remote(fun, name)),
      createSerializableError: (name, message, stack) =>
        wrap(new Serializable('error', to => Object.assign(new to.Error(message), { name, stack }))),
      createSerializableRegExp: (pattern, flags) =>
        wrap(new Serializable('pattern', to => new to.global.RegExp(pattern, flags))),
      createSerializableWorklet: object => wrap(retaining(worklet(object))),
      createCustomSerializable: (data, id) => {
        const state = stateOf(data)
        return wrap(new Serializable('custom', to => to.global.__customSerializableUnpacker(state.make(to), id)))
      },
      registerCustomSerializable: (determine, pack, unpack, id) => {
        const make = ref => stateOf(ref).make(sides.ui)
        ui.__customSerializationRegistry[id] = { determine: make(determine), pack: make(pack), unpack: make(unpack) }
      },
      createShareable: (hostId, initial, now, decorateHost, decorateGuest) => {
        const states = { initial: stateOf(initial), host: stateOf(decorateHost), guest: stateOf(decorateGuest) }
        let host
        const state = new Serializable('shareable', to => {
          if (to === sides.ui) {
            host ??= { value: ui.__shareableHostUnpacker(states.initial.make(to), states.host.make(to)) }
            return host.value
          }
          const ref = new to.Object()
          nativeState.set(ref, state)
          return to.global.__shareableGuestUnpacker(hostId, ref, states.guest.make(to))
        })
        return wrap(state)
      },
      createSynchronizable: (value, isFixed) => {
        // Fixed ones hold a plain number or boolean.
        const read = isFixed ? plain => new Serializable('scalar', () => plain) : stateOf
        const cell = { value: read(value), read }
        const state = new Serializable('synchronizable', to => {
          const ref = new to.Object()
          ref.__serializableRef = true
          nativeState.set(ref, state)
          return to.global.__synchronizableUnpacker(ref, isFixed)
        })
        state.cell = cell
        return wrap(state)
      },
      synchronizableGetDirty: ref => stateOf(ref).cell.value.make(side),
      synchronizableGetBlocking: ref => stateOf(ref).cell.value.make(side),
      synchronizableSetBlocking: (ref, value) => {
        const { cell } = stateOf(ref)
        cell.value = cell.read(value)
      },
      synchronizableSetDirty: (ref, value) => known.synchronizableSetBlocking(ref, value),
      synchronizableLock: () => undefined,
      synchronizableUnlock: () => undefined,
      scheduleOnUI: (worklets, args) =>
        onUI(() => {
          const lists = stateOf(args).make(sides.ui)
          for (const [index, work] of stateOf(worklets).make(sides.ui).entries()) work(...lists[index])
        }),
      scheduleOnRN: (fun, args) => onRN(fun, args && stateOf(args)),
      handlePromise: (settle, result) => onRN(settle, array([result])),
      scheduleOnRuntimeWithId: (id, ref) => onUI(stateOf(ref).make(sides.ui)),
      runOnUISync: ref => backFrom(stateOf(ref)),
      runOnRuntimeSyncWithId: (id, ref) => backFrom(stateOf(ref)),
      reportFatalErrorOnJS: (message, stack) => report(`On the UI thread: ${message}\n${stack}`),
      getStaticFeatureFlag: () => false,
      setDynamicFeatureFlag: () => undefined,
      getUIRuntimeHolder: () => new side.Object(),
      getUISchedulerHolder: () => new side.Object(),
    }
    // A worklet returns a serializable, which is unpacked in the caller's context.
    const backFrom = state => {
      try {
        const result = state.make(sides.ui)()
        return result === undefined ? undefined : stateOf(result).make(side)
      } catch (error) {
        // Errors of the other context fail `instanceof Error`.
        throw Object.assign(new side.Error(error.message), { stack: error.stack })
      }
    }
    return known
  }
  const guarded = work => () => {
    try {
      work()
    } catch (error) {
      report(`On the UI thread: ${error?.stack ?? error}`)
    }
  }
  const onUI = work => setImmediate(guarded(work))
  const jobs = []
  const runJobs = () => {
    while (jobs.length) jobs.shift()()
  }

  const uiProxy = proxyOf(sides.ui)
  const onRN = (ref, args) => {
    const [fun, list] = [ref.__remoteFunction ? stateOf(ref).make(sides.rn) : ref, args?.make(sides.rn)]
    setImmediate(() => {
      try {
        fun(...(list ?? []))
      } catch (error) {
        report(error?.stack ?? error)
      }
    })
  }
  const start = performance.now()
  Object.assign(ui, {
    global: ui,
    __RUNTIME_KIND: 2,
    _WORKLET: true,
    _UI: true,
    _IS_FABRIC: true,
    __RUNTIME_NAME: 'UI',
    __DEV__: false,
    __workletsModuleProxy: uiProxy,
    HermesInternal: { enqueueJob: job => (jobs.push(job), queueMicrotask(guarded(runJobs))) },
    __drainMicrotasks: runJobs,
    performance: { now: () => performance.now() - start },
    __nativeRequestAnimationFrame: tell =>
      setTimeout(() => {
        try {
          tell(performance.now() - start)
        } catch (error) {
          report(`In an animation: ${error?.stack ?? error}`)
        }
      }, 16),
    _log: () => undefined,
    _toString: String,
    _beginSection: () => undefined,
    _endSection: () => undefined,
    _createSerializableHostObject: uiProxy.createSerializableHostObject,
    _createSerializableString: uiProxy.createSerializableString,
    _createSerializableNumber: uiProxy.createSerializableNumber,
    _createSerializableBoolean: uiProxy.createSerializableBoolean,
    _createSerializableBigInt: uiProxy.createSerializableBigInt,
    _createSerializableUndefined: uiProxy.createSerializableUndefined,
    _createSerializableNull: uiProxy.createSerializableNull,
    _createSerializableArray: uiProxy.createSerializableArray,
    _createSerializableObject: uiProxy.createSerializableObject,
    _createSerializableWorklet: uiProxy.createSerializableWorklet,
    _createSerializableInitializer: uiProxy.createSerializableInitializer,
    _createSerializableSynchronizable: value => value,
  })
  vm.runInContext(UNPACK_VALUE, uiContext)
  Object.assign(phone, {
    __RUNTIME_KIND: 1,
    _WORKLET: false,
    _IS_FABRIC: true,
    __workletsModuleProxy: proxyOf(sides.rn),
  })
  // Worklets that return to the JS thread are unpacked there too.
  vm.runInContext(UNPACK_VALUE, context)
  const uiParse = vm.runInContext('JSON.parse', uiContext)
  return {
    ui,
    call: (ref, ...args) => stateOf(ref).make(sides.ui)(...args),
    now: ui.performance.now,
    toUI: value => uiParse(JSON.stringify(value)),
  }
}
