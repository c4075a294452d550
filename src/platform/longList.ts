import { RecyclerViewManager } from '@shopify/flash-list/dist/recyclerview/RecyclerViewManager'

export { FlashList, type FlashListRef } from '@shopify/flash-list'

// A list that has just become shorter still draws and measures rows that are gone, and would take the app down with it
// (Shopify/flash-list #2440, tried with 2.0.2).
const { getRenderStack } = RecyclerViewManager.prototype

RecyclerViewManager.prototype.getRenderStack = function () {
  const rows = getRenderStack.call(this)
  const { length } = this.props.data ?? []
  const isGone = ({ index }: { index: number }) => index >= length
  return [...rows.values()].some(isGone) ? new Map([...rows].filter(([, row]) => !isGone(row))) : rows
}

RecyclerViewManager.prototype.getLayout = function (index) {
  return this.tryGetLayout(index) ?? { x: 0, y: 0, width: 0, height: 0 }
}
