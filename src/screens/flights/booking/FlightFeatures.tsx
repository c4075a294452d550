import dollar from '@assets/marks/dollar-circle.png'
import cross from '@assets/marks/not-included.png'
import tick from '@assets/marks/TickGreen.png'
import { Image } from 'expo-image'
import { StyleSheet, View } from 'react-native'

import type { FareOption } from '@/services/records/flights'
import { Text } from '@/ui'
import { normalize } from '@/ui/theme'

const marks = {
  included: [tick, 'Included'],
  charged: [dollar, 'At a charge'],
  missing: [cross, 'Not included'],
} as const

type Holding = keyof typeof marks

const holdingOf = (type: string | undefined): Holding =>
  type === 'F' ? 'included' : type === 'C' ? 'charged' : 'missing'

const Feature = ({ holding, label }: { holding: Holding; label: string }) => {
  const [mark, meaning] = marks[holding]
  return (
    <View accessible style={styles.feature}>
      <Image accessibilityLabel={meaning} source={mark} style={styles.mark} />
      <Text body_1 style={styles.label}>
        {label}
      </Text>
    </View>
  )
}

const countOf = (count: number | undefined, what: string) => ({
  holding: count && count > 0 ? ('included' as const) : ('missing' as const),
  label: `${count || 0} ${what}`,
})

type Bags = { carryOn?: number; checked?: number }

export const BagFeatures = ({ carryOn, checked }: Bags) => (
  <View style={styles.features}>
    <Feature {...countOf(carryOn, 'Free Carry-On')} />
    <Feature {...countOf(checked, 'Checked Bag')} />
  </View>
)

/** A fare without `Features` shows crosses and zero counts. */
export const FareFeatures = ({ fare }: { fare: Partial<FareOption> }) => {
  const {
    isRefundable,
    isSeatChoiceAvailable,
    isChangeAllowed,
    numFreeCarryOn,
    numFreeCheckedBags,
  }: Partial<FareOption['Features']> = fare.Features ?? {}
  return (
    <View style={styles.features}>
      <Feature holding={isRefundable === true ? 'included' : 'missing'} label="Refundable" />
      <Feature holding={holdingOf(isSeatChoiceAvailable?.seatChoiceType)} label="Seat Choice" />
      <Feature holding={holdingOf(isChangeAllowed?.changeAllowedType)} label="Changes" />
      <BagFeatures carryOn={numFreeCarryOn} checked={numFreeCheckedBags} />
    </View>
  )
}

const styles = StyleSheet.create({
  features: { gap: normalize(10) },
  feature: { alignItems: 'center', flexDirection: 'row', gap: normalize(10) },
  mark: { height: normalize(24), width: normalize(24) },
  label: { flex: 1 },
})
