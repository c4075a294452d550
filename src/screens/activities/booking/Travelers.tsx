import { StyleSheet, View } from 'react-native'

import type { ActivityProductDetail } from '@/services/records/activities'
import { updateActivityTraveler } from '@/services/store/activitiesSlice'
import { useAppDispatch, useAppSelector } from '@/services/store/hooks'
import { ItemCounter } from '@/ui/progress/ItemCounter'
import { normalize } from '@/ui/theme'

import { countersOf, isFull } from './party'
import { Section } from './Section'

type Props = {
  PricingInfo?: ActivityProductDetail['pricingInfo']
  bookingRequirements?: ActivityProductDetail['bookingRequirements']
}

export const Travelers = ({ PricingInfo, bookingRequirements }: Props) => {
  const dispatch = useAppDispatch()
  const travelers = useAppSelector(({ activities }) => activities.travelers)
  const prices = useAppSelector(({ activities }) => activities.priceSummary)
  if (!PricingInfo) return null

  return (
    <Section>
      <View style={styles.counters}>
        {countersOf(prices, PricingInfo.ageBands).map(({ field, title, ages, price, min, max }) => {
          const count = travelers[field] ?? 0
          return (
            <ItemCounter
              count={count}
              isDisabled={isFull(travelers, bookingRequirements)}
              key={field}
              max={max}
              min={min}
              onPressMinus={() => dispatch(updateActivityTraveler({ [field]: count - 1 }))}
              onPressPlus={() => dispatch(updateActivityTraveler({ [field]: count + 1 }))}
              subTitle={ages}
              subTitle2={price}
              title={title}
            />
          )
        })}
      </View>
    </Section>
  )
}

const styles = StyleSheet.create({ counters: { gap: normalize(22) } })
