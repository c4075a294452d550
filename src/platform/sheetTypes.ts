import type { ComponentType, ReactNode, Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

/** Scrolls a `SheetFlatList`; phones and browsers use different lists, which share these methods. */
export type { BottomSheetFlatListMethods as SheetListRef } from '@gorhom/bottom-sheet'

export type SheetRef = {
  present: () => void
  /** Closes the sheet and unmounts its content. */
  dismiss: () => void
  close: () => void
  snapToIndex: (index: number) => void
  expand: () => void
  collapse: () => void
}

/** A height, or a percentage of the screen such as "92%". */
export type SnapPoint = number | string

export type SheetBackdropProps = {
  style?: StyleProp<ViewStyle>
  opacity?: number
  /** Snap index at which the backdrop is fully opaque. */
  appearsOnIndex?: number
  /** Snap index at which it is transparent. */
  disappearsOnIndex?: number
  pressBehavior?: 'close' | 'none'
  onPress?: () => void
}

export type SheetProps = {
  ref?: Ref<SheetRef>
  name?: string
  /** Name of the dialog for screen readers. Defaults to its first words. */
  accessibilityLabel?: string
  /** From the lowest to the highest. Without them the sheet fits its content. */
  snapPoints?: SnapPoint[]
  index?: number
  /** Called with the snap index where the sheet came to rest, −1 when closed. */
  onChange?: (index: number) => void
  onAnimate?: (fromIndex: number, toIndex: number) => void
  onDismiss?: () => void
  enablePanDownToClose?: boolean
  enableHandlePanningGesture?: boolean
  enableContentPanningGesture?: boolean
  enableOverDrag?: boolean
  /** Its properties must be passed on to a `SheetBackdrop`. */
  backdropComponent?: ComponentType<SheetBackdropProps>
  backdropStyle?: StyleProp<ViewStyle>
  /** What the sheet does when the keyboard closes. */
  keyboardBlurBehavior?: 'none' | 'restore'
  /** Replaces the handle; null removes it. */
  handleComponent?: ComponentType | null
  backgroundComponent?: ComponentType<{ style?: StyleProp<ViewStyle> }> | null
  handleStyle?: StyleProp<ViewStyle>
  handleIndicatorStyle?: StyleProp<ViewStyle>
  backgroundStyle?: StyleProp<ViewStyle>
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}
