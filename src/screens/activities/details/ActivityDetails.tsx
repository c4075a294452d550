import clock from '@assets/marks/clock.png'
import { useIsFocused } from '@react-navigation/native'
import { Image } from 'expo-image'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { Animated, ScrollView, StyleSheet, View } from 'react-native'

import { openScreen } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import { AboutHotelList, HotelHeader, HotelInfoCard } from '@/screens/stays'
import { AddToTripSheet, TripPlanCheckoutHeader } from '@/screens/trip-plan'
import { useGetProductQuery } from '@/services/api/activitiesApi'
import { useGetUserTripsQuery } from '@/services/api/tripsApi'
import type { ActivityDestination, ActivityProduct } from '@/services/records/activities'
import type { PlanStep, SavedParams } from '@/services/records/routes'
import type { ActivityEntity } from '@/services/records/trips'
import { selectActivity, selectActivityDate } from '@/services/store/activitiesSlice'
import { useAppDispatch, useAppSelector, useAppStore } from '@/services/store/hooks'
import { setEntity } from '@/services/store/tripsSlice'
import { useScrolledDown } from '@/services/store/useScrolledDown'
import { isPastDay } from '@/services/utils/dates'
import { formatToDollar } from '@/services/utils/prices'
import { Button, HeaderStack, Text } from '@/ui'
import { ScreenFooter } from '@/ui/footers/ScreenFooter'
import { Icon } from '@/ui/icon'
import { PicturePager } from '@/ui/photos/PicturePager'
import type { SheetRef } from '@/ui/sheets/BottomSheetModal'
import { NotLoaded } from '@/ui/status/NotLoaded'
import { colorPalette, normalize, SCREEN_WIDTH } from '@/ui/theme'

import { durationText } from '../durationText'
import { AmenitiesList, ExclusionList } from '../FeatureLists'
import { picturesOf } from '../picturesOf'
import { searchDates } from '../search/activitySearch'
import { ActivityDetailsLoader } from './ActivityDetailsLoader'
import { ActivityItineraryCard } from './ActivityItineraryCard'
import { ActivityItinerarySheet } from './ActivityItinerarySheet'
import { groupByCategory } from './highlights'
import { itinerariesOf } from './itinerary'
import { savedActivity, tagLine } from './savedActivity'

type Params = PlanStep &
  SavedParams & {
    /** A search result or an activity saved to a trip. */
    item: ActivityProduct & Partial<ActivityEntity>
    destination?: ActivityDestination
  }

const READ_MORE_LENGTH = 5

export const ActivityDetails: ScreenOf<Params> = ({ route: { params } }) => (
  // Two quick presses on the results open the same screen with two activities: the key resets its state.
  <ActivityPage key={params.item.productCode} {...params} />
)

