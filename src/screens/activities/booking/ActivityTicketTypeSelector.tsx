import clock from '@assets/marks/clock.png'
import { Image } from 'expo-image'
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { openScreen } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import { CheckoutHeader, checkoutStyles, PriceFooter } from '@/screens/booking'
import { useGetProductAvailabilityMutation } from '@/services/api/activitiesApi'
import { useProfile } from '@/services/contexts/useProfile'
import type { ActivityBookableItem } from '@/services/records/activities'
import { initBookerContact, initBookerContact2 } from '@/services/store/activitiesSlice'
import { useAppDispatch, useAppSelector, useAppStore } from '@/services/store/hooks'
import { dayText } from '@/services/utils/dates'
import { formatToDollar } from '@/services/utils/prices'
import { Button, Text } from '@/ui'
import { NotLoaded } from '@/ui/status/NotLoaded'
import { normalize } from '@/ui/theme'

import { useFetch } from '../useFetch'
import { ActivityDateField } from './ActivityDateField'
import { contactOf } from './contactOf'
import { ProductOptionCard } from './ProductOptionCard'
import { isSameParty, paxMixOf } from './party'
import { Section } from './Section'
import type { TourParams } from './TourOptions'
import { earliestStart, isFreeCancellation, optionGroupsOf, pickUpOf, startTimeText } from './tickets'

/** The tickets that are left for the chosen day and party. */
export const ActivityTicketTypeSelector: ScreenOf<TourParams & { totalPrice?: number }> = ({ route: { params } }) => {
  const { activity, currentActiveBookingItem = 1 } = params
  const { productCode, title, cancellationPolicy } = activity
  const dispatch = useAppDispatch()
  const store = useAppStore()
  const { userProfile } = useProfile()
  const travelers = useAppSelector(({ activities }) => activities.travelers)
  const travelDate = dayText(useAppSelector(({ activities }) => activities.selectedActivityDate))
  const [checkAvailability] = useGetProductAvailabilityMutation()
  const check = { productCode, travelDate, currency: 'USD' as const, paxMix: paxMixOf(travelers) }
  const question = JSON.stringify(check)
  const { data, error, isLoading, retry } = useFetch(question, () => checkAvailability(check))
  const groups = optionGroupsOf(data?.bookableItems ?? [], activity)

  // A ticket holds for the day and the party that it was offered for, and for no other.
  const [choice, setChoice] = useState<{ question: string; item: ActivityBookableItem; position: number }>()
  const selected = choice?.question === question ? choice : undefined
  const start = startTimeText(selected?.item.startTime ?? earliestStart(groups))

  const goOn = () => {
    if (!selected) return
    const { bookerInfo2, travelers: party } = store.getState().activities
    // Whoever comes back from the forms finds them as they were left, unless others go now.
    if (!isSameParty(bookerInfo2, party)) {
      const contact = contactOf(userProfile)
      dispatch(initBookerContact(contact))
      dispatch(initBookerContact2(contact))
    }
    openScreen('ExploreStack', {
      screen: 'ActivitiesCheckout',
      params: { selectedProductOption: selected.item, activity, currentActiveBookingItem },
    })
  }

  const isSoldOut = data !== undefined && !groups.length
  return (
    <View style={checkoutStyles.page}>
      <CheckoutHeader currentActiveBookingItem={currentActiveBookingItem} step={2} steps={5} title="Availability" />
      <ScrollView contentContainerStyle={[checkoutStyles.content, styles.content]}>
        <Section>
          <Text h4 role="heading" style={checkoutStyles.heading}>
            {title}
          </Text>
          <Text body_1>Search ticket availability by date</Text>
          <ActivityDateField onPick={() => setChoice(undefined)} placeholder="Select tour date" />
          {start ? (
            <View style={styles.row}>
              <Image source={clock} style={styles.mark} />
              <Text h6_1>{`Starts at ${start}`}</Text>
            </View>
          ) : null}
        </Section>
        {isSoldOut ? (
          <Text h6 role="status" style={styles.soldOut}>
            Not available for the selected date, select different date.
          </Text>
        ) : (
          <View style={styles.tickets}>
            <Text h5 role="heading" style={checkoutStyles.heading}>
              Available tickets
            </Text>
            {isLoading || error ? (
              <NotLoaded error={error} isFetching={isLoading} onRetry={retry} title="The tickets couldn't be loaded" />
            ) : null}
            {groups.map((group, position) => (
              <ProductOptionCard
                cancellationText={cancellationPolicy.description}
                fullRefundEligibility={isFreeCancellation(cancellationPolicy, travelDate)}
                isSelected={selected?.position === position}
                key={`${question} ${position}`}
                onSelectProductOption={item => setChoice({ question, item, position })}
                pickUp={pickUpOf(activity)}
                ProductOption={group}
              />
            ))}
          </View>
        )}
      </ScrollView>
      {selected ? (
        <PriceFooter price={formatToDollar(selected.item.totalPrice.price.recommendedRetailPrice)}>
          <Button fullWidth onPress={goOn} text="Next Step" />
        </PriceFooter>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  row: { alignItems: 'center', flexDirection: 'row', gap: normalize(8) },
  mark: { height: normalize(24), width: normalize(24) },
  soldOut: { padding: normalize(32), textAlign: 'center' },
  tickets: { flexGrow: 1, gap: normalize(14), padding: normalize(16) },
})
