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
  const [isGone, setIsGone] = useState(!isVisible)
  const [isArriving, setArriving] = useState(true)
  if (isVisible && isGone) {
    setIsGone(false)
    setArriving(true)
  }

  useEffect(() => {
    const timer = isVisible
      ? setTimeout(() => setArriving(false), SLIDE_IN)
      : setTimeout(() => setIsGone(true), SLIDE_OUT)
    return () => clearTimeout(timer)
  }, [isVisible])

  return isGone ? null : (
    <InertView isClosed={isArriving} style={styles.area}>
      {children}
    </InertView>
  )
}

const styles = StyleSheet.create({ area: { alignItems: 'center', alignSelf: 'stretch' } })
