import { setTimeout as wait } from 'node:timers/promises'

import { BUTTON_BAR, isIphone, SIZE } from './device.mjs'
import { isInput, isModal, isScroll, isText } from './layout.mjs'

const REQUEST_TIMEOUT_MS = 60_000
/** New screens ignore presses for a moment. */
const SETTLE_MS = 700
/** Delay before a press on something that has just appeared. */
const READS_MS = 800
// Glyphs of the icon font have no text.
const GLYPHS = /[\ue000-\uf8ff]/g

/** True if neither the view nor its content is visible. */
export const isHidden = ({ name, look, props }) =>
  look.display === 'none' ||
  look.opacity === 0 ||
  (props.activityState === 0 && /^RNSScreen/.test(name)) ||
  /^RNSScreenStackHeader/.test(name)
/** Children in drawing order: Android raises views with elevation, and a stack shows its top screen. */
export const layersOf = node => {
  const rank = ({ look }) => [(!isIphone && look.elevation) || 0, look.zIndex ?? 0]
  const layers = [...node.children].sort((one, other) => {
    const [a, b] = [rank(one), rank(other)]
    return a[0] - b[0] || a[1] - b[1]
  })
  const top = layers.at(-1)
  if (node.name !== 'RNSScreenStack' || /transparent/i.test(top?.props.stackPresentation ?? '')) return layers
  return layers.filter(child => isModal(child) || child === top)
}

const slopOf = ({ hitSlop }) => {
  const all = typeof hitSlop === 'number' ? hitSlop : 0
  return { top: all, left: all, right: all, bottom: all, ...(typeof hitSlop === 'object' && hitSlop) }
}
const isClipping = node => isScroll(node) || node.look.overflow === 'hidden'
const rightOf = ({ x, width }) => x + width
const bottomOf = ({ y, height }) => y + height

/**
 * Simulates the user: finds controls by their text and presses them at their position. A "path" is a view with all its
 * ancestors, from inside to outside.
 */
export class User {
  constructor(phone) {
    this.phone = phone
    this.screen = phone.screen
  }

  textOf = node =>
    node.name === 'RCTRawText' ? String(node.props.text ?? '') : node.children.map(this.textOf).join('')
  /** The accessible name of a view. */
  nameOf = node => {
    if (/^no/.test(node.props.importantForAccessibility ?? '')) return ''
    if (isText(node)) return this.textOf(node)
    return node.props.accessibilityLabel ?? node.children.map(this.nameOf).filter(Boolean).join(' ')
  }
  says(node, wanted) {
    const { accessible, accessibilityLabel, placeholder } = node.props
    const texts = [accessibilityLabel, placeholder]
    if (isText(node)) texts.push(this.textOf(node))
    if (isInput(node)) texts.push(this.screen.fields.textOf(node))
    if (accessible && !accessibilityLabel) texts.push(this.nameOf(node).replace(GLYPHS, '').trim())
    return texts.some(text => text != null && (wanted instanceof RegExp ? wanted.test(text) : text === wanted))
  }

