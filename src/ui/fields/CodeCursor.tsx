import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'

const BLINK_MS = 500

export const CodeCursor = () => {
  const [isShown, setIsShown] = useState(true)

  useEffect(() => {
    const blinking = setInterval(() => setIsShown(shown => !shown), BLINK_MS)
    return () => clearInterval(blinking)
  }, [])

  return <View style={[styles.cursor, !isShown && styles.hidden]} />
}

const styles = StyleSheet.create({
  cursor: { backgroundColor: colorPalette.cyan[900], borderRadius: 1, height: normalize(20), width: 2 },
  hidden: { opacity: 0 },
})
