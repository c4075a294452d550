import { isIphone } from './device.mjs'
import { isModal } from './layout.mjs'

const MOVES_MS = isIphone ? 400 : 20

/** The windows that lie over the screens. An iPhone's tells when it has gone, and until then nothing else can be shown in its place. */
export class Modals {
  /** By tag: those that are there, also on their way out. */
  open = new Map()

  constructor(screen) {
    this.screen = screen
  }

  holdersOf = node => {
    const holder = this.screen.parent(node)
    return holder ? [holder.tag, ...this.holdersOf(holder)] : []
  }
  isShown = tag => Boolean(this.screen.node(tag)?.props.visible)

  /** Hears of each view that is new or has changed. */
  meet(node) {
    if (!isModal(node) || !node.props.visible || this.open.get(node.tag)?.isLeaving === false) return
    const holders = this.holdersOf(node)
    const others = [...this.open.keys()].filter(tag => !holders.includes(tag))
    const { phone } = this.screen
    if (isIphone && others.length)
      phone.report(`An iPhone shows no modal beside another: ${node.props.accessibilityLabel ?? 'one without a name'}`)
    this.open.set(node.tag, { isLeaving: false })
    phone.after(MOVES_MS, () => this.isShown(node.tag) && this.screen.send(node, 'topShow'))
  }
  /** Looks after each change for those that have to go. */
  follow() {
    for (const [tag, modal] of this.open) {
      if (modal.isLeaving || this.isShown(tag)) continue
      modal.isLeaving = true
      this.screen.phone.after(MOVES_MS, () => {
        if (this.open.get(tag) === modal) this.open.delete(tag)
        const node = this.screen.node(tag)
        if (node) this.screen.send(node, 'topDismiss')
      })
    }
  }
}
