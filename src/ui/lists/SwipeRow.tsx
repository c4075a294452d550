import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react'
import { Animated, Platform, StyleSheet, View } from 'react-native'

import { DragArea } from '@/platform/drag'
import { colorPalette } from '@/ui/theme/colorPalette'

type SwipeRowProps = {
  /** Below the row, at its right end. */
  hidden: ReactNode
  /** The row can be dragged but doesn't stay open. */
  disabled?: boolean
  /** Closes the row on every change. */
  closeKey?: unknown
  /** Closes the row, since another one was opened. */
  isOtherOpen?: boolean
  /** Called when a swipe starts. */
  onSwipe?: () => void
  /** Called after a swipe over more than half the width. The row stays out of view until `closeKey` changes. */
  onFullSwipe?: () => void
  children: ReactNode
}

const OPEN_WIDTH = 75

/** The release speed in units per millisecond, times this, is added to the distance. */
const CARRIED_MS = 250

/** Swipes to the left to reveal `hidden`. */
export const SwipeRow = ({
  hidden,
  disabled = false,
  closeKey,
  isOtherOpen = false,
  onSwipe,
  onFullSwipe,
  children,
}: SwipeRowProps) => {
  const [place] = useState(() => new Animated.Value(0))
  const rest = useRef(0)
  const width = useRef(0)

  const goTo = (next: number, speed = 0) => {
    rest.current = next
    const useNativeDriver = Platform.OS !== 'web'
    Animated.spring(place, { toValue: next, velocity: speed * 1000, overshootClamping: true, useNativeDriver }).start()
  }
  const close = useEffectEvent(() => goTo(0))
  useEffect(() => close(), [closeKey])
  useEffect(() => {
    if (isOtherOpen) close()
  }, [isOtherOpen])

  const letGo = (way: number, speed: number) => {
    const at = Math.min(0, rest.current + way)
    if (disabled) return goTo(0)
    if (onFullSwipe && at < -width.current / 2) {
      goTo(-width.current, speed)
      return onFullSwipe()
    }
    // An open row closes only when it is pushed back almost completely.
    const opensFrom = rest.current ? OPEN_WIDTH * 0.05 : OPEN_WIDTH / 2
    goTo(at + speed * CARRIED_MS < -opensFrom ? -OPEN_WIDTH : 0, speed)
  }

  return (
    <View
      onLayout={({ nativeEvent }) => {
        width.current = nativeEvent.layout.width
      }}
      style={styles.row}
    >
      {disabled ? null : (
        // Focusing the hidden button by keyboard opens the row.
        <View
          onFocus={() => {
            onSwipe?.()
            goTo(-OPEN_WIDTH)
          }}
          style={styles.hidden}
        >
          {hidden}
        </View>
      )}
      <DragArea
        onEnd={letGo}
        onMove={way => place.setValue(Math.min(0, rest.current + way))}
        onStart={onSwipe}
        slop={10}
        style={[styles.front, { transform: [{ translateX: place }] }]}
      >
        {children}
      </DragArea>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { overflow: 'hidden' },
  front: { backgroundColor: colorPalette.white },
  hidden: { bottom: 0, position: 'absolute', right: 0, top: 0, width: OPEN_WIDTH },
})
