import { RecyclerViewManager } from '@shopify/flash-list/dist/recyclerview/RecyclerViewManager'
import { Platform } from 'react-native'

export { FlashList, type FlashListRef } from '@shopify/flash-list'

type Rows = ReturnType<typeof RecyclerViewManager.prototype.getRenderStack>

const { getRenderStack } = RecyclerViewManager.prototype
const { entries } = Map.prototype as Rows

/** The list reuses its rows, which then stand anywhere on a web page. Tab and screen readers go by their order there. */
const inOrder = function (this: Rows) {
  return [...entries.call(this)].sort(([, one], [, other]) => one.index - other.index).values()
}

// A list that has just become shorter still draws and measures rows that are gone, and would take the app down with it
// (Shopify/flash-list #2440, tried with 2.0.2).
RecyclerViewManager.prototype.getRenderStack = function () {
  const rows = getRenderStack.call(this)
  const { length } = this.props.data ?? []
  const isGone = ({ index }: { index: number }) => index >= length
  const left = [...rows.values()].some(isGone) ? new Map([...rows].filter(([, row]) => !isGone(row))) : rows
  return Platform.OS === 'web' ? Object.assign(left, { entries: inOrder }) : left
}

RecyclerViewManager.prototype.getLayout = function (index) {
  return this.tryGetLayout(index) ?? { x: 0, y: 0, width: 0, height: 0 }
}
