import { type ReactNode, useDeferredValue, useEffect, useState } from 'react'
import { Animated, Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

type CollapsibleProps = { isOpen: boolean; style?: StyleProp<ViewStyle>; children: ReactNode }

/** Collapsed content stays mounted, so forms keep their state. */
export const Collapsible = ({ isOpen, style, children }: CollapsibleProps) => {
  const [share] = useState(() => new Animated.Value(isOpen ? 1 : 0))
  const [height, setHeight] = useState(0)
  // Collapsed content is mounted after the first render, so that it doesn't delay the screen.
  const isDrawn = useDeferredValue(true, isOpen)
  // Content that is open from the start takes its own height until it was measured, so that nothing below it moves.
  const isNatural = isOpen && height === 0

  useEffect(() => {
    Animated.timing(share, { toValue: isOpen ? 1 : 0, duration: 200, useNativeDriver: false }).start()
  }, [isOpen, share])

  return (
    <Animated.View
      aria-hidden={!isOpen}
      style={[styles.clip, !isNatural && { height: Animated.multiply(share, height) }]}
      // Collapsed content must not be focusable.
      {...(Platform.OS === 'web' && { inert: !isOpen })}
    >
      <View
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        style={[!isNatural && styles.content, style]}
      >
        {isDrawn ? children : null}
      </View>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  clip: { overflow: 'hidden' },
  // Absolute, so that its height can be measured while it is collapsed.
  content: { left: 0, position: 'absolute', right: 0, top: 0 },
})
