import clock from '@assets/marks/clock.png'
import { Image } from 'expo-image'
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { openScreen } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import { useClockValue } from '@/platform/useClockValue'
import { CheckoutHeader, checkoutStyles, PriceFooter } from '@/screens/booking'
import { useGetProductAvailabilityMutation } from '@/services/api/activitiesApi'
import { useProfile } from '@/services/contexts/useProfile'
import type { ActivityBookableItem } from '@/services/records/activities'
import { initBookerContact, initBookerContact2 } from '@/services/store/activitiesSlice'
import { useAppDispatch, useAppSelector, useAppStore } from '@/services/store/hooks'
import { dayText } from '@/services/utils/dates'
import { formatToDollar } from '@/services/utils/prices'
import { Button, LoadingSpinner, Text } from '@/ui'
import { NotLoaded } from '@/ui/status/NotLoaded'
import { colorPalette, normalize } from '@/ui/theme'

import { useFetch } from '../useFetch'
import { ActivityDateField } from './ActivityDateField'
import { contactOf } from './contactOf'
import { ProductOptionCard } from './ProductOptionCard'
import { isSameParty, paxMixOf } from './party'
import { Section } from './Section'
import type { TourParams } from './TourOptions'
import { earliestStart, isFreeCancellation, optionGroupsOf, pickUpOf, startTimeText, ticketOf } from './tickets'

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
  const checkKey = JSON.stringify(check)
  const { data, error, isLoading, retry } = useFetch(checkKey, () => checkAvailability(check))
  const isFree = useClockValue(() => isFreeCancellation(cancellationPolicy, travelDate))
  const groups = optionGroupsOf(data?.bookableItems ?? [], activity)

  // The card key contains the date and the travellers, so that changing them resets the chosen times and ticket.
  const [times, setTimes] = useState<Partial<Record<string, string>>>({})
  const [choice, setChoice] = useState<{ card: string; item: ActivityBookableItem }>()
  const cards = groups.map((group, position) => {
    const card = `${checkKey} ${position}`
    return { card, group, ticket: ticketOf(group, times[card]) }
  })
  const chosenCard = cards.find(({ card }) => card === choice?.card)
  const selected = chosenCard && choice?.item
  const start = startTimeText(selected?.startTime ?? earliestStart(groups))

  const goOn = () => {
    if (!selected) return
    const { bookerInfo2, travelers: party } = store.getState().activities
    // Keep filled traveller forms after navigating back, unless the travellers have changed.
    if (!isSameParty(bookerInfo2, party)) {
      const contact = contactOf(userProfile)
      dispatch(initBookerContact(contact))
      dispatch(initBookerContact2(contact))
    }
    openScreen('ExploreStack', {
      screen: 'ActivitiesCheckout',
      params: { selectedProductOption: selected, activity, currentActiveBookingItem },
    })
  }

  const header = (
    <CheckoutHeader currentActiveBookingItem={currentActiveBookingItem} step={2} steps={5} title="Availability" />
  )
  if (isLoading || (data && !groups.length)) {
    return (
      <View style={checkoutStyles.page}>
        {header}
        <View style={styles.middle}>
          {isLoading ? (
            <LoadingSpinner color={colorPalette.cyan[900]} />
          ) : (
            <Text h6 role="status" style={styles.soldOut}>
              Not available for the selected date, select different date.
            </Text>
          )}
        </View>
      </View>
    )
  }

  return (
    <View style={checkoutStyles.page}>
      {header}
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
        <View style={styles.tickets}>
          <Text h5 role="heading" style={checkoutStyles.heading}>
            Available tickets
          </Text>
          {error ? (
            <NotLoaded error={error} isFetching={false} onRetry={retry} title="The tickets couldn't be loaded" />
          ) : null}
          {cards.map(({ card, group, ticket }) => (
            <ProductOptionCard
              cancellationText={cancellationPolicy.description}
              chosenTime={times[card]}
              fullRefundEligibility={isFree}
              isSelected={card === choice?.card && ticket === selected}
              key={card}
              onChooseTime={time => setTimes({ ...times, [card]: time })}
              onSelectProductOption={ticket && (() => setChoice({ card, item: ticket }))}
              pickUp={pickUpOf(activity)}
              ProductOption={group}
            />
          ))}
        </View>
      </ScrollView>
      {selected ? (
        <PriceFooter price={formatToDollar(selected.totalPrice.price.recommendedRetailPrice)}>
          {/* A newly chosen start time must be selected first. */}
          <Button disabled={chosenCard?.ticket !== selected} fullWidth onPress={goOn} text="Next Step" />
        </PriceFooter>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  row: { alignItems: 'center', flexDirection: 'row', gap: normalize(8) },
  mark: { height: normalize(24), width: normalize(24) },
  middle: { alignItems: 'center', flex: 1, justifyContent: 'center', padding: normalize(32) },
  soldOut: { textAlign: 'center' },
  tickets: { flexGrow: 1, gap: normalize(14), padding: normalize(16) },
})
