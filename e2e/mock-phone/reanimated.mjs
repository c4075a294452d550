import { vague } from './answers.mjs'
import { installWorklets } from './worklets.mjs'

/** Reanimated's native side: its UI thread receives events, measures and animates views. */
export class Reanimated {
  handlers = new Map()
  count = 0

  constructor(phone) {
    const { screen, own } = phone
    this.phone = phone
    this.worklets = installWorklets({
      phone: phone.global,
      context: phone.context,
      nativeState: screen.records,
      report: phone.report,
    })
    phone.global.__reanimatedModuleProxy = vague(
      {
        registerEventHandler: (ref, name, tag) => (this.handlers.set(++this.count, { ref, name, tag }), this.count),
        unregisterEventHandler: id => void this.handlers.delete(id),
        registerSensor: () => -1,
        subscribeForKeyboardEvents: () => ++this.count,
        getStaticFeatureFlag: () => false,
        getSettledUpdates: () => own([]),
        setViewStyle: (tag, style) => screen.node(tag) && screen.animate(screen.node(tag), style),
        getViewProp: async () => undefined,
      },
      () => () => undefined,
    )
    const { ui } = this.worklets
    Object.assign(ui, {
      _updateProps: operations => {
        for (const { shadowNodeWrapper, updates } of operations)
          screen.animate(screen.recordOf(shadowNodeWrapper), JSON.parse(JSON.stringify(updates)))
      },
      _measure: wrapper => {
        const node = screen.node(screen.recordOf(wrapper).tag)
        if (!node) return null
        const [box, { x: pageX, y: pageY, width, height }] = [screen.box(node.tag), screen.place(node)]
        return this.worklets.toUI({ x: box.x, y: box.y, width, height, pageX, pageY })
      },
      _dispatchCommand: (wrapper, name, args) => screen.command(screen.recordOf(wrapper), name, Array.from(args ?? [])),
      _getAnimationTimestamp: () => ui.performance.now(),
      _notifyAboutProgress: () => undefined,
      _notifyAboutEnd: () => undefined,
      _setGestureState: () => undefined,
      _obtainProp: () => '',
      _maybeFlushUIUpdatesQueue: () => undefined,
    })
    // "topScroll" is registered as "onScroll", sometimes prefixed by the view's tag.
    screen.listeners.push((node, type, event) => {
      const name = type.replace(/^top/, 'on')
      this.hear(node.tag, new RegExp(`^(${type}|${node.tag}${name}|${name})$`), { target: node.tag, ...event })
    })
  }

  hear(view, names, event) {
    const { call, now, toUI } = this.worklets
    for (const { ref, name, tag } of [...this.handlers.values()]) {
      if ((tag !== view && tag !== -1) || !names.test(name)) continue
      this.phone.safely(() => call(ref, now(), toUI({ ...event, eventName: name })))
    }
  }
}
