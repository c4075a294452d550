import amex from '@assets/marks/amex.png'
import mastercard from '@assets/marks/mastercard.png'
import visa from '@assets/marks/visa.png'
import { Image } from 'expo-image'
import { StyleSheet, View } from 'react-native'

import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { checkoutStyles } from './checkoutStyles'

const cards = [
  ['American Express', amex],
  ['Mastercard', mastercard],
  ['Visa', visa],
] as const

export const PaymentLogos = () => (
  <View style={checkoutStyles.section}>
    <Text h4 role="heading" style={checkoutStyles.heading}>
      Payment Options
    </Text>
    <Text body_1 style={styles.text}>
      We accept the following
    </Text>
    <View style={styles.cards}>
      {cards.map(([name, mark]) => (
        <Image accessible accessibilityLabel={name} key={name} source={mark} style={styles.card} />
      ))}
    </View>
  </View>
)

const styles = StyleSheet.create({
  text: { color: colorPalette.black[500], marginTop: 5 },
  cards: { flexDirection: 'row', flexWrap: 'wrap', gap: normalize(8), marginTop: normalize(20) },
  card: { height: normalize(36), width: normalize(52.5) },
})
