import type { Ref } from 'react'
import { type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

import { SheetModal, type SheetProps, type SheetRef } from '@/platform/sheet'
import { Icon } from '@/ui/icon/Icon'
import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'

import { DimmedBackdrop } from './DimmedBackdrop'
import { useForwardedSheetRef } from './useForwardedSheetRef'

export type { SheetRef }

export type BottomSheetModalProps = Omit<SheetProps, 'onDismiss'> & {
  ref?: Ref<SheetRef>
  noBackdrop?: boolean
  handleStyle?: StyleProp<ViewStyle>
  backgroundColor?: ColorValue
  withCloseButton?: boolean
  closeLeft?: boolean
  closeSize?: number
  onDismissAction?: () => void
}

/** Opened and closed through its ref: `present`, `dismiss`, `snapToIndex`. */
export const BottomSheetModal = ({
  ref,
  noBackdrop = false,
  backgroundColor,
  withCloseButton = false,
  closeLeft = false,
  closeSize = 18,
  onDismissAction,
  children,
  ...sheetProps
}: BottomSheetModalProps) => {
  const sheet = useForwardedSheetRef(ref)

  return (
    <SheetModal
      backdropComponent={noBackdrop ? undefined : DimmedBackdrop}
      backgroundStyle={backgroundColor ? { backgroundColor } : undefined}
      handleIndicatorStyle={styles.indicator}
      onDismiss={onDismissAction}
      {...sheetProps}
      ref={sheet}
    >
      {withCloseButton ? (
        <View style={[styles.close, closeLeft ? styles.left : styles.right]}>
          <Icon
            accessibilityLabel="Close"
            name="Close"
            onPress={() => sheet.current?.close()}
            size={normalize(closeSize)}
          />
        </View>
      ) : null}
      {children}
    </SheetModal>
  )
}

const styles = StyleSheet.create({
  indicator: {
    backgroundColor: colorPalette.black[300],
    borderRadius: 2.5,
    height: normalize(5),
    width: normalize(135),
  },
  close: { position: 'absolute', top: 0, zIndex: 1 },
  left: { left: 10 },
  right: { right: normalize(16) },
})
