import { BUTTON_BAR, INSETS, isIphone, SIZE } from './device.mjs'
import { isScroll } from './layout.mjs'

const HEIGHT = 300
const MOVES_MS = 250

/** The on-screen keyboard, which covers the app's lower part. */
export class Keyboard {
  height = 0
  /** Covered height, also during the closing animation; what is below can't be pressed. */
  covered = 0
  constructor(phone) {
    this.phone = phone
  }
  /** Upper edge of what covers the app: the keyboard or the navigation buttons. */
  get top() {
    return SIZE.height - Math.max(this.covered, BUTTON_BAR)
  }
  get isClosing() {
    return this.covered > this.height
  }

  show(field) {
    if (field.props.showSoftInputOnFocus !== false) this.move(HEIGHT, field)
  }
  hide() {
    if (this.height) this.move(0)
  }

  /** Notifies React Native and the keyboard library. */
  move(height, field) {
    const { phone } = this
    const isMoving = this.height !== height
    this.height = height
    this.covered = Math.max(this.covered, height)
    const duration = isMoving ? MOVES_MS : 0
    const event = { height, progress: height / HEIGHT, duration, target: field?.tag ?? -1 }
    const name = height ? 'Show' : 'Hide'
    if (field) this.tellField(field)
    phone.emit(`KeyboardController::keyboardWill${name}`, event)
    const endCoordinates = {
      screenX: 0,
      screenY: SIZE.height - height,
      width: SIZE.width,
      height: isIphone ? height : height && height - INSETS.bottom,
    }
    const frame = { endCoordinates, easing: 'keyboard', duration }
    // Android notifies React Native once, at the start of the animation.
    if (isMoving) phone.emit(isIphone ? `keyboardWill${name}` : `keyboardDid${name}`, frame)
    this.tell('topKeyboardMoveStart', event)
    const end = () => {
      if (this.height !== height) return
      this.covered = height
      if (isMoving) this.tell('topKeyboardMove', event)
      this.tell('topKeyboardMoveEnd', event)
      phone.emit(`KeyboardController::keyboardDid${name}`, event)
      if (isIphone && isMoving) phone.emit(`keyboardDid${name}`, frame)
    }
    // Pending work of the UI thread comes first, even if the JS thread was busy.
    phone.after(duration, () => setImmediate(() => phone.safely(end)))
  }
  tellAgain() {
    const { focused } = this.phone.screen.fields
    if (focused) this.tellField(focused)
    this.phone.emit('KeyboardController::layoutDidSynchronize')
  }
  tellField(field) {
    const { screen } = this.phone
    const [box, place] = [screen.box(field.tag), screen.place(field)]
    let holder = screen.parent(field)
    while (holder && !isScroll(holder)) holder = screen.parent(holder)
    const layout = { ...box, absoluteX: place.x, absoluteY: place.y }
    this.tell('topFocusedInputLayoutChanged', { target: field.tag, parentScrollViewTarget: holder?.tag ?? -1, layout })
    const caret = { x: 0, y: box.height, position: 0 }
    this.tell('topFocusedInputSelectionChanged', { target: field.tag, selection: { start: caret, end: caret } })
  }
  tell(type, event) {
    const { screen } = this.phone
    for (const { node } of screen.layout.entries.values())
      if (node.name === 'KeyboardControllerView') screen.send(node, type, event)
  }

  module = {
    viewPositionInWindow: async tag => this.phone.own(this.phone.screen.place(this.phone.screen.node(tag))),
    dismiss: () => this.phone.screen.fields.blur(),
  }
}
