import { type ReactNode, useEffect, useEffectEvent } from 'react'
import { type ColorValue, StyleSheet, View } from 'react-native'

import { Text } from '@/ui/text/Text'
import { textOf } from '@/ui/text/textOf'
import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'

import { SLIDE_OUT, showToast as show } from './showToast'
import { CLOSE_SIZE, ToastClose } from './ToastClose'
import { toastShadow } from './toastShadow'

type ToastMessageProps = {
  /** Shows the toast whenever it turns true. */
  showToast: boolean
  message: ReactNode
  /** Called after the toast is hidden. Set `showToast` to false there. */
  handleClose: () => void
  leftIcon?: ReactNode
  position?: 'top' | 'bottom'
  bottomOffset?: number
  backgroundColor?: ColorValue
  textColor?: ColorValue
  closeIconColor?: ColorValue
  hideCloseIcon?: boolean
}

export const ToastMessage = ({
  showToast,
  message,
  handleClose,
  leftIcon,
  position = 'top',
  bottomOffset = 110,
  backgroundColor = colorPalette.white,
  textColor = colorPalette.black[900],
  closeIconColor,
  hideCloseIcon = false,
}: ToastMessageProps) => {
  // An effect event, so that changed props alone don't show the toast again.
  const announce = useEffectEvent(() =>
    show({
      bottomOffset,
      position,
      text1: textOf(message),
      topOffset: 10,
      visibilityTime: 3000,
      onHide: () => setTimeout(handleClose, SLIDE_OUT),
      props: {
        body: () => (
          <View style={[styles.body, { backgroundColor }]}>
            {leftIcon ? <View style={styles.left}>{leftIcon}</View> : null}
            <Text body_2 style={[styles.message, { color: textColor }]}>
              {message}
            </Text>
            <View style={styles.close}>{hideCloseIcon ? null : <ToastClose color={closeIconColor} />}</View>
          </View>
        ),
      },
    }),
  )
  useEffect(() => {
    if (showToast) announce()
  }, [showToast])

  return null
}

const styles = StyleSheet.create({
  body: {
    ...toastShadow,
    alignItems: 'center',
    alignSelf: 'stretch',
    borderRadius: 15,
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginHorizontal: 16,
    padding: normalize(5),
  },
  left: { marginLeft: normalize(11) },
  message: { flex: 1, marginLeft: normalize(12), minWidth: 0, paddingVertical: normalize(6) },
  // Keeps the toast's height without the close icon.
  close: { margin: normalize(11), minHeight: CLOSE_SIZE },
})
