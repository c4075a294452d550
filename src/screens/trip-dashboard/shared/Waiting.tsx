import { StyleSheet, View } from 'react-native'

import { LoadingSpinner } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

export const Waiting = () => (
  <View style={styles.view}>
    <LoadingSpinner color={colorPalette.cyan[900]} />
  </View>
)

const styles = StyleSheet.create({ view: { alignItems: 'center', paddingVertical: normalize(60) } })