  /** Paths of all visible views, from bottom to top. */
  *paths(nodes = this.screen.roots, holders = []) {
    for (const node of nodes) {
      if (isHidden(node)) continue
      const path = [node, ...holders]
      yield path
      if (!isText(node) || node.children.some(child => !/^RCT(Raw|Virtual)Text$/.test(child.name)))
        yield* this.paths(layersOf(node), path)
    }
  }
  /** True if a screen reader reaches the view. */
  isReadable = path =>
    path.every(({ props }) =>
      isIphone ? !props.accessibilityElementsHidden : props.importantForAccessibility !== 'no-hide-descendants',
    )
  /** True if any part of the view is on the screen and not clipped. */
  isInView([node, ...holders]) {
    const at = this.screen.place(node)
    const isIn = area => rightOf(at) > area.x && bottomOf(at) > area.y && at.x < rightOf(area) && at.y < bottomOf(area)
    const modal = holders.findIndex(isModal)
    const clipping = (modal < 0 ? holders : holders.slice(0, modal)).filter(isClipping)
    return Boolean(at) && isIn({ x: 0, y: 0, ...SIZE }) && clipping.every(each => isIn(this.screen.place(each)))
  }
  findAll(wanted, role) {
    const isWanted = ({ props }) => !role || props.role === role || props.accessibilityRole === role
    const found = [...this.paths()].filter(([node]) => isWanted(node) && this.says(node, wanted))
    // iOS announces tabs as buttons with their position: "Trips, tab, 4 of 6".
    if (!found.length && isIphone && role === 'tab') return this.findAll(new RegExp(`^${wanted}, tab, `), 'button')
    const inView = found.filter(path => this.isInView(path))
    return inView.length ? inView : found
  }
  /** All visible texts, from bottom to top. */
  texts() {
    const written = [...this.paths()].filter(path => (isText(path[0]) || isInput(path[0])) && this.isInView(path))
    return written
      .map(([node]) =>
        isText(node) ? this.textOf(node) : `[${this.screen.fields.textOf(node) || node.props.placeholder}]`,
      )
      .filter(text => text?.trim())
  }

  /** Waits for a text, a label or a placeholder. Fails at once when the app reports an error. */
  sees = async (wanted, role) => {
    const end = Date.now() + REQUEST_TIMEOUT_MS
    while (Date.now() < end && !this.phone.problems.length) {
      const found = this.findAll(wanted, role)
      if (found.length) return found
      await wait(50)
    }
    throw new Error(`${wanted} never came into view.`)
  }

  /** Path of the topmost pressable view at a position. */
  at(x, y, nodes = this.screen.roots, holders = []) {
    let hit
    // A modal is above all later siblings.
    const take = path => {
      if (path && (path.some(isModal) || !hit?.some(isModal))) hit = path
    }
    for (const node of nodes) {
      const { pointerEvents } = node.props
      const at = isHidden(node) || pointerEvents === 'none' ? undefined : this.screen.place(node)
      if (!at) continue
      const slop = slopOf(node.props)
      const isInside =
        x >= at.x - slop.left &&
        y >= at.y - slop.top &&
        x <= rightOf(at) + slop.right &&
        y <= bottomOf(at) + slop.bottom
      const path = [node, ...holders]
      if (isInside && pointerEvents !== 'box-none') take(path)
      const canHold = !isText(node) && pointerEvents !== 'box-only' && (isInside || !isClipping(node))
      if (canHold) take(this.at(x, y, layersOf(node), path))
    }
    return hit
  }
  middleOf(node) {
    const { x, y, width, height } = this.screen.place(node)
    const within = (value, most) => Math.min(Math.max(value, 1), most - 1)
    return [within(x + width / 2, SIZE.width), within(y + height / 2, SIZE.height)]
  }
  controlOf = path => path.find(node => node.props.accessible || isInput(node)) ?? path[0]
  /** True if a touch on its centre reaches the view. */
  isFree = path => {
    if (!this.screen.box(path[0].tag) || this.controlOf(path).props.accessibilityState?.disabled) return false
    const [x, y] = this.middleOf(path[0])
    const hit = y < this.phone.keyboard.top && this.isInView(path) && this.at(x, y)
    return Boolean(hit) && hit.some(({ tag }) => tag === this.controlOf(path).tag || tag === path[0].tag)
  }

  /** True if the navigation buttons cover a text or control, even with everything around it scrolled to its end. */
  isBelowButtons = path => {
    const [node, ...holders] = path
    if (!isText(node) && !(node.props.accessible && node.props.onClick)) return false
    if (!BUTTON_BAR || !this.isInView(path)) return false
    const left = holders.filter(isScroll).map(holder => this.screen.scrolling.leftBelow(holder))
    const bottom = bottomOf(this.screen.place(node)) - left.reduce((sum, each) => sum + each, 0)
    return bottom > SIZE.height - BUTTON_BAR + 1 && this.at(...this.middleOf(node))?.some(({ tag }) => tag === node.tag)
  }
  /** Fails if the navigation buttons cover anything for good. */
  checkLowerEdge() {
    const covered = [...this.paths()].filter(this.isBelowButtons).map(([node]) => this.nameOf(node))
    if (covered.length) throw new Error(`The navigation buttons cover ${covered.join(', ')}.`)
  }

