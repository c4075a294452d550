import { isIphone } from './device.mjs'
import { isScroll } from './layout.mjs'

export const START = { x: 0, y: 0 }

/** Scroll positions of the screen. */
export class Scrolling {
  offsets = new Map()

  constructor(screen) {
    this.screen = screen
  }

  offsetOf = ({ tag }) => this.offsets.get(tag) ?? START
  begin({ tag, props }) {
    if (props.contentOffset && !this.offsets.has(tag)) this.offsets.set(tag, { ...START, ...props.contentOffset })
  }
  sizesOf(node) {
    const { width, height } = this.screen.box(node.children[0]?.tag) ?? { width: 0, height: 0 }
    return { box: this.screen.box(node.tag), content: { width, height }, room: this.roomBelow(node) }
  }
  /** Extra scroll range below the content, such as the keyboard's height. */
  roomBelow = node =>
    (isIphone ? node.look.contentInset?.bottom : this.screen.parent(node)?.look.contentInsetBottom) ?? 0
  canScroll(node) {
    const { box, content, room } = this.sizesOf(node)
    return content.height + room > box.height + 1
  }
  /** Distance to the lower end of the content. */
  leftBelow(node) {
    const { box, content, room } = this.sizesOf(node)
    return Math.max(0, content.height + room - box.height - this.offsetOf(node).y)
  }
  /** Android keeps the focused field in view when its scroll view shrinks. */
  keepField(view, before) {
    const { focused } = this.screen.fields
    if (!before || !focused || this.holderOf(focused)?.tag !== view.tag) return
    if (this.screen.place(focused).y - this.screen.place(view).y < before.height) this.show(focused)
  }
  holderOf(node) {
    let holder = this.screen.parent(node)
    while (holder && !(isScroll(holder) && !/Horizontal/.test(holder.name))) holder = this.screen.parent(holder)
    return holder
  }
  /** Scrolls a field fully into view, as Android does on focus. */
  show(field) {
    const view = this.holderOf(field)
    if (!view) return
    const [at, box] = [this.screen.place(field), this.screen.place(view)]
    const above = Math.max(0, box.y - at.y)
    const below = Math.max(0, at.y + at.height - box.y - box.height)
    if (above || below)
      this.screen.phone.after(0, () => this.to(view, { y: this.offsetOf(view).y + (below || -above) }))
  }
  /** Scrolls within the content's range. Returns whether the position changed. */
  to(view, wanted, { byFinger = false } = {}) {
    const node = this.screen.node(view.tag)
    if (!node) return false
    const { box, content, room } = this.sizesOf(node)
    const from = this.offsetOf(node)
    const { x, y } = { ...from, ...wanted }
    const end = {
      x: Math.max(0, Math.min(x, content.width - box.width)),
      y: Math.max(0, Math.min(y, content.height + room - box.height)),
    }
    const emit = type =>
      this.screen.send(
        node,
        type,
        {
          contentOffset: this.offsetOf(node),
          contentSize: content,
          layoutMeasurement: { width: box.width, height: box.height },
          contentInset: { top: 0, left: 0, right: 0, bottom: isIphone ? room : 0 },
          zoomScale: 1,
          velocity: START,
        },
        8,
      )
    if (byFinger) emit('topScrollBeginDrag')
    // iPhones follow the finger beyond the top and bounce back.
    const isBouncing = isIphone && byFinger && y < 0 && node.props.bounces !== false
    if (isBouncing) {
      this.offsets.set(node.tag, { x: end.x, y })
      emit('topScroll')
    }
    this.offsets.set(node.tag, end)
    const isMoving = isBouncing || from.x !== end.x || from.y !== end.y
    if (isMoving) emit('topScroll')
    if (byFinger) emit('topScrollEndDrag')
    if (byFinger) emit('topMomentumScrollBegin')
    emit('topMomentumScrollEnd')
    return isMoving
  }
}
