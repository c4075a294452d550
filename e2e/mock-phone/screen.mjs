import vm from 'node:vm'

import { INSETS, isIphone, SIZE } from './device.mjs'
import { Fields } from './fields.mjs'
import { isModal, isScroll, Layout } from './layout.mjs'
import { measuresOf } from './measures.mjs'
import { Modals } from './modals.mjs'
import { addressIn } from './photos.mjs'
import { Scrolling, START } from './scrolling.mjs'

/**
 * The laid-out view tree of the latest commit. A view is a record of tag, name, properties, children, and `look`, which
 * merges the style with running animations. The app holds an empty object as a handle for each.
 */
export class Screen {
  roots = []
  fields = new Fields(this)
  scrolling = new Scrolling(this)
  modals = new Modals(this)
  layout = new Layout(this.fields.textOf)
  records = new WeakMap()
  animated = new Map()
  met = new Map()
  pictures = new Map()
  /** Counts all changes, to detect when the screen is idle. */
  changes = 0
  /** Called for every event that is sent to a view. */
  listeners = []

  constructor(phone) {
    this.phone = phone
    this.measures = measuresOf(this)
  }

  recordOf = wrapper => this.records.get(wrapper) ?? wrapper
  lookOf = ({ tag, props }) => (this.animated.has(tag) ? { ...props, ...this.animated.get(tag) } : props)
  wrap(record) {
    record.look = this.lookOf(record)
    record.wrapper = vm.runInContext('({})', this.phone.context)
    this.records.set(record.wrapper, record)
    return record.wrapper
  }

  /** The native UI manager that React calls. */
  renderer() {
    const list = children => Array.from(children ?? [], this.recordOf)
    const clone = (wrapper, changes) => this.wrap({ ...this.recordOf(wrapper), ...changes })
    const merged = (wrapper, props) => ({ ...this.recordOf(wrapper).props, ...props })
    return {
      createNode: (tag, name, root, props, handle) =>
        this.wrap({ tag, name, props: { ...props }, handle, children: [] }),
      cloneNode: wrapper => clone(wrapper, {}),
      cloneNodeWithNewChildren: (wrapper, children) => clone(wrapper, { children: list(children) }),
      cloneNodeWithNewProps: (wrapper, props) => clone(wrapper, { props: merged(wrapper, props) }),
      cloneNodeWithNewChildrenAndProps: (wrapper, ...rest) =>
        clone(wrapper, { children: rest.length > 1 ? list(rest[0]) : [], props: merged(wrapper, rest.at(-1)) }),
      createChildSet: () => [],
      appendChild: (parent, child) => (this.recordOf(parent).children.push(this.recordOf(child)), parent),
      appendChildToSet: (set, child) => void set.push(this.recordOf(child)),
      completeRoot: (root, set) => this.show(list(set)),
      registerEventHandler: handler => void (this.handler = handler),
      setNativeProps: (wrapper, props) => this.animate(this.recordOf(wrapper), props),
      dispatchCommand: (wrapper, name, args) => this.command(this.recordOf(wrapper), name, args),
      findShadowNodeByTag_DEPRECATED: tag => this.node(tag)?.wrapper ?? null,
      unstable_DefaultEventPriority: 16,
      unstable_DiscreteEventPriority: 2,
      unstable_ContinuousEventPriority: 8,
      unstable_IdleEventPriority: 268435456,
      unstable_getCurrentEventPriority: () => this.priority ?? 16,
      ...this.measures,
    }
  }

  node = tag => this.layout.entries.get(tag)?.node
  box = tag => this.layout.entries.get(tag)?.box
  parent = node => this.layout.entries.get(node.tag)?.parent

  /** A view's position on the screen; without motion it ignores scrolling and transforms. */
  place(node, withMotion = true) {
    const own = this.box(node.tag)
    if (!own) return undefined
    const at = isModal(node) ? { x: 0, y: 0 } : { x: own.x, y: own.y }
    for (let each = node; each; each = this.parent(each)) {
      if (withMotion) this.move(at, each)
      const parent = this.parent(each)
      if (!parent || isModal(each)) break
      const [box, offset] = [this.box(parent.tag), withMotion ? this.scrolling.offsetOf(parent) : START]
      at.x += (isModal(parent) ? 0 : box.x) - offset.x
      at.y += (isModal(parent) ? 0 : box.y) - offset.y
    }
    return { ...at, width: own.width, height: own.height }
  }
  move(at, { tag, look }) {
    const length = (value, whole) =>
      Number.parseFloat(value) * (String(value).endsWith('%') ? this.box(tag)[whole] / 100 : 1)
    for (const { translateX = 0, translateY = 0 } of [look.transform].flat().filter(Boolean)) {
      at.x += length(translateX, 'width')
      at.y += length(translateY, 'height')
    }
  }

