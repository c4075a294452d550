import { Pressable, StyleSheet, View } from 'react-native'

import { Text } from '@/ui/text/Text'
import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'

import type { CustomToastProps } from './showToast'
import { ToastClose } from './ToastClose'
import { toastShadow } from './toastShadow'

export const CustomToast = ({
  text,
  backgroundColor = colorPalette.white,
  textColor = colorPalette.black[900],
  closeIconColor,
  leftIcon,
  messageComponent,
  messageComponentNode,
  handlePress,
  rightSide,
  body,
}: CustomToastProps & { text?: string }) => {
  if (body) return body()
  const content = (
    <>
      {leftIcon?.()}
      {messageComponentNode?.() ?? (
        <Text body_2 style={[styles.message, { color: textColor }]}>
          {messageComponent?.() ?? text}
        </Text>
      )}
    </>
  )
  return (
    <View style={[styles.body, { backgroundColor }]}>
      {handlePress ? (
        <Pressable onPress={handlePress} role="button" style={styles.content}>
          {content}
        </Pressable>
      ) : (
        <View style={styles.content}>{content}</View>
      )}
      {rightSide ? rightSide() : <ToastClose color={closeIconColor} />}
    </View>
  )
}

const styles = StyleSheet.create({
  body: {
    ...toastShadow,
    alignItems: 'center',
    alignSelf: 'stretch',
    borderRadius: 15,
    flexDirection: 'row',
    gap: normalize(12),
    marginHorizontal: normalize(16),
    minHeight: normalize(52),
    paddingHorizontal: normalize(16),
    paddingVertical: normalize(12),
  },
  content: { alignItems: 'center', alignSelf: 'stretch', flex: 1, flexDirection: 'row', gap: normalize(12) },
  // Lets long words wrap.
  message: { flex: 1, minWidth: 0 },
})
