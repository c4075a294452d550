import { type ReactNode, useEffect, useEffectEvent } from 'react'
import { type ColorValue, StyleSheet, View } from 'react-native'

import { Text } from '@/ui/text/Text'
import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'

import { SLIDE_OUT, showToast as show } from './showToast'
import { ToastClose } from './ToastClose'
import { toastShadow } from './toastShadow'

type ToastNotificationProps = {
  showToast: boolean
  text: string
  /** Called after the toast is hidden. Unmount the component there. */
  handleClose: () => void
  left?: ReactNode
  backgroundColor?: ColorValue
  bottomOffset?: number
}

/** Shows its toast once, on mount. */
export const ToastNotification = ({
  showToast,
  text,
  handleClose,
  left,
  backgroundColor = colorPalette.white,
  bottomOffset = normalize(110),
}: ToastNotificationProps) => {
  const announce = useEffectEvent(() => {
    if (!showToast) return
    show({
      bottomOffset,
      text1: text,
      visibilityTime: 4000,
      onHide: () => setTimeout(handleClose, SLIDE_OUT),
      props: {
        body: () => (
          <View style={[styles.body, { backgroundColor }]}>
            {left}
            <Text style={styles.text}>{text}</Text>
            <ToastClose />
          </View>
        ),
      },
    })
  })
  useEffect(() => announce(), [])

  return null
}

const styles = StyleSheet.create({
  body: {
    ...toastShadow,
    alignItems: 'center',
    borderColor: colorPalette.black[300],
    borderRadius: normalize(15),
    borderWidth: 0.5,
    flexDirection: 'row',
    marginHorizontal: normalize(15),
    padding: normalize(15),
    width: '90%',
  },
  text: {
    flex: 1,
    fontSize: normalize(13),
    fontWeight: '400',
    lineHeight: normalize(16.64),
    marginHorizontal: normalize(12),
    minWidth: 0,
  },
})