  show(roots) {
    this.roots = roots
    this.arrange()
  }
  arrange() {
    this.changes++
    const changed = this.layout.calculate(this.roots)
    for (const node of changed.filter(isScroll)) {
      this.scrolling.begin(node)
      this.scrolling.keepField(node, this.layout.entries.get(node.tag).before)
    }
    // Layout events are sent after React has committed.
    setImmediate(() => {
      for (const { tag, props } of changed) {
        const node = props.onLayout && this.node(tag)
        if (node) this.send(node, 'topLayout', { layout: this.box(tag) })
      }
    })
    this.modals.follow()
    this.meet(this.roots)
    this.fields.leaveIfGone()
  }
  /** Sets properties directly, bypassing React, as animations and `setNativeProps` do. */
  animate(node, props) {
    const now = this.node(node.tag) ?? node
    this.animated.set(node.tag, { ...this.animated.get(node.tag), ...props })
    now.look = this.lookOf(now)
    const entry = this.layout.entries.get(node.tag)
    if (entry) this.layout.style(entry, now)
    this.next ??= setImmediate(() => {
      this.next = undefined
      this.phone.safely(() => this.arrange())
    })
  }

  /** Sends the events that native views emit on mount. */
  meet(nodes) {
    for (const node of nodes) {
      const before = this.met.get(node.tag)
      if (before?.node === node) continue
      const picture = /Image/.test(node.name) ? JSON.stringify(node.props.source ?? node.props.src) : undefined
      this.met.set(node.tag, { node, picture, since: before?.since ?? Date.now() })
      if (!before) this.greet(node)
      this.modals.meet(node)
      if (picture !== before?.picture) this.loadPicture(node)
      this.meet(node.children)
    }
  }
  greet(node) {
    const soon = (ms, type, event, to = () => node) => this.phone.after(ms, () => to() && this.send(to(), type, event))
    if (/^RNS(Modal)?Screen$/.test(node.name)) {
      soon(10, 'topWillAppear')
      soon(300, 'topAppear')
      soon(320, 'topFinishTransitioning', {}, () => this.parent(node))
    }
    // iOS 26 turns it on by default, and the back swipe then takes every horizontal drag.
    if (this.parent(node)?.name === 'RNSScreenStack' && node.props.fullScreenSwipeEnabled !== 'false')
      this.phone.report(`The back swipe of ${node.props.screenId} starts anywhere on the screen.`)
    if (!isIphone && node.props.screenOrientation)
      this.phone.report(`${node.props.screenId} sets an orientation, which Android's screens never take back.`)
    if (node.name === 'RNCSafeAreaProvider')
      soon(0, 'topInsetsChange', { insets: INSETS, frame: { x: 0, y: 0, ...SIZE } })
  }
  loadPicture(node) {
    const source = [node.props.source ?? node.props.src].flat()[0]
    const uri = addressIn(source)
    if (!uri) return
    if (!this.pictures.has(uri)) this.pictures.set(uri, this.phone.network.findPicture(uri))
    void this.pictures.get(uri).then(({ problem, ...size }) => {
      if (!this.node(node.tag)) return
      if (problem) this.phone.warnings.add(`The picture ${uri} doesn't load: ${problem}`)
      this.send(node, 'topLoadStart')
      if (problem) this.send(node, 'topError', { error: problem })
      else this.send(node, 'topLoad', { cacheType: 'none', source: { ...size, ...(source.uri && source), url: uri } })
      this.send(node, 'topLoadEnd')
    })
  }

  send(node, type, event = {}, priority = 16) {
    const now = this.node(node.tag) ?? node
    this.priority = priority
    this.phone.safely(() => this.handler(now.handle, type, this.phone.own({ target: now.tag, ...event })))
    this.priority = 16
    for (const listener of this.listeners) listener(now, type, event)
  }
  command(node, name, args = []) {
    if (name === 'focus') this.fields.focus(node)
    if (name === 'blur') this.fields.blur()
    if (name === 'synchronizeFocusedInputLayout') this.phone.keyboard.tellAgain()
    if (name === 'setTextAndSelection' && args[1] != null) this.fields.set(node, args[1])
    if (name === 'scrollTo') this.phone.after(0, () => this.scrolling.to(node, { x: args[0], y: args[1] }))
    if (name === 'scrollToEnd') this.phone.after(0, () => this.scrolling.to(node, { x: Infinity, y: Infinity }))
  }
}
