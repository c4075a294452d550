import { isIphone } from './device.mjs'
import { isModal } from './layout.mjs'

const MOVES_MS = isIphone ? 400 : 20

/** Native modals. iOS reports when one has closed, and shows no other until then. */
export class Modals {
  /** Open and closing modals, by tag. */
  open = new Map()

  constructor(screen) {
    this.screen = screen
  }

  holdersOf = node => {
    const holder = this.screen.parent(node)
    return holder ? [holder.tag, ...this.holdersOf(holder)] : []
  }
  isShown = tag => Boolean(this.screen.node(tag)?.props.visible)

  /** Called for each new or changed view. */
  meet(node) {
    if (!isModal(node) || !node.props.visible || this.open.get(node.tag)?.isLeaving === false) return
    const holders = this.holdersOf(node)
    const others = [...this.open.keys()].filter(tag => !holders.includes(tag))
    const { phone } = this.screen
    if (isIphone && others.length)
      phone.report(`An iPhone shows no modal beside another: ${node.props.accessibilityLabel ?? 'one without a name'}`)
    this.open.set(node.tag, { isLeaving: false })
    // An iPhone refuses a modal above the payment provider's sheet, and doesn't open it later.
    if (isIphone && phone.paymentSheet.isOpen) return this.screen.animate(node, { display: 'none' })
    phone.after(MOVES_MS, () => this.isShown(node.tag) && this.screen.send(node, 'topShow'))
  }
  /** Called after each commit, to find removed modals. */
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
