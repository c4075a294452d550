import type { ReactNode } from 'react'
import { type GestureResponderEvent, Platform, Pressable, StyleSheet, View } from 'react-native'

type FieldAreaProps = {
  /** Makes the whole field a button with this name. */
  opener?: string
  onTouch: (event: GestureResponderEvent) => void
  onPress?: () => void
  children: ReactNode
}

/** Receives the touches around a text box. */
export const FieldArea = ({ opener, onTouch, children, ...props }: FieldAreaProps) => {
  // In browsers, nothing around an editable text box needs touches.
  if (Platform.OS === 'web' && !opener) return <View>{children}</View>
  return (
    <Pressable
      {...props}
      accessible={Boolean(opener)}
      aria-label={opener}
      onPressIn={onTouch}
      onPressOut={onTouch}
      role={opener ? 'button' : undefined}
      style={styles.area}
    >
      {children}
    </Pressable>
  )
}

// Shapes the focus ring like the frame.
const styles = StyleSheet.create({ area: { borderRadius: 10 } })
