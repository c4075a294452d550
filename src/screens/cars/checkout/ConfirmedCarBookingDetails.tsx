import person from '@assets/marks/user2.png'
import { Image } from 'expo-image'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { openScreen } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import {
  BookedPage,
  BookingConfirmation,
  type BookingDetailsRecord,
  checkoutStyles,
  documentOf,
  useBookingPoll,
} from '@/screens/booking'
import type { CarLocation, CarSearchRequest } from '@/services/records/cars'
import type { BookedParams } from '@/services/records/routes'
import { formatCalendarDate } from '@/services/utils/dates'
import { WenlowNavigationUtil } from '@/services/utils/WenlowNavigationUtil'
import { Button, Text } from '@/ui'
import { normalize } from '@/ui/theme'

import { CarSpecs } from '../CarSpecs'
import { rateName } from '../carRates'
import { RateList } from '../RateList'
import { CarSummary } from './CarSummary'
import { LoaderScreen } from './LoaderScreen'
import { PaymentDetails } from './PaymentDetails'
import { PlaceDialog } from './PlaceDialog'
import { RentalStages } from './RentalStages'

const STEPS = 3
const titles = { confirmed: 'Your car rental booking', cancelled: 'Your Car Rental booking has been cancelled' }

/** Opened after the payment, or from the trip with `fromTrip`. */
export const ConfirmedCarBookingDetails: ScreenOf<BookedParams> = ({ route: { params } }) => {
  const { BookingId, currentActiveBookingItem, fromTrip = false } = params
  const { bookingDetails, isError, refundAmount, ...progress } = useBookingPoll(BookingId, fromTrip)
  const booking = bookingDetails?.BookingType === 'CAR_RENTAL' ? bookingDetails : undefined
  if (!booking && !isError) return <LoaderScreen goToTrips={!fromTrip} title="Booking summary" />

  const [driver] = booking?.BookingTravelers ?? []
  return (
    <BookedPage
      currentActiveBookingItem={currentActiveBookingItem}
      fromTrip={fromTrip}
      isError={isError}
      isOwnBooking={progress.isOwnBooking}
      status={booking?.BookingStatus}
      steps={STEPS}
    >
      {booking ? (
        <>
          <BookingConfirmation {...progress} code={booking.BookingCode} titles={titles}>
            <Text h6_1>
              {"You're all set! We sent your confirmation email to "}
              <Text style={checkoutStyles.bold}>{driver?.Email}</Text>
            </Text>
          </BookingConfirmation>
          <BookedCar booking={booking} refund={progress.isBookingCancelled ? (refundAmount ?? 0) : undefined} />
        </>
      ) : null}
    </BookedPage>
  )
}

type CarBooking = Extract<BookingDetailsRecord, { BookingType: 'CAR_RENTAL' }>

const dateTimeText = (day: string | undefined, time: string | undefined) =>
  day ? `${formatCalendarDate(day, 'EEE, dd MMM yyyy')} - ${time ?? ''}` : ''

const spanOf = ({ date, time }: CarSearchRequest) => {
  const { from, to } = date || {}
  return { pickUp: dateTimeText(from, time?.startTime), dropOff: dateTimeText(to, time?.endTime) }
}

const BookedCar = ({ booking, refund }: { booking: CarBooking; refund?: number }) => {
  const { BookingEntityInfo: car, BookingRequest: request, BookingTravelers, bookingDocuments, Amount } = booking
  const [place, setPlace] = useState<{ location?: CarLocation }>()
  const { pickUp, dropOff } = spanOf(request.carSearchRequest)
  const { pickupLocation, dropoffLocation, Duration } = car
  const [driver] = BookingTravelers ?? []
  const { termsAndConditions = '' } = documentOf(bookingDocuments, 'CarTermsAndConditions') ?? {}
  const placeLink = (text: string, location: CarLocation | undefined) => ({
    text,
    onPress: () => setPlace({ location }),
  })

  return (
    <>
      <View style={[checkoutStyles.section, styles.section]}>
        <Text h4 role="heading" style={checkoutStyles.heading}>
          Booking summary
        </Text>
        <CarSummary car={car} />
        <BookedCarSpecs item={car} />
        <Text body_1 style={[checkoutStyles.bold, styles.address]}>
          {pickupLocation?.Ad1}
        </Text>
      </View>

      <View style={[checkoutStyles.section, styles.section]}>
        <Text h4 role="heading" style={checkoutStyles.heading}>
          What you need at pick-up
        </Text>
        <Text body_1>
          <Text style={checkoutStyles.bold}>This is vital:</Text>
          {
            " If vou don't have everything you need, The counter staff will not be able to give you the car. Don't get caught out"
          }
        </Text>
        <Text
          body_1
          onPress={() =>
            openScreen('ExploreStack', { screen: 'CarTermsAndConditions', params: { termsAndConditions } })
          }
          role="link"
          style={[checkoutStyles.link, styles.link]}
        >
          View rental terms
        </Text>
      </View>

      <View style={[checkoutStyles.section, styles.section]}>
        <Text h4 role="heading" style={checkoutStyles.heading}>
          Pick-up and drop-off
        </Text>
        <RentalStages
          stages={[
            { text: pickUp, address: pickupLocation?.Ad1, link: placeLink('View pick-up location', pickupLocation) },
            { text: Duration ? `${Duration} days` : '' },
            {
              text: dropOff,
              address: dropoffLocation?.Ad1,
              link: placeLink('View drop-off location', dropoffLocation),
            },
          ]}
        />
      </View>

      <View style={[checkoutStyles.section, styles.section]}>
        <Text h4 role="heading" style={checkoutStyles.heading}>
          Driver details
        </Text>
        <Text body_1>Main driver</Text>
        <View style={styles.driver}>
          <Image source={person} style={styles.person} />
          <View style={styles.names}>
            <Text h6 style={checkoutStyles.bold}>
              {`${driver?.FirstName ?? ''} ${driver?.LastName ?? ''}`}
            </Text>
            <Text body_1>{driver?.Email}</Text>
          </View>
        </View>
      </View>

      <View style={[checkoutStyles.section, styles.section]}>
        <Text h4 role="heading" style={checkoutStyles.heading}>
          {rateName(request.selectedRateType)}
        </Text>
        <RateList car={car} rateType={request.selectedRateType} />
      </View>

      <PaymentDetails amount={Amount} car={car} refund={refund} />

      <View style={styles.contact}>
        <Button fullWidth onPress={WenlowNavigationUtil.navigateToSupportScreen} text="Contact Us" />
      </View>
      {place ? <PlaceDialog location={place.location} onClose={() => setPlace(undefined)} /> : null}
    </>
  )
}

const BookedCarSpecs = ({ item }: { item: CarBooking['BookingEntityInfo'] }) => (
  <View style={styles.specs}>
    <CarSpecs item={item} withUnits />
  </View>
)

const styles = StyleSheet.create({
  section: { gap: normalize(14) },
  address: { maxWidth: normalize(180) },
  link: { alignSelf: 'flex-start', fontWeight: '700' },
  driver: { alignItems: 'center', flexDirection: 'row', gap: normalize(12) },
  person: { height: normalize(24), width: normalize(24) },
  names: { flex: 1 },
  specs: {
    // At 18 the six specs wouldn't fit in one row.
    columnGap: normalize(10),
    flexDirection: 'row',
    flexWrap: 'wrap',
    // Adds up to 20 with the gap of the section.
    marginVertical: normalize(6),
    rowGap: normalize(8),
  },
  contact: { marginTop: normalize(42), paddingHorizontal: normalize(16) },
})