  isRead = ([{ tag }]) => Date.now() - this.screen.met.get(tag).since > READS_MS
  /** True if the view can be reached and has stopped moving. */
  isAtRest = async path => {
    const before = String(this.middleOf(path[0]))
    // The page can scroll back once the keyboard has closed, which would cancel the press.
    const isClosing = this.phone.keyboard.isClosing
    await wait(50)
    return !isClosing && this.isRead(path) && this.isFree(path) && String(this.middleOf(path[0])) === before
  }
  /** Scrolls to a control and presses it. Fails if it is covered. */
  press = async (wanted, role) => {
    const find = async () => {
      const found = await this.sees(wanted, role)
      return found.find(this.isFree) ?? found[0]
    }
    let path = await find()
    if (!this.isFree(path)) {
      await this.reveal(path)
      path = await find()
    }
    const end = Date.now() + REQUEST_TIMEOUT_MS
    while (!(await this.isAtRest(path)) && Date.now() < end) {
      path = await find()
      if (!this.isFree(path)) this.phone.keyboard.hide()
    }
    if (!this.isFree(path)) throw new Error(`${wanted} is covered, out of reach or switched off.`)
    await this.touch(...this.middleOf(path[0]))
    await wait(SETTLE_MS)
  }
  async touch(x, y) {
    const path = this.at(x, y)
    const [node] = path
    const box = this.screen.place(node)
    const touch = { identifier: 0, target: node.tag, pageX: x, pageY: y, locationX: x - box.x, locationY: y - box.y }
    const send = (type, touches) => {
      const changed = { ...touch, timestamp: performance.now(), force: 1 }
      const event = { ...changed, changedTouches: [changed] }
      this.screen.send(
        node,
        type,
        { ...event, touches: touches ? [changed] : [], targetTouches: touches ? [changed] : [] },
        2,
      )
    }
    send('topTouchStart', true)
    await wait(60)
    send('topTouchEnd', false)
    this.phone.gestures.tap(path, touch)
    const field = path.find(isInput)
    if (field && field.props.editable !== false) this.screen.fields.focus(field)
  }
  async reveal([node, ...holders]) {
    for (const holder of holders.filter(isScroll)) {
      const [at, box, from] = [
        this.screen.place(node),
        this.screen.place(holder),
        this.screen.scrolling.offsetOf(holder),
      ]
      const to = /Horizontal/.test(holder.name)
        ? { x: from.x + at.x + at.width / 2 - box.x - box.width / 2 }
        : { y: from.y + at.y + at.height / 2 - box.y - box.height / 2 }
      this.screen.scrolling.to(holder, to, { byFinger: true })
      await wait(150)
    }
  }

  focus = async wanted => {
    const field = await this.findField(wanted)
    this.screen.fields.focus(field)
    await wait(SETTLE_MS)
    await this.seesField(field, wanted)
  }
  /** Types into a field, found by its own name or a text beside it, key by key. */
  type = async (wanted, text) => {
    const field = await this.findField(wanted)
    this.screen.fields.focus(field)
    await wait(50)
    for (const char of text) {
      this.screen.fields.write(field.tag, char)
      await wait(5)
    }
    await wait(100)
    await this.seesField(field, wanted)
  }
  /** Fails if the keyboard covers the field. */
  async seesField(field, wanted) {
    const isAboveKeyboard = () => {
      const at = this.screen.place(field)
      return !at || (at.y >= 0 && bottomOf(at) <= this.phone.keyboard.top)
    }
    const end = Date.now() + REQUEST_TIMEOUT_MS
    while (!isAboveKeyboard() && Date.now() < end) await wait(50)
    if (!isAboveKeyboard()) throw new Error(`The keyboard covers ${wanted}.`)
  }
  findField = async wanted => {
    const found = await this.sees(wanted)
    const path = found.find(this.isFree) ?? found[0]
    if (!this.isFree(path)) await this.reveal(path)
    const field = path.find(isInput) ?? path.map(this.fieldIn).find(Boolean)
    if (!field) throw new Error(`${wanted} is no field.`)
    return field
  }
  fieldIn = node => [...this.paths([node])].map(([each]) => each).find(isInput)

