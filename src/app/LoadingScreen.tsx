import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { LoadingSpinner } from '@/ui/button/LoadingSpinner'
import { colorPalette } from '@/ui/theme/colorPalette'

const NOTICED_AFTER_MS = 1000

/** Empty, since what comes next is mostly there at once. Only a longer wait shows. */
export const LoadingScreen = () => {
  const [isLong, setLong] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setLong(true), NOTICED_AFTER_MS)
    return () => clearTimeout(timer)
  }, [])
  return <View style={styles.screen}>{isLong && <LoadingSpinner color={colorPalette.cyan[900]} />}</View>
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colorPalette.white,
  },
})
