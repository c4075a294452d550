import { StyleSheet, View } from 'react-native'

import type { ScreenOf } from '@/platform/screenOf'
import {
  BookedPage,
  type BookingDetailsRecord,
  type BookingProgress,
  checkoutStyles,
  documentOf,
  useBookingPoll,
} from '@/screens/booking'
import type { FareOption } from '@/services/records/flights'
import type { BookedParams } from '@/services/records/routes'
import { getTotalTravellersForFlights } from '@/services/utils/travellers'
import { Text } from '@/ui'
import { normalize } from '@/ui/theme'

import { airlineReferences } from './airlineReferences'
import { BookedContact } from './BookedContact'
import { BookedLegs } from './BookedLegs'
import { BookedLuggage } from './BookedLuggage'
import { BookedPrices } from './BookedPrices'
import { BookedTravelers } from './BookedTravelers'
import { freeBagsOf, tightDuration } from './bookedFlightTexts'
import { FlightBookingStatus } from './FlightBookingStatus'
import { FareFeatures } from './FlightFeatures'
import { NeedHelp } from './NeedHelp'

/** Opened after the payment, or from the trip with `fromTrip`. */
export const FlightBookingConfirmed: ScreenOf<BookedParams & { selectedFare?: FareOption }> = ({ route }) => {
  const { BookingId, currentActiveBookingItem, fromTrip = false } = route.params
  const { bookingDetails, isError, ...progress } = useBookingPoll(BookingId, fromTrip)
  const booking = bookingDetails?.BookingType === 'FLIGHT' ? bookingDetails : undefined
  return (
    <BookedPage
      currentActiveBookingItem={currentActiveBookingItem}
      fromTrip={fromTrip}
      isError={isError}
      isOwnBooking={progress.isOwnBooking}
      status={booking?.BookingStatus}
      steps={4}
    >
      {booking ? (
        <>
          <FlightBookingStatus {...progress} code={booking.BookingCode} />
          <NeedHelp isOwnBooking={progress.isOwnBooking} />
          <BookedFlights booking={booking} {...progress} />
        </>
      ) : null}
    </BookedPage>
  )
}

type Props = Pick<BookingProgress, 'isBookingConfirmed' | 'isOwnBooking'> & {
  booking: Extract<BookingDetailsRecord, { BookingType: 'FLIGHT' }>
}

const BookedFlights = ({ booking, isBookingConfirmed, isOwnBooking }: Props) => {
  const { BookingRequest: request, BookingEntityInfo: flight, Amount, bookingDocuments } = booking
  const { selectedFare, passengers } = request
  const { legs } = flight.flightsOptions
  const summary = legs[0]?.selectedFlights[0]?.summary
  const baggages = freeBagsOf(legs)
  const details = documentOf(bookingDocuments, 'FlightBookingDetails')
  return (
    <>
      <View style={checkoutStyles.section}>
        <BookedLegs
          cabinType={request.cabinType}
          datePattern="MMM dd"
          durationText={tightDuration}
          legs={legs}
          linkText="View flight details"
          numberOfTravellers={getTotalTravellersForFlights(request)}
          references={isBookingConfirmed ? airlineReferences(legs, details) : undefined}
        />
      </View>
      <BookedTravelers {...request} />
      {summary && baggages ? (
        <BookedLuggage baggages={baggages} details={details} passengers={passengers} summary={summary} />
      ) : null}
      {selectedFare ? (
        <View style={[checkoutStyles.section, styles.fare]}>
          <Text h4 role="heading" style={checkoutStyles.heading}>
            {isOwnBooking ? `Your fare: ${selectedFare.brand.name}` : selectedFare.brand.name}
          </Text>
          <FareFeatures fare={selectedFare} />
        </View>
      ) : null}
      <BookedContact {...request} />
      <BookedPrices flight={flight} request={request} total={Amount} />
    </>
  )
}

const styles = StyleSheet.create({ fare: { gap: normalize(12) } })
