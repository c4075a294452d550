import { type ReactNode, useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'

import { InertView } from '@/platform/inertView'

const SLIDE_IN = 500
const SLIDE_OUT = 400

/**
 * Unmounts a hidden toast, which the toast library keeps mounted and readable for screen readers. During the slide-in,
 * presses pass through.
 */
export const UntilHidden = ({ isVisible, children }: { isVisible: boolean; children: ReactNode }) => {
  const [isUnmounted, setUnmounted] = useState(!isVisible)
  const [isSlidingIn, setSlidingIn] = useState(true)
  if (isVisible && isUnmounted) {
    setUnmounted(false)
    setSlidingIn(true)
  }

  useEffect(() => {
    const timer = isVisible
      ? setTimeout(() => setSlidingIn(false), SLIDE_IN)
      : setTimeout(() => setUnmounted(true), SLIDE_OUT)
    return () => clearTimeout(timer)
  }, [isVisible])

  return isUnmounted ? null : (
    <InertView isClosed={isSlidingIn} style={styles.area}>
      {children}
    </InertView>
  )
}

const styles = StyleSheet.create({ area: { alignItems: 'center', alignSelf: 'stretch' } })
