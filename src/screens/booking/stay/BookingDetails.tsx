import location from '@assets/marks/location.png'
import messages from '@assets/marks/messages.png'
import { Image, StyleSheet, View } from 'react-native'

import type { ScreenOf } from '@/platform/screenOf'
import { settings } from '@/platform/settings'
import type { BookedParams } from '@/services/records/routes'
import { formatCalendarDate } from '@/services/utils/dates'
import { getDirection } from '@/services/utils/urls'
import { WenlowNavigationUtil } from '@/services/utils/WenlowNavigationUtil'
import { Button, Stars, Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

import { BookedPage } from '../BookedPage'
import { checkoutStyles } from '../checkoutStyles'
import { useBookingPoll } from '../useBookingPoll'
import { BookedRooms } from './BookedRooms'
import { ExploreLinks } from './ExploreLinks'
import { ImportantInformation } from './ImportantInformation'
import { StayBookingStatus } from './StayBookingStatus'

const DAY_PATTERN = 'EEE, MMM d, yyyy'

/** Opened after the payment, and later from the trip. */
export const BookingDetails: ScreenOf<BookedParams> = ({ route }) => {
  const { BookingId, currentActiveBookingItem, fromTrip = false, isDetour = false } = route.params
  const { bookingDetails, isError, refundAmount, ...progress } = useBookingPoll(BookingId, fromTrip)
  const stay = bookingDetails?.BookingType === 'HOTEL' ? bookingDetails : undefined
  const { BookingRequest: request, BookingEntityInfo: hotel } = stay ?? {}
  // Non-breaking blanks keep each date on one line.
  const dates = [request?.CheckInDate, request?.CheckOutDate].map(date =>
    formatCalendarDate(date, DAY_PATTERN).replaceAll(' ', '\u00a0'),
  )
  const address = [hotel?.Address, hotel?.CityName, hotel?.State, hotel?.ZipCode, hotel?.CountryName]
  const { isOwnBooking } = progress
  const isBooked = progress.isBookingConfirmed || progress.isBookingCancelled

  return (
    <BookedPage
      currentActiveBookingItem={currentActiveBookingItem}
      fromTrip={fromTrip}
      headerName={fromTrip && !stay ? 'Secure checkout' : undefined}
      isError={isError}
      isOwnBooking={isOwnBooking}
      status={stay?.BookingStatus}
      steps={3}
    >
      {stay ? (
        <>
          <StayBookingStatus {...progress} canSearch={!isDetour} code={stay.BookingCode} status={stay.BookingStatus} />

          <View style={[checkoutStyles.section, styles.blocks]}>
            <View style={styles.texts}>
              <Text h4 role="heading" style={checkoutStyles.heading}>
                {hotel?.DisplayName}
              </Text>
              {hotel?.StarRating ? (
                <View accessible aria-label={`${hotel.StarRating} stars`} role="img" style={styles.stars}>
                  <Stars style={styles.star} times={hotel.StarRating} />
                </View>
              ) : null}
            </View>
            {request?.CheckInDate ? (
              <View style={styles.row}>
                <Icon color={colorPalette.cyan[900]} name="Calendar" size={normalize(24)} />
                <Text h6 style={[checkoutStyles.bold, styles.texts]}>
                  {dates.join(' - ')}
                </Text>
              </View>
            ) : null}
            <View style={styles.row}>
              <Image source={location} style={styles.mark} />
              <View style={styles.texts}>
                <Text h6 style={checkoutStyles.bold}>
                  Property address
                </Text>
                <Text h6_1>{address.filter(Boolean).join(', ')}</Text>
                <Text
                  h6
                  onPress={() => getDirection(hotel?.Lat ?? '', hotel?.Lng ?? '', hotel?.DisplayName)}
                  role="link"
                  style={styles.link}
                >
                  Get directions
                </Text>
              </View>
            </View>
          </View>

          <View style={[checkoutStyles.section, styles.blocks]}>
            <View style={styles.texts}>
              <Text h4 role="heading" style={checkoutStyles.heading}>
                Contact the property
              </Text>
              {isOwnBooking ? (
                <Text h6_1>Discuss changes to your booking or ask about payments and refunds.</Text>
              ) : null}
            </View>
            <View style={styles.row}>
              <Image source={messages} style={styles.mark} />
              <View style={styles.texts}>
                <Text h6 style={checkoutStyles.bold}>
                  Other methods
                </Text>
                <Text h6_1 style={styles.call}>{`Call ${settings.supportPhone}`}</Text>
              </View>
            </View>
          </View>

          {isBooked ? (
            <>
              <BookedRooms
                isOwnBooking={isOwnBooking}
                refundAmount={progress.isBookingCancelled ? (refundAmount ?? 0) : undefined}
                stay={stay}
              />
              {isDetour ? null : <ExploreLinks cityName={hotel?.CityName || '{City}'} isOwnBooking={isOwnBooking} />}
              <ImportantInformation Booking={stay} />
            </>
          ) : null}

          <View style={styles.contact}>
            <Button fullWidth onPress={WenlowNavigationUtil.navigateToSupportScreen} text="Contact Us" />
          </View>
        </>
      ) : null}
    </BookedPage>
  )
}

const styles = StyleSheet.create({
  blocks: { gap: normalize(16) },
  texts: { flex: 1, gap: normalize(6) },
  row: { flexDirection: 'row', gap: normalize(12) },
  stars: { flexDirection: 'row', gap: normalize(2) },
  star: { height: normalize(16), width: normalize(16) },
  mark: { height: normalize(24), width: normalize(24) },
  link: { alignSelf: 'flex-start', color: colorPalette.cyan[900], fontWeight: '700' },
  call: { color: colorPalette.cyan[900] },
  contact: { paddingHorizontal: normalize(16) },
})
