import message from '@assets/marks/message.png'
import messagesComplete from '@assets/marks/messages-complete.png'
import traveler from '@assets/marks/traveler.png'
import travelerComplete from '@assets/marks/traveler-complete.png'
import { Image } from 'expo-image'
import { useEffect } from 'react'
import { Pressable, ScrollView, StyleSheet, View } from 'react-native'

import { openScreen } from '@/platform/navigation'
import { type ScreenOf, useScreen } from '@/platform/screenOf'
import { CheckoutHeader, checkoutStyles, PriceFooter, useBooking } from '@/screens/booking'
import { useProfile } from '@/services/contexts/useProfile'
import type { FlightRevalidateRequest, FlightRevalidateResult, FlightTraveler } from '@/services/records/flights'
import { initContactEmailPhone } from '@/services/store/flightsSlice'
import { useAppSelector, useAppStore } from '@/services/store/hooks'
import { formatDate } from '@/services/utils/dates'
import { formatToDollar } from '@/services/utils/prices'
import { hasText } from '@/services/utils/texts'
import { Button, Text } from '@/ui'
import { FormArea } from '@/ui/forms/FormArea'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

import { travelerTypeOf } from './bookedFlightTexts'
import type { FlightReviewParams } from './FlightReview'
import { flightEnvelope } from './flightEnvelope'
import { useFlightRequest } from './useCheckedFlight'

export type FlightTravelersParams = FlightReviewParams & { flightData?: FlightRevalidateResult }

const isComplete = ({ GivenName, Surname, BirthDate }: FlightTraveler) =>
  hasText(GivenName) && hasText(Surname) && hasText(BirthDate)

export const FlightTravelerDetails: ScreenOf<FlightTravelersParams | undefined> = ({ route: { params = {} } }) => {
  const { flightData, searchRequest, currentActiveBookingItem = 1, selectedFare } = params
  const request = useFlightRequest(searchRequest) as FlightRevalidateRequest
  const { travelers, contactDetails } = useAppSelector(({ flights }) => flights)
  const { intiateBooking, isBooking } = useBooking(useScreen())
  useContactOfProfile()

  const rows = Object.entries(travelers)
  const { Email, Phone } = contactDetails

  const book = () => {
    if (!flightData) return
    const envelope = flightEnvelope({
      flightData,
      request,
      travelers: Object.values(travelers),
      contactDetails,
      selectedFare,
    })
    void intiateBooking(envelope, 'FlightCheckout', params)
  }

  return (
    <View style={checkoutStyles.page}>
      <CheckoutHeader currentActiveBookingItem={currentActiveBookingItem} step={2} steps={4} title="Traveler Details" />
      <ScrollView>
        <FormArea isSending={isBooking} style={styles.rows}>
          {rows.map(([travelerName, passenger], place) => {
            const birthday = formatDate(passenger.BirthDate, 'MMMM dd, yyyy')
            // After a gender the separator stays, even without a birth date.
            const details = passenger.Gender ? [passenger.Gender, birthday] : [birthday].filter(Boolean)
            const travelerType = travelerTypeOf(passenger)
            return (
              <Row
                key={travelerName}
                mark={isComplete(passenger) ? travelerComplete : traveler}
                onPress={() =>
                  openScreen('ExploreStack', {
                    screen: 'FlightTravelerDetail',
                    params: { index: place + 1, travelerName, travelerType, currentActiveBookingItem },
                  })
                }
                texts={[[travelerType, ...details].join(' • ')]}
                title={passenger.GivenName ? `${passenger.GivenName} ${passenger.Surname}` : `Traveler ${place + 1}`}
              />
            )
          })}
          <Row
            mark={Email && Phone ? messagesComplete : message}
            onPress={() =>
              openScreen('ExploreStack', { screen: 'FlightContactDetails', params: { currentActiveBookingItem } })
            }
            texts={[Phone || 'Add Phone Number', Email || 'Add Email Address']}
            title="Contact Details"
          />
        </FormArea>
      </ScrollView>
      <PriceFooter below={`${rows.length} travelers`} price={formatToDollar(flightData?.pricingInfo.totalFare)}>
        <Button
          disabled={isBooking || !flightData || !Object.values(travelers).every(isComplete)}
          fullWidth
          loader={isBooking}
          onPress={book}
          text="Continue"
        />
      </PriceFooter>
    </View>
  )
}

/** Fills the contact from the profile until the user has confirmed another one. */
const useContactOfProfile = () => {
  const { email, phoneNumber } = useProfile().userProfile
  const { dispatch, getState } = useAppStore()
  useEffect(() => {
    if ((email || phoneNumber) && !getState().flights.hasOwnContact)
      dispatch(initContactEmailPhone({ Email: email || '', Phone: phoneNumber || '' }))
  }, [dispatch, getState, email, phoneNumber])
}

type RowProps = {
  mark: number
  title: string
  texts: string[]
  onPress: () => void
}

const Row = ({ mark, title, texts, onPress }: RowProps) => (
  <Pressable onPress={onPress} role="button" style={({ pressed }) => [styles.row, pressed && styles.pressed]}>
    <Image source={mark} style={styles.mark} />
    <View style={styles.texts}>
      <Text h6 style={checkoutStyles.bold}>
        {title}
      </Text>
      {texts.map(text => (
        <Text body_1 key={text} style={checkoutStyles.quiet}>
          {text}
        </Text>
      ))}
    </View>
    <Icon color={colorPalette.black[400]} name="ArrowRight" size={normalize(24)} />
  </Pressable>
)

const styles = StyleSheet.create({
  rows: { gap: normalize(8), paddingBottom: 60, paddingTop: normalize(8) },
  row: {
    alignItems: 'center',
    backgroundColor: colorPalette.white,
    flexDirection: 'row',
    gap: normalize(12),
    padding: normalize(16),
  },
  pressed: { opacity: 0.75 },
  mark: { height: normalize(32), width: normalize(32) },
  texts: { flex: 1, gap: normalize(2) },
})
