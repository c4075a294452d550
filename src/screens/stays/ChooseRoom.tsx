import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'

import { showAlert } from '@/platform/alert'
import { type ScreenOf, useScreen } from '@/platform/screenOf'
import { useBooking } from '@/screens/booking'
import { TripPlanCheckoutHeader } from '@/screens/trip-plan'
import { useExploreContext } from '@/services/contexts/ExploreContext'
import type {
  HotelDescription,
  HotelDetail,
  HotelResult,
  HotelRoomOffer,
  HotelRoomPackage,
  HotelSearchRequest,
} from '@/services/records/hotels'
import type { PlanStep } from '@/services/records/routes'
import { storeRoomDetails } from '@/services/store/bookingSlice'
import { useAppDispatch, useAppSelector } from '@/services/store/hooks'
import { isOutcomeUnknown } from '@/services/utils/failure'
import { formatToDollar } from '@/services/utils/prices'
import { packagePrice } from '@/services/utils/stayPrices'
import { truncateText } from '@/services/utils/texts'
import { Button, Text } from '@/ui'
import { ScreenFooter } from '@/ui/footers/ScreenFooter'
import { FormArea } from '@/ui/forms/FormArea'
import { NotLoaded } from '@/ui/status/NotLoaded'
import { Skeleton } from '@/ui/status/Skeleton'
import { colorPalette, normalize } from '@/ui/theme'

import { ChooseRoomCard } from './ChooseRoomCard'
import { StayPageHeader } from './StayPageHeader'
import { sortOffers, stayEnvelope } from './stayBooking'
import { useRooms } from './useRooms'

type Params = PlanStep & {
  hotelId: number
  item: HotelResult
  hotel: HotelDetail
  checkInInstructions: HotelDescription[]
  numberOfNights?: number
  numberOfRooms?: number
  /** The search that the prices are for; also used for the booking. */
  searchRequest?: HotelSearchRequest
  minPrice?: number
}

const LONGEST_NAME = 37

const offerWith = (offers: HotelRoomOffer[] = [], packageId: string | undefined) =>
  offers.find(({ RoomPackages }) => RoomPackages.some(({ PackageId }) => PackageId === packageId))

