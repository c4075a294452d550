import warning from '@assets/marks/warning.png'
import { Image } from 'expo-image'
import { StyleSheet, View } from 'react-native'

import { Text } from '@/ui'
import { normalize } from '@/ui/theme'

export const SeatsNote = () => (
  <View style={styles.note}>
    <Image source={warning} style={styles.mark} />
    <Text body_1 style={styles.text}>
      Please connect directly with the carrier for seat selection and changes/upgrades.
    </Text>
  </View>
)

const styles = StyleSheet.create({
  note: { flexDirection: 'row', gap: normalize(12) },
  mark: { height: normalize(28), width: normalize(28) },
  text: { flex: 1 },
})
