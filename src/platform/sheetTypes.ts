import type { ComponentType, ReactNode, Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

/** Scrolls a `SheetFlatList`. Phones and browsers draw it with lists of different kinds, which both know these ways. */
export type { BottomSheetFlatListMethods as SheetListRef } from '@gorhom/bottom-sheet'

export type SheetRef = {
  present: () => void
  /** Slides the sheet out and takes its content off the page. */
  dismiss: () => void
  close: () => void
  snapToIndex: (index: number) => void
  expand: () => void
  collapse: () => void
}

/** A height of its own, or a share of the screen such as "92%". */
export type SnapPoint = number | string

export type SheetBackdropProps = {
  style?: StyleProp<ViewStyle>
  opacity?: number
  /** Snap index at which the backdrop has its full opacity. */
  appearsOnIndex?: number
  /** Snap index at which it is gone. */
  disappearsOnIndex?: number
  pressBehavior?: 'close' | 'none'
  onPress?: () => void
}

export type SheetProps = {
  ref?: Ref<SheetRef>
  name?: string
  /** Names the dialog for screen readers. Without it, it is called by its first words. */
  accessibilityLabel?: string
  /** From the lowest to the highest. Without them the sheet is as tall as its content. */
  snapPoints?: SnapPoint[]
  index?: number
  /** Called with the snap index that the sheet has reached, −1 when it has closed. */
  onChange?: (index: number) => void
  onAnimate?: (fromIndex: number, toIndex: number) => void
  onDismiss?: () => void
  enablePanDownToClose?: boolean
  enableHandlePanningGesture?: boolean
  enableContentPanningGesture?: boolean
  enableOverDrag?: boolean
  /** Called with properties that a `SheetBackdrop` in it wants to be given. */
  backdropComponent?: ComponentType<SheetBackdropProps>
  backdropStyle?: StyleProp<ViewStyle>
  /** What a phone's sheet does when the keyboard goes, on which it has stepped up. */
  keyboardBlurBehavior?: 'none' | 'restore'
  /** Replaces the handle; null leaves it out. */
  handleComponent?: ComponentType | null
  backgroundComponent?: ComponentType<{ style?: StyleProp<ViewStyle> }> | null
  handleStyle?: StyleProp<ViewStyle>
  handleIndicatorStyle?: StyleProp<ViewStyle>
  backgroundStyle?: StyleProp<ViewStyle>
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}
