import tick from '@assets/marks/TickGreen.png'
import { Image, StyleSheet, View } from 'react-native'

import { Text } from '@/ui'
import { normalize } from '@/ui/theme'

import { checkoutStyles } from '../checkoutStyles'
import { NON_REFUNDABLE } from './stayTexts'

type Props = {
  isRefundable: boolean
  /** Text of the last day of free cancellation, or "". */
  freeUntil: string
  messages?: string[]
}

export const CancellationTerms = ({ isRefundable, freeUntil, messages = [] }: Props) => {
  if (!isRefundable) {
    return (
      <Text h6_1 style={styles.text}>
        {NON_REFUNDABLE}
      </Text>
    )
  }
  return (
    <View style={styles.text}>
      {freeUntil ? (
        <View style={styles.free}>
          <Image source={tick} style={styles.tick} />
          <Text h6_1 style={[checkoutStyles.refund, styles.until]}>
            {freeUntil}
          </Text>
        </View>
      ) : null}
      {messages.map((message, index) => (
        <Text h6_1 key={index}>
          {message}
        </Text>
      ))}
      {messages.length ? <View style={checkoutStyles.rule} /> : null}
    </View>
  )
}

const styles = StyleSheet.create({
  text: { gap: normalize(8), marginTop: normalize(12) },
  free: { alignItems: 'center', flexDirection: 'row', gap: normalize(8) },
  until: { flex: 1 },
  tick: { height: normalize(20), width: normalize(20) },
})
