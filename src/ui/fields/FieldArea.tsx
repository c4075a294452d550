import type { ReactNode } from 'react'
import { type GestureResponderEvent, Platform, Pressable, StyleSheet, View } from 'react-native'

type FieldAreaProps = {
  /** The name of a field that opens something: the whole of it is one button. */
  opener?: string
  onTouch: (event: GestureResponderEvent) => void
  onPress?: () => void
  children: ReactNode
}

/** What lies around a text box and takes the touches that the text box leaves. */
export const FieldArea = ({ opener, onTouch, children, ...props }: FieldAreaProps) => {
  // In a browser there is nothing to press around a text box that people type into.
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

// The focus ring follows the frame's corners.
const styles = StyleSheet.create({ area: { borderRadius: 10 } })
