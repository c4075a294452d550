import { layersOf } from './user.mjs'

/** State of the text fields: their texts and the focused one. */
export class Fields {
  typed = new Map()
  changes = 0

  constructor(screen) {
    this.screen = screen
  }

  /** The app's `value` replaces the typed text whenever it changes. */
  textOf = ({ tag, props }) => {
    const typed = this.typed.get(tag)
    return (typed?.from === props.text ? typed?.text : undefined) ?? props.text ?? props.defaultValue ?? ''
  }
  set(node, text) {
    this.typed.set(node.tag, { text, from: node.props.text })
  }
  write(tag, char) {
    const node = this.screen.node(tag)
    const text = this.textOf(node) + char
    this.set(node, text)
    this.screen.send(node, 'topKeyPress', { key: char }, 2)
    this.screen.send(node, 'topChange', { text, eventCount: ++this.changes }, 2)
  }

  get focused() {
    return this.focusedTag === undefined ? undefined : this.screen.node(this.focusedTag)
  }
  focus(node) {
    if (this.focusedTag !== node.tag) {
      this.leave()
      this.focusedTag = node.tag
      this.screen.send(node, 'topFocus', {}, 2)
      this.screen.scrolling.show(node)
    }
    this.screen.phone.keyboard.show(node)
  }
  blur() {
    this.leave()
    this.screen.phone.keyboard.hide()
  }
  /** Closes the keyboard when the focused field is removed or covered by another screen. */
  leaveIfGone() {
    if (this.focusedTag !== undefined && !this.isThere(this.focused)) this.blur()
  }
  isThere(node) {
    const holder = node && this.screen.parent(node)
    return holder
      ? layersOf(holder).includes(holder.children.find(({ tag }) => tag === node.tag)) && this.isThere(holder)
      : Boolean(node)
  }
  leave() {
    const { focused } = this
    this.focusedTag = undefined
    if (!focused) return
    this.screen.send(focused, 'topEndEditing', { text: this.textOf(focused) }, 2)
    this.screen.send(focused, 'topBlur', {}, 2)
  }
}
