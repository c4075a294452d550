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

type Inclusion = keyof typeof marks

const inclusionOf = (type: string | undefined): Inclusion =>
  type === 'F' ? 'included' : type === 'C' ? 'charged' : 'missing'

const Feature = ({ inclusion, label }: { inclusion: Inclusion; label: string }) => {
  const [mark, meaning] = marks[inclusion]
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
  inclusion: count && count > 0 ? ('included' as const) : ('missing' as const),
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
      <Feature inclusion={isRefundable === true ? 'included' : 'missing'} label="Refundable" />
      <Feature inclusion={inclusionOf(isSeatChoiceAvailable?.seatChoiceType)} label="Seat Choice" />
      <Feature inclusion={inclusionOf(isChangeAllowed?.changeAllowedType)} label="Changes" />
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
