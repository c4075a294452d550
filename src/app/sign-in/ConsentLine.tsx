import { StyleSheet, View } from 'react-native'

import { Checkbox, Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

const TEXT =
  'I agree that my phone number will be used to send trip details, promotional offers, and account-related communications.'

/** Always ticked: who signs in agrees. */
export const ConsentLine = () => (
  <View style={styles.row}>
    <Checkbox checked aria-label={TEXT} />
    <Text body_2 style={styles.text} aria-hidden>
      {TEXT}
    </Text>
  </View>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    marginBottom: normalize(20),
  },
  text: {
    flex: 1,
    color: colorPalette.black[500],
  },
})
