import { useIsFocused } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { Animated, ScrollView, StyleSheet, View } from 'react-native'

import { openScreen, setParamsBelow } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import { AddToTripSheet, TripPlanCheckoutHeader } from '@/screens/trip-plan'
import { useGetUserTripsQuery } from '@/services/api/tripsApi'
import type { HotelDetail, HotelResult } from '@/services/records/hotels'
import type { PlanStep } from '@/services/records/routes'
import { storeDate, storeDestination, storeHotelDetails, storeHotelId, storeRooms } from '@/services/store/bookingSlice'
import { useAppDispatch, useAppSelector, useAppStore } from '@/services/store/hooks'
import { setEntity } from '@/services/store/tripsSlice'
import { useScrolledDown } from '@/services/store/useScrolledDown'
import { dayText, getNumberOfNights } from '@/services/utils/dates'
import { getHotelsSearchRequestBody } from '@/services/utils/getHotelsSearchRequestBody'
import { getHotelCheckInInstructions } from '@/services/utils/hotelTexts'
import { searchSummary } from '@/ui/explore/searchTexts'
import type { SheetRef } from '@/ui/sheets/BottomSheetModal'
import { NotLoaded } from '@/ui/status/NotLoaded'
import { colorPalette, normalize, SCREEN_WIDTH } from '@/ui/theme'

import { HotelHeader } from './HotelHeader'
import { HotelInformation } from './HotelInformation'
import { HotelPictures } from './HotelPictures'
import { HotelPriceFooter } from './HotelPriceFooter'
import { HotelSkeleton } from './HotelSkeleton'
import { HotelTitle } from './HotelTitle'
import { readableDescriptions } from './readableDescriptions'
import { useHotelData } from './useHotelData'

type Params = PlanStep & {
  item: HotelResult
  numberOfNights?: number
  numberOfRooms?: number
  /** Hides the price footer. */
  showOnlyDetails?: boolean
  /** Passes the lowest package price to the results below. */
  showFromExplore?: boolean
}

export const HotelDetails: ScreenOf<Params> = ({ route: { params } }) => (
  // Two quick presses on the results open the same screen with two hotels: the key resets its state.
  <HotelPage key={params.item.HotelId} {...params} />
)