const ActivityPage = (params: Params) => {
  const { item, currentActiveBookingItem } = params
  const destination = params.destination ?? item.selectedDestination
  const { productCode } = item
  const dispatch = useAppDispatch()
  const store = useAppStore()
  const isFocused = useIsFocused()
  // A search on a screen above can change the dates in the store.
  const [searched] = useState(() => store.getState().activities.date)
  const isInPlan = useAppSelector(({ bulkBooking }) => bulkBooking.isBulkBookingActive)
  const { data: activity, isLoading, isFetching, error, refetch } = useGetProductQuery(productCode)
  const { currentData: links } = useGetUserTripsQuery({ entityId: productCode, entityType: 'activity' })
  const itinerarySheet = useRef<SheetRef>(null)
  const tripSheet = useRef<SheetRef>(null)
  const [scrollY] = useState(() => new Animated.Value(0))
  const hideTabBar = useScrolledDown()

  const entity = savedActivity(item, params.destination, searched)
  const { startDate, endDate } = entity.searchRequest
  const begin = useEffectEvent((isNew: boolean) => {
    if (!isNew && store.getState().activities.selectedActivity.productCode === productCode) return
    dispatch(selectActivity({ ...entity, selectedDestination: destination }))
    if (startDate && !isPastDay(startDate)) dispatch(selectActivityDate(startDate))
  })
  // Reset the booking on mount, and on focus if a screen above has replaced the selected activity.
  useEffect(() => begin(true), [productCode])
  useEffect(() => {
    if (isFocused) begin(false)
  }, [isFocused])

  const isSaved = Boolean(links?.tripList.length || links?.tripPlanner.length)
  const save = () => {
    dispatch(setEntity(entity))
    tripSheet.current?.present()
  }
  const addToTrip = (
    <AddToTripSheet
      closeSheet={() => tripSheet.current?.close()}
      description={searchDates({ from: startDate, to: endDate })}
      entityType="activity"
      isDetailsPage
      ref={tripSheet}
    />
  )

  if (isLoading) return <ActivityDetailsLoader />
  if (!activity) {
    return (
      <View style={styles.screen}>
        <HeaderStack
          backgroundColor={colorPalette.cyan[900]}
          headerName="Activity"
          leftIcon={<Icon color={colorPalette.white} name="ArrowLeft" size={30} style={styles.arrow} />}
          onRightIconPress={save}
          rightIcon={
            <Icon
              color={isSaved ? colorPalette.error[900] : colorPalette.black[900]}
              name={isSaved ? 'HeartFilled' : 'HeartDefault'}
              size={24}
            />
          }
          rightIconLabel="Save to a trip"
          textColor={colorPalette.white}
        />
        <NotLoaded
          error={error}
          isFetching={isFetching}
          isTitle
          onRetry={() => void refetch()}
          title="No Activity details found"
        />
        {addToTrip}
      </View>
    )
  }

  const { title, description = '', images, tagDetails, destinations, inclusions, exclusions, additionalInfo } = activity
  const itineraries = itinerariesOf(activity)
  const duration = durationText(activity.itinerary.duration, true)
  const place = [destinations[0]?.destinationName, destination?.CountryName].filter(Boolean).join(', ')
  const openTour = () => {
    const target = { activity, currentActiveBookingItem }
    openScreen('ExploreStack', { screen: 'TourOptions', params: target })
  }

  return (
    <View style={styles.screen}>
      {isInPlan ? (
        <TripPlanCheckoutHeader currentActiveBookingItem={currentActiveBookingItem} withSearchBar />
      ) : (
        <HotelHeader isPlanned={isSaved} isWished={false} name={title} onSave={save} scrollY={scrollY} />
      )}
      <ScrollView
        contentContainerStyle={styles.page}
        onScroll={event => {
          scrollY.setValue(event.nativeEvent.contentOffset.y)
          hideTabBar(event)
        }}
        scrollEventThrottle={16}
      >
        <PicturePager height={SCREEN_WIDTH / 1.5} pictures={picturesOf({ images })} />
        <View style={styles.head}>
          <Text style={styles.tags}>{tagLine(tagDetails)}</Text>
          <Text h3 aria-level={1} role="heading" style={styles.bold}>
            {title}
          </Text>
          <View style={styles.row}>
            <Icon color={colorPalette.cyan[900]} name="Explore" size={normalize(24)} />
            <Text h6_1 style={styles.fact}>
              {place}
            </Text>
          </View>
          {duration ? (
            <View style={styles.row}>
              <Image contentFit="contain" source={clock} style={styles.mark} />
              <Text h6_1 style={styles.fact}>
                {duration}
              </Text>
            </View>
          ) : null}
        </View>
        <HotelInfoCard
          linkText={description.length >= READ_MORE_LENGTH ? 'Read more' : undefined}
          onLinkPress={() => openScreen('ExploreStack', { screen: 'AboutTour', params: { data: description } })}
          title="About this tour"
        >
          <AboutHotelList shortDescription={description} />
        </HotelInfoCard>
        <HotelInfoCard title="Highlights">
          <AmenitiesList groups={groupByCategory(inclusions)} />
          <ExclusionList groups={groupByCategory(exclusions)} />
        </HotelInfoCard>
        <HotelInfoCard title="Additional Information">
          {additionalInfo.map(({ description: text }, index) => (
            <View key={index} style={styles.row}>
              <Text h6_1 style={styles.dot}>
                •
              </Text>
              <Text h6_1 style={styles.fact}>
                {text}
              </Text>
            </View>
          ))}
        </HotelInfoCard>
        {itineraries.length ? (
          <ActivityItineraryCard activity={activity} itineraries={itineraries} sheet={itinerarySheet} />
        ) : null}
      </ScrollView>
      <ScreenFooter isRow>
        <View>
          <Text body_2 style={styles.hint}>
            From
          </Text>
          <Text style={styles.price}>{formatToDollar(item.pricing.summary.fromPriceBeforeDiscount)}</Text>
        </View>
        <Button onPress={openTour} text="See availability" />
      </ScreenFooter>
      <ActivityItinerarySheet activity={activity} itineraries={itineraries} sheet={itinerarySheet} />
      {addToTrip}
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colorPalette.navyBlue[200], flex: 1 },
  arrow: { textShadowColor: 'rgba(0, 0, 0, 0.3)', textShadowOffset: { width: 0, height: 1 }, textShadowRadius: 3 },
  // Leaves room for the menu button.
  page: { gap: normalize(10), paddingBottom: normalize(64) },
  head: { backgroundColor: colorPalette.white, gap: normalize(8), marginTop: -normalize(10), padding: normalize(16) },
  tags: { color: colorPalette.orange[900], fontSize: normalize(12), fontWeight: '600' },
  bold: { fontWeight: '700' },
  row: { alignItems: 'center', flexDirection: 'row', gap: normalize(8) },
  // As wide as the glyph above, to align the texts.
  mark: { height: normalize(23), width: normalize(24) },
  fact: { flex: 1 },
  dot: { alignSelf: 'flex-start' },
  hint: { color: colorPalette.black[500] },
  price: { color: colorPalette.navyBlue[900], fontSize: normalize(19), fontWeight: '700' },
})
