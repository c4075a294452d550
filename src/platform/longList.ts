import { RecyclerViewManager } from '@shopify/flash-list/dist/recyclerview/RecyclerViewManager'
import { Platform } from 'react-native'

export { FlashList, type FlashListRef } from '@shopify/flash-list'

type Rows = ReturnType<typeof RecyclerViewManager.prototype.getRenderStack>

const { getRenderStack } = RecyclerViewManager.prototype
const { entries } = Map.prototype as Rows

/**
 * The list recycles its rows, so their DOM order differs from the visual one, which tab order and screen readers
 * follow.
 */
const inOrder = function (this: Rows) {
  return [...entries.call(this)].sort(([, one], [, other]) => one.index - other.index).values()
}

// A list that has become shorter still renders and measures removed rows, which crashes the app (Shopify/flash-list
// #2440).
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
