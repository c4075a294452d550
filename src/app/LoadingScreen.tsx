import { type ReactNode, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { LoadingSpinner } from '@/ui/button/LoadingSpinner'
import { colorPalette } from '@/ui/theme/colorPalette'

const INDICATOR_DELAY_MS = 1000
let visibleIndicators = 0

/**
 * Empty at first: the indicator and the back control show only after a delay. A screen that replaces a visible indicator
 * continues it.
 */
export const LoadingScreen = ({ header }: { header?: ReactNode }) => {
  const [isLong, setLong] = useState(() => visibleIndicators > 0)
  useEffect(() => {
    if (!isLong) return
    visibleIndicators++
    return () => void visibleIndicators--
  }, [isLong])
  useEffect(() => {
    const timer = setTimeout(() => setLong(true), INDICATOR_DELAY_MS)
    return () => clearTimeout(timer)
  }, [])
  return (
    <View style={styles.screen}>
      <View style={[StyleSheet.absoluteFill, styles.middle]}>
        {isLong && <LoadingSpinner color={colorPalette.cyan[900]} />}
      </View>
      {isLong && header}
    </View>
  )
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    backgroundColor: colorPalette.white,
  },
  middle: {
    alignItems: 'center',
    justifyContent: 'center',
  },
})