  /** Scrolls the top screen. */
  scroll = async by => {
    const view = [...this.paths()].findLast(
      path =>
        isScroll(path[0]) &&
        !/Horizontal/.test(path[0].name) &&
        this.isInView(path) &&
        this.screen.scrolling.canScroll(path[0]),
    )?.[0]
    if (!view) throw new Error('Nothing here scrolls.')
    const { y } = this.screen.scrolling.offsetOf(view)
    this.screen.scrolling.to(view, { y: y + by }, { byFinger: true })
    await wait(300)
  }
  back = async () => {
    const modal = [...this.paths()].map(([node]) => node).findLast(isModal)
    if (this.phone.keyboard.height) this.phone.keyboard.hide()
    else if (isIphone) await this.leave()
    else if (modal) this.screen.send(modal, 'topRequestClose')
    else this.phone.emit('hardwareBackPress')
    await wait(SETTLE_MS)
  }

  /** True if a swipe from an iPhone's edge closes a screen. A stack that ignores it leaves it to the one around it. */
  canSwipeBack = () =>
    [...this.paths()].some(
      ([{ name, children }]) =>
        name === 'RNSScreenStack' && children.length > 1 && children.at(-1).props.gestureEnabled !== false,
    )
  /** iPhones have no back key, so this presses the topmost back control. */
  async leave() {
    const isWayBack = path =>
      /^(Back|Close|Cancel|Bottom sheet backdrop)$/.test(this.nameOf(path[0]).replace(GLYPHS, '').trim())
    const found = [...this.paths()].findLast(path => path[0].props.accessible && isWayBack(path) && this.isFree(path))
    if (!found) throw new Error('Nothing here leads back.')
    await this.touch(...this.middleOf(found[0]))
  }

  /** Waits until the screen has stopped changing. */
  settle = async () => {
    let before
    for (let left = 20; left && before !== this.screen.changes; left--) {
      before = this.screen.changes
      await wait(SETTLE_MS)
    }
  }

  waitUntil = async (isDone, problem) => {
    const end = Date.now() + REQUEST_TIMEOUT_MS
    while (!(await isDone())) {
      if (Date.now() > end) throw new Error(problem)
      await wait(50)
    }
  }
  /** Waits for an alert and presses one of its buttons. */
  answer = async (title, button = 'Positive') => {
    await this.waitUntil(() => this.phone.alerts.some(alert => alert.title === title), `No alert said "${title}".`)
    const index = this.phone.alerts.findIndex(alert => alert.title === title)
    const [alert] = this.phone.alerts.splice(index, 1)
    alert.press(button)
    await wait(SETTLE_MS)
  }
  /** Pays in the payment provider's sheet, or closes it without a name. */
  payInSheet = async holderName => {
    const { paymentSheet } = this.phone
    await this.waitUntil(() => paymentSheet.isOpen, 'The payment sheet never opened.')
    if (holderName) paymentSheet.submit(holderName)
    else paymentSheet.cancel()
    await wait(SETTLE_MS)
  }
  /** Waits for a bank's page, and passes its check or leaves it. */
  answerBank = async isPassed => {
    const { paymentSheet } = this.phone
    await this.waitUntil(() => paymentSheet.isAtBank, "The bank's page never opened.")
    if (isPassed) paymentSheet.passBankCheck()
    else paymentSheet.leaveBankPage()
    await wait(SETTLE_MS)
  }
}
