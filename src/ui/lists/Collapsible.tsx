import { type ReactNode, useDeferredValue, useEffect, useState } from 'react'
import { Animated, Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

type CollapsibleProps = { isOpen: boolean; style?: StyleProp<ViewStyle>; children: ReactNode }

/** Content that folds away and stays as it is meanwhile: forms keep what was typed. */
export const Collapsible = ({ isOpen, style, children }: CollapsibleProps) => {
  const [share] = useState(() => new Animated.Value(isOpen ? 1 : 0))
  const [height, setHeight] = useState(0)
  // The screen shows before what is folded away on it is drawn.
  const isDrawn = useDeferredValue(true, isOpen)

  useEffect(() => {
    Animated.timing(share, { toValue: isOpen ? 1 : 0, duration: 200, useNativeDriver: false }).start()
  }, [isOpen, share])

  return (
    <Animated.View
      aria-hidden={!isOpen}
      style={[styles.clip, { height: Animated.multiply(share, height) }]}
      // Else the keyboard would still reach what is folded away.
      {...(Platform.OS === 'web' && { inert: !isOpen })}
    >
      <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)} style={[styles.content, style]}>
        {isDrawn ? children : null}
      </View>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  clip: { overflow: 'hidden' },
  // Free of the clip's height, so that it can be measured while it is folded away.
  content: { left: 0, position: 'absolute', right: 0, top: 0 },
})
