import { ActivityIndicator, StyleSheet } from 'react-native'

import { colorPalette, normalize } from '@/ui/theme'

/** Turns under a form whose answer is on its way. */
export const BusyMark = () => (
  <ActivityIndicator aria-label="Please wait" color={colorPalette.cyan[900]} size="large" style={styles.mark} />
)

const styles = StyleSheet.create({
  mark: {
    marginTop: normalize(24),
  },
})
