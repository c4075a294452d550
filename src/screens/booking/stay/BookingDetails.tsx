import { useState } from 'react'
import { Image, ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import email from '@assets/marks/email.png'
import map from '@assets/marks/mapHeader.png'
import { goBack, openScreen } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import { settings } from '@/platform/settings'
import { useBackInstead } from '@/platform/useBackInstead'
import { endPlanCheckout, TripPlanCheckoutHeader } from '@/screens/trip-plan'
import type { BookedParams } from '@/services/records/routes'
import { useAppSelector } from '@/services/store/hooks'
import { formatCalendarDate } from '@/services/utils/dates'
import { getDirection } from '@/services/utils/urls'
import { WenlowNavigationUtil } from '@/services/utils/WenlowNavigationUtil'
import { Button, HeaderStack, PaginatedDots, Stars, Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

import { checkoutStyles } from '../checkoutStyles'
import { useBookingPoll } from '../useBookingPoll'
import { BookedRooms } from './BookedRooms'
import { BookingStatusSection } from './BookingStatusSection'
import { ExploreLinks } from './ExploreLinks'
import { ImportantInformation } from './ImportantInformation'

const steps = [1, 2, 3]
/** How far people read before what stands above the page folds away. */
const FOLD_AFTER = 20
const DAY = 'EEE, MMM d, yyyy'

const openTrips = () => {
  endPlanCheckout()
  openScreen('TabNavigator', { screen: 'Trips' })
}

/** A booked stay: right after its payment, or later from the trip that it belongs to. */
export const BookingDetails: ScreenOf<BookedParams> = ({ route }) => {
  const { BookingId, currentActiveBookingItem = 1, fromTrip = false } = route.params
  const { bottom } = useSafeAreaInsets()
  const { bookingDetails, isError, refundAmount, ...progress } = useBookingPoll(BookingId, fromTrip)
  const isBulkBookingActive = useAppSelector(({ bulkBooking }) => bulkBooking.isBulkBookingActive)
  const [confirmHeaderShow, setConfirmHeaderShow] = useState(true)
  // Below lies the checkout, which is over.
  useBackInstead(!fromTrip, openTrips)

  const stay = bookingDetails?.BookingType === 'HOTEL' ? bookingDetails : undefined
  const hasPlanHeader = isBulkBookingActive && stay !== undefined
  const { BookingRequest: request, BookingEntityInfo: hotel } = stay ?? {}
  const dates = [request?.CheckInDate, request?.CheckOutDate].map(date => formatCalendarDate(date, DAY))
  const address = [hotel?.Address, hotel?.CityName, hotel?.State, hotel?.ZipCode, hotel?.CountryName]
  const isBooked = progress.isBookingConfirmed || progress.isBookingCancelled

  return (
    <View style={checkoutStyles.page}>
      {hasPlanHeader ? (
        <TripPlanCheckoutHeader
          bookingStatus={stay.BookingStatus}
          confirmHeaderShow={confirmHeaderShow}
          currentActiveBookingItem={currentActiveBookingItem}
          withConfirm
        />
      ) : null}
      {fromTrip ? (
        <HeaderStack
          headerName={stay ? 'Your Booking Details' : 'Secure checkout'}
          hideLeftIcon
          noInset={hasPlanHeader}
          onRightIconPress={goBack}
          rightIcon={<Icon name="Close" size={normalize(18)} />}
          rightIconLabel="Close"
        />
      ) : (
        <HeaderStack
          backgroundColor={colorPalette.cyan[900]}
          headerName="Your Booking Details"
          leftIcon={<Icon color={colorPalette.white} name="Close" size={normalize(22)} />}
          leftIconLabel="Close"
          noInset={hasPlanHeader}
          onLeftIconPress={openTrips}
          rightIcon={<PaginatedDots multipleActivePages={steps} overImage pages={steps} />}
          textColor={colorPalette.white}
        />
      )}
      {stay ? (
        <ScrollView
          contentContainerStyle={[checkoutStyles.content, { paddingBottom: bottom + normalize(16) }]}
          onScroll={({ nativeEvent }) => setConfirmHeaderShow(nativeEvent.contentOffset.y <= FOLD_AFTER)}
          scrollEventThrottle={16}
        >
          <BookingStatusSection {...progress} code={stay.BookingCode} status={stay.BookingStatus} />

          <View style={[checkoutStyles.section, styles.blocks]}>
            <View style={styles.texts}>
              <Text h4 role="heading" style={checkoutStyles.heading}>
                {hotel?.DisplayName}
              </Text>
              <View aria-label={`${hotel?.StarRating ?? 0} stars`} role="img" style={styles.stars}>
                <Stars style={styles.star} times={hotel?.StarRating} />
              </View>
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
              <Image source={map} style={styles.mark} />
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
              <Text h6_1>Discuss changes to your booking or ask about payments and refunds.</Text>
            </View>
            <View style={styles.row}>
              <Image source={email} style={styles.mark} />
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
              <BookedRooms refundAmount={progress.isBookingCancelled ? (refundAmount ?? 0) : undefined} stay={stay} />
              <ExploreLinks cityName={hotel?.CityName || '{City}'} />
              <ImportantInformation Booking={stay} />
            </>
          ) : null}

          <View style={styles.contact}>
            <Button fullWidth onPress={WenlowNavigationUtil.navigateToSupportScreen} text="Contact Us" />
          </View>
        </ScrollView>
      ) : (
        <View style={styles.loading}>{isError ? null : <Text h6>Loading...</Text>}</View>
      )}
    </View>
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
  loading: { alignItems: 'center', flex: 1, justifyContent: 'center' },
})