export const ChooseRoom: ScreenOf<Params> = ({ route: { params } }) => {
  const {
    hotelId,
    item,
    hotel,
    searchRequest = {},
    checkInInstructions,
    numberOfNights = 1,
    numberOfRooms,
    currentActiveBookingItem = 1,
  } = params
  const navigation = useScreen()
  const isFocused = useIsFocused()
  const dispatch = useAppDispatch()
  const isInPlan = useAppSelector(({ bulkBooking }) => bulkBooking.isBulkBookingActive)
  const Destination = useAppSelector(({ booking }) => booking.SearchRequest.Destination)
  const { hotelsResult } = useExploreContext()
  const { intiateBooking, isBooking } = useBooking(navigation)
  const [chosenId, setChosenId] = useState<string>()
  const { offers, sessionId = hotel.TrSessionId, failure, retry } = useRooms(hotelId, hotel.TrSessionId, searchRequest)
  const offer = offerWith(offers, chosenId)
  const chosen = offer?.RoomPackages.find(({ PackageId }) => PackageId === chosenId)

  const showFailureAlert = useEffectEvent(() =>
    showAlert(
      'Error',
      'No packages available for the hotel. Please adjust your dates or select another hotel.',
      [{ text: 'OK', onPress: navigation.goBack }],
      { onlyButtonCloses: true },
    ),
  )
  const isRefused = !offers && Boolean(failure) && !isOutcomeUnknown(failure)
  useEffect(() => {
    if (isRefused && isFocused) showFailureAlert()
  }, [isRefused, isFocused])

  // Clears the selection whenever the screen regains focus.
  const [wasFocused, setWasFocused] = useState(isFocused)
  if (wasFocused !== isFocused) {
    setWasFocused(isFocused)
    if (isFocused) setChosenId(undefined)
  }

  const select = (room: HotelRoomPackage) => {
    if (room.PackageId === chosenId) return setChosenId(undefined)
    setChosenId(room.PackageId)
    const { Id, PackageId, SupplierId, AdultsCount } = room
    const RoomName = offerWith(offers, PackageId)?.RoomName ?? 'Dobule room'
    dispatch(storeRoomDetails({ RoomId: Id, PackageId, SupplierId, Adults: AdultsCount, RoomName }))
  }

  const book = () => {
    if (!searchRequest.CheckInDate || !searchRequest.CheckOutDate) {
      return showAlert('Error', 'Please select check in and check out date')
    }
    if (!chosen || !offer) return showAlert('Error', 'Please select room package first')
    const isThis = ({ HotelId, ID }: HotelResult) => [String(HotelId), String(ID)].includes(String(hotelId))
    // A deal's hotel isn't among the results, but its trip shows the picture.
    const result = isInPlan ? item : (hotelsResult.Hotels?.find(isThis) ?? { DefaultImage: item.DefaultImage })
    const request = isInPlan ? searchRequest : { ...searchRequest, Destination }
    const stay = { request, hotel: { ...hotel, TrSessionId: sessionId }, result, offer, chosen }
    intiateBooking(stayEnvelope(stay), 'CheckoutStack', { currentActiveBookingItem })
  }

  return (
    <View style={styles.screen}>
      {isInPlan ? <TripPlanCheckoutHeader currentActiveBookingItem={currentActiveBookingItem} /> : null}
      <StayPageHeader
        noInset={isInPlan}
        subtitle={truncateText(hotel.DisplayName, LONGEST_NAME)}
        title="Choose Rooms"
      />
      {offers ? (
        <FormArea isSending={isBooking} style={styles.rooms}>
          <FlatList
            contentContainerStyle={styles.list}
            data={sortOffers(offers)}
            extraData={chosenId}
            initialNumToRender={3}
            ListEmptyComponent={
              <Text h6_1 style={styles.empty}>
                There are no rooms left for these dates.
              </Text>
            }
            keyExtractor={({ RoomName }, index) => `${RoomName} ${index}`}
            renderItem={({ item: room }) => (
              <ChooseRoomCard
                checkInInstructions={checkInInstructions}
                hotelDetail={hotel}
                numberOfNights={numberOfNights}
                numberOfRooms={numberOfRooms}
                onSelectRoom={select}
                roomDetail={room}
                selectedPackageId={chosenId}
                showPricesWithTax={false}
              />
            )}
          />
        </FormArea>
      ) : isOutcomeUnknown(failure) ? (
        <NotLoaded error={failure} isFetching={false} onRetry={retry} title="The rooms couldn't be loaded" />
      ) : (
        <LoadingRooms />
      )}
      {chosen ? (
        <ScreenFooter isRow>
          <View>
            <Text h5 style={styles.price}>
              {formatToDollar(packagePrice(chosen))}
            </Text>
            <Text body_2>{`for ${numberOfNights} night(s)`}</Text>
          </View>
          <Button loader={isBooking} onPress={book} style={styles.button} text="Continue" />
        </ScreenFooter>
      ) : null}
    </View>
  )
}

const LoadingRooms = () => (
  <View accessible aria-busy aria-label="Loading the rooms" role="progressbar" style={styles.list}>
    {[0, 1].map(card => (
      <View key={card} style={styles.card}>
        <Skeleton style={styles.picture} />
        <View style={styles.lines}>
          {(['60%', '35%', '40%', '100%', '80%'] as const).map(width => (
            <Skeleton key={width} style={[styles.line, { width }]} />
          ))}
        </View>
      </View>
    ))}
  </View>
)

const styles = StyleSheet.create({
  screen: { backgroundColor: colorPalette.navyBlue[200], flex: 1 },
  rooms: { flex: 1 },
  list: { gap: normalize(12), paddingBottom: normalize(32), paddingTop: normalize(12) },
  price: { fontWeight: '700' },
  // Keeps the width when the spinner replaces the label.
  button: { minWidth: normalize(115) },
  empty: { color: colorPalette.black[500], padding: normalize(32), textAlign: 'center' },
  card: { backgroundColor: colorPalette.white, borderTopLeftRadius: 15, borderTopRightRadius: 15, overflow: 'hidden' },
  picture: { height: 230 },
  lines: { gap: normalize(12), padding: normalize(16) },
  line: { borderRadius: 6, height: 16 },
})
