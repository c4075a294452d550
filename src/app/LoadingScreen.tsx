import { type ReactNode, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { LoadingSpinner } from '@/ui/button/LoadingSpinner'
import { colorPalette } from '@/ui/theme/colorPalette'

const INDICATOR_DELAY_MS = 1000

/** Empty at first: the indicator and the back control show only after a delay. */
export const LoadingScreen = ({ header }: { header?: ReactNode }) => {
  const [isLong, setLong] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setLong(true), INDICATOR_DELAY_MS)
    return () => clearTimeout(timer)
  }, [])
  return (
    <View style={styles.screen}>
      {isLong && header}
      <View style={styles.middle}>{isLong && <LoadingSpinner color={colorPalette.cyan[900]} />}</View>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    backgroundColor: colorPalette.white,
  },
  middle: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