const HotelPage = ({
  item,
  numberOfNights,
  numberOfRooms,
  showOnlyDetails = false,
  showFromExplore = false,
  currentActiveBookingItem = 1,
}: Params) => {
  const { HotelId } = item
  const dispatch = useAppDispatch()
  const store = useAppStore()
  const isFocused = useIsFocused()
  const isInPlan = useAppSelector(({ bulkBooking }) => bulkBooking.isBulkBookingActive)
  // A hotel opened on top replaces the request in the store, so this page keeps its own.
  const [request] = useState(() => (isInPlan ? item.searchRequest : store.getState().stays.searchRequestDtoRed) ?? {})
  const nights = numberOfNights ?? (getNumberOfNights(request.CheckInDate, request.CheckOutDate) || 1)

  const { detail, isLoading, failure, lowestPrice, isPriced, retry } = useHotelData(HotelId, request)
  const price = lowestPrice || item.LowestPackagePrice

  const { currentData: links, refetch } = useGetUserTripsQuery({ entityId: HotelId, entityType: 'stays' })
  const sheet = useRef<SheetRef>(null)
  const [scrollY] = useState(() => new Animated.Value(0))
  const hideTabBar = useScrolledDown()

  const [stay] = useState(() => ({
    CheckInDate: dayText(request.CheckInDate),
    CheckOutDate: dayText(request.CheckOutDate),
    Rooms: request.Rooms?.length ? request.Rooms : [{ AdultsCount: 1 }],
  }))
  const cityId = request.Destination?.cityId
  useEffect(() => {
    if (!isFocused || isInPlan) return
    dispatch(storeDate(stay))
    dispatch(storeRooms(stay.Rooms))
    // A booking would otherwise contain the city of an earlier search.
    if (store.getState().booking.SearchRequest.Destination.cityId !== cityId) dispatch(storeDestination({}))
  }, [cityId, dispatch, isFocused, isInPlan, stay, store])

  useEffect(() => {
    if (!isFocused) return
    dispatch(storeHotelId(HotelId))
    if (detail) dispatch(storeHotelDetails(detail))
  }, [HotelId, detail, dispatch, isFocused])

  const [closeCount, setCloseCount] = useState(0)
  // The trips may have changed on a screen above or in the closed sheet.
  useEffect(() => {
    if (!isFocused) return
    const timer = setTimeout(refetch, closeCount ? 500 : 200)
    return () => clearTimeout(timer)
  }, [closeCount, isFocused, refetch])

  useEffect(() => {
    if (showFromExplore && lowestPrice) setParamsBelow('ExploreStays', { minPrice: lowestPrice, hotelId: HotelId })
  }, [HotelId, lowestPrice, showFromExplore])

  // The user can begin to save the stay before its price has loaded.
  useEffect(() => {
    const { entity } = store.getState().trips
    if (lowestPrice && 'ID' in entity && entity.ID === item.ID)
      dispatch(setEntity({ ...entity, LowestPackagePrice: lowestPrice }))
  }, [dispatch, item.ID, lowestPrice, store])

  const savedRequest = request.CheckInDate ? request : getHotelsSearchRequestBody(item.CityId, HotelId)
  const save = () => {
    dispatch(setEntity({ ...item, LowestPackagePrice: price, searchRequest: savedRequest }))
    sheet.current?.present()
  }
  const closeSheet = () => {
    sheet.current?.close()
    setCloseCount(closeCount + 1)
  }

  const chooseRoom = (hotel: HotelDetail) =>
    openScreen('ExploreStack', {
      screen: 'ChooseRoom',
      params: {
        hotelId: HotelId,
        item,
        hotel,
        checkInInstructions: readableDescriptions(getHotelCheckInInstructions(hotel.Descriptions)),
        numberOfNights: nights,
        numberOfRooms,
        searchRequest: isInPlan ? item.searchRequest : stay,
        currentActiveBookingItem,
        minPrice: price,
      },
    })

  if (isLoading) return <HotelSkeleton hasFooter={!showOnlyDetails} />

  const pictures = detail?.Images.map(({ ImageUrl }) => ImageUrl) ?? []
  const onlyPicture = item.DefaultImage ? [item.DefaultImage.FullSize] : []
  return (
    <View style={styles.screen}>
      {isInPlan ? (
        <TripPlanCheckoutHeader canGoBack currentActiveBookingItem={currentActiveBookingItem} withSearchBar />
      ) : (
        <HotelHeader
          isPlanned={Boolean(links?.tripPlanner.length)}
          isWished={Boolean(links?.tripList.length)}
          name={detail?.DisplayName ?? item.DisplayName}
          onSave={save}
          scrollY={scrollY}
        />
      )}
      <ScrollView
        contentContainerStyle={styles.page}
        onScroll={event => {
          scrollY.setValue(event.nativeEvent.contentOffset.y)
          hideTabBar(event)
        }}
        scrollEventThrottle={16}
      >
        <HotelPictures height={SCREEN_WIDTH / 1.5} pictures={pictures.length ? pictures : onlyPicture} />
        <HotelTitle detail={detail} item={item} />
        {detail ? (
          <HotelInformation hotel={detail} />
        ) : (
          <View style={styles.failure}>
            <NotLoaded
              error={failure}
              isFetching={false}
              onRetry={retry}
              title="The hotel's details couldn't be loaded"
            />
          </View>
        )}
      </ScrollView>
      {showOnlyDetails ? null : (
        // Rooms need the details' session id, so the button retries the details first.
        <HotelPriceFooter
          nights={nights}
          onPress={() => (detail ? chooseRoom(detail) : retry())}
          price={isPriced ? price : undefined}
          rooms={numberOfRooms}
        />
      )}
      <AddToTripSheet
        closeSheet={closeSheet}
        description={searchSummary(request)}
        entityType="stays"
        isDetailsPage
        ref={sheet}
        searchRequest={savedRequest}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  failure: { backgroundColor: colorPalette.white },
  screen: { backgroundColor: colorPalette.navyBlue[200], flex: 1 },
  // Room for the burger button, which overlaps the page.
  page: { gap: normalize(10), paddingBottom: normalize(88) },
})
