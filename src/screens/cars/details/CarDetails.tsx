/*
 * Shows one car offer with its rate, branches, extras and price, and leads on to the checkout.
 * CarDetails mounts a separate CarPage for each car and quote. CarPage gets the car and the quote
 * from useCarQuote and derives the prices, places and texts from them on each render. It hands
 * over to other screens in two ways: display texts go into route params, while the saved car and
 * the rate type go into the store, which must happen before the sheet or the next step opens.
 */
import TickGreen from '@assets/marks/TickGreen.png'
import { Image } from 'expo-image'
import { useRef } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { openScreen } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import { useRefresh } from '@/platform/useRefresh'
import { checkoutStyles, PriceFooter } from '@/screens/booking'
import { AddToTripSheet, TripPlanCheckoutHeader } from '@/screens/trip-plan'
import { useGetUserTripsQuery } from '@/services/api/tripsApi'
import type { CarSearchRequest } from '@/services/records/cars'
import type { PlanStep, SavedParams } from '@/services/records/routes'
import { setSelectedRateType } from '@/services/store/carsSlice'
import { useAppDispatch, useAppSelector, useAppStore } from '@/services/store/hooks'
import { setEntity } from '@/services/store/tripsSlice'
import { useScrolledDown } from '@/services/store/useScrolledDown'
import { formatToDollar } from '@/services/utils/prices'
import { capitalize } from '@/services/utils/texts'
import { Button, HeaderStack, Text } from '@/ui'
import type { SheetRef } from '@/ui/sheets/BottomSheetModal'
import { NotLoaded } from '@/ui/status/NotLoaded'
import { colorPalette, normalize } from '@/ui/theme'

import { CarSpecs } from '../CarSpecs'
import {
  addressOf,
  type CarOffer,
  generateDescription,
  isOneWay,
  locationOf,
  toSavedCar,
  withQuote,
} from '../carOffers'
import { bookedRate, rateName } from '../carRates'
import { openTerms } from '../checkout/openTerms'
import { InfoPill } from '../InfoPill'
import { OperatorLogo } from '../OperatorLogo'
import { RateList } from '../RateList'
import { rentalSpan } from '../rentalTimes'
import { SavedHeart } from '../SavedHeart'
import { CarDetailsLoader } from './CarDetailsLoader'
import { CarMap } from './CarMap'
import { LinkRow } from './LinkRow'
import { RentalPlaces } from './RentalPlaces'
import { useCarQuote } from './useCarQuote'

/**
 * The search and the drop-off flag are optional here, because CarPage falls back on what the item
 * itself carries.
 */
type Params = PlanStep &
  SavedParams & {
    item: CarOffer
    /** Absent for a saved car, which carries its own quote id. */
    QuoteId?: string
    searchReq?: CarSearchRequest
    isDifferentDropOff?: boolean
  }

/**
 * One object for the whole module, so that the fallback keeps its identity between renders.
 */
const noSearch: CarSearchRequest = { searchCar: {} }

/**
 * A new key makes React mount a fresh CarPage, so no local state of one quote leaks into the next.
 * Opening car 7 with quote q1 and then with q2 gives the keys "7 q1" and "7 q2", and so two
 * separate pages. A saved car has no QuoteId param, so its key uses the id in the item.
 */
export const CarDetails: ScreenOf<Params> = ({ route: { params } }) => (
  <CarPage key={`${params.item.Id} ${params.QuoteId ?? params.item.QuoteId}`} {...params} />
)

/**
 * searchReq and isDifferentDropOff stay in params instead of getting defaults here, because their
 * fallbacks are worked out from item.
 */
const CarPage = ({ item, QuoteId, currentActiveBookingItem = 1, ...params }: Params) => {
  // The search passed by the caller wins over the one saved with the car. With neither, the page
  // still renders, from an empty search.
  const searchReq = params.searchReq ?? item.searchRequest ?? noSearch
  // The operator ?? keeps an explicit false from the route. With || a false would be dropped and
  // isOneWay(item) would decide instead.
  const isDifferentDropOff = params.isDifferentDropOff ?? isOneWay(item)
  const dispatch = useAppDispatch()
  const store = useAppStore()
  const hideTabBar = useScrolledDown()
  const isInPlan = useAppSelector(({ bulkBooking }) => bulkBooking.isBulkBookingActive)
  // Read live, so that the extras applied on the CarOptionalEquipment screen are listed here after
  // going back.
  const extras = useAppSelector(({ cars }) => cars.selectedEquipments)
  // The callback reads carListDetail at the moment useCarQuote calls it, without subscribing to it
  // here. QuoteId is spread last and replaces the stored id even when it is undefined, so a saved
  // car is not combined with the quote id of whichever car the store holds.
  const { car, quote, loading } = useCarQuote(
    () => withQuote(item, { ...store.getState().cars.carListDetail, QuoteId }),
    isDifferentDropOff,
  )
  // currentData is undefined while the trips of a new item id load, whereas data would still hold
  // those of the previous one.
  const { currentData: links, refetch } = useGetUserTripsQuery({ entityId: item.Id, entityType: 'car' })
  useRefresh(refetch)
  // False until the trips have loaded and also for an empty list, so the heart is marked only once
  // at least one trip is known.
  const isPlanned = Boolean(links?.tripPlanner.length)
  const tripSheet = useRef<SheetRef>(null)

  const { isLoading } = loading
  const { Name, Class, Logo, Operator, Locations } = car
  // A missing rate counts as 0, and the footer shows Basic || Inclusive, the first of the two that
  // is not 0. Basic 180 with Inclusive 240 shows 180, and Basic 0 with Inclusive 240 shows 240.
  // Without any Rate the footer gets an empty text and no "Total", rather than a price of zero.
  const { Basic = 0, Inclusive = 0 } = quote.Rate ?? {}
  // Comes from this page's own quote. The selectedRateType in the store may still belong to an
  // earlier car until continueBooking overwrites it.
  const rateType = bookedRate(quote)
  const pickupLocation = locationOf(Locations, car.PickupLocationId)
  const dropoffLocation = locationOf(Locations, car.DropoffLocationId)
  const { pickUp, dropOff } = rentalSpan(searchReq, 'MMM do yyyy', ', ')
  // Holds finished texts instead of location records, so that the same object fits both
  // RentalPlaces below and the route params of CarRentalLocation.
  const places = {
    Pickup: { Address: addressOf(pickupLocation), DateTime: pickUp },
    Dropoff: { Address: addressOf(dropoffLocation), DateTime: dropOff },
    IsDifferentDropOff: isDifferentDropOff,
  }

  // The car is in the trips slice before the sheet is presented, because dispatch finishes first.
  // The header passes no handler while the page is loading: the sheet is not mounted then, so its
  // ref is null and present would do nothing.
  const save = () => {
    dispatch(setEntity(toSavedCar(car, searchReq)))
    tripSheet.current?.present()
  }

  // The rate type must be stored before the next step opens, because useChosenCar copies it from
  // the store when a step mounts. openTerms then picks that step from the quote: a different
  // drop-off with a fee of 50 opens CarDropoffFee, while a fee of 0 or a shared branch opens
  // CarRentalTerms. Locations go along as a param, since useChosenCar accepts them as a fallback
  // for a stored car without any.
  const continueBooking = () => {
    dispatch(setSelectedRateType(rateType))
    openTerms(quote, isDifferentDropOff, { Locations, currentActiveBookingItem, searchReq })
  }

  // The condition for noInset repeats the one for the trip plan header above it, so the two have
  // to change together. A quote that fails to load does not replace the page: the car stays
  // visible, and NotLoaded appears as an extra section with its own retry.
  return (
    <View style={checkoutStyles.page}>
      {isInPlan && !isLoading ? <TripPlanCheckoutHeader currentActiveBookingItem={currentActiveBookingItem} /> : null}
      {/* One header for both states, so that it keeps the keyboard focus. */}
      <HeaderStack
        headerName={Name}
        noInset={isInPlan && !isLoading}
        onRightIconPress={isLoading ? undefined : save}
        rightIcon={
          <View style={[styles.heart, isPlanned && styles.saved]}>
            <SavedHeart isPlanned={isPlanned} size={28} />
          </View>
        }
        rightIconLabel={`Save ${Name} to a trip`}
      />
      {isLoading ? (
        <CarDetailsLoader />
      ) : (
        <>
          <ScrollView
            contentContainerStyle={[checkoutStyles.content, styles.content]}
            onScroll={hideTabBar}
            scrollEventThrottle={16}
          >
            <View style={[checkoutStyles.section, styles.section]}>
              <Image contentFit="contain" source={Logo} style={styles.picture} />
              <InfoPill text={Class} />
              <Text>
                <Text h4 role="heading" style={checkoutStyles.heading}>
                  {Name}
                </Text>
                <Text body_1 style={checkoutStyles.quiet}>
                  {'  or similar'}
                </Text>
              </Text>
              <OperatorLogo logo={Operator.Logo} name={Operator.Name} defaultWidth={73} />
              <View style={styles.specs}>
                <CarSpecs item={car} />
              </View>
            </View>

            {loading.error ? (
              <View style={checkoutStyles.section}>
                <NotLoaded
                  error={loading.error}
                  isFetching={loading.isFetching}
                  onRetry={() => void loading.refetch()}
                  title="The price couldn't be loaded"
                />
              </View>
            ) : null}
            <View style={[checkoutStyles.section, styles.section]}>
              <Text h4 role="heading" style={checkoutStyles.heading}>
                {rateName(rateType)}
              </Text>
              <RateList car={car} rateType={rateType} />
            </View>

            <View style={[checkoutStyles.section, styles.section]}>
              <Text h4 role="heading" style={checkoutStyles.heading}>
                Car Rental Location
              </Text>
              <View style={styles.map}>
                <CarMap
                  dropoffLocation={dropoffLocation}
                  isDifferentDropOff={isDifferentDropOff}
                  isHotelDetailsMap
                  pickupLocation={pickupLocation}
                />
              </View>
              <RentalPlaces {...places} />
              <Text
                h6
                onPress={() =>
                  openScreen('ExploreStack', { screen: 'CarRentalLocation', params: { ...places, Operator } })
                }
                role="link"
                style={[checkoutStyles.link, styles.link]}
              >
                More Details
              </Text>
            </View>

            <LinkRow
              onPress={() => openScreen('ExploreStack', { screen: 'CarOptionalEquipment' })}
              text="Rates for optional equipment are calculated and paid locally at time of pick-up."
              title="Optional Equipment"
            >
              {extras.map(({ Name: extra, Qty }) => (
                <View key={extra} style={styles.extra}>
                  <Image source={TickGreen} style={styles.tick} />
                  <Text body_1>{`${capitalize(extra)} x ${Qty}`}</Text>
                </View>
              ))}
            </LinkRow>
            <LinkRow
              onPress={() =>
                openScreen('ExploreStack', { screen: 'CarDetailsAndTermsInfo', params: { activeTabId: 1 } })
              }
              text="View rules and restrictions"
              title="Detailed Rental Information"
            />
          </ScrollView>
          <PriceFooter below={quote.Rate && 'Total'} price={quote.Rate ? formatToDollar(Basic || Inclusive) : ''}>
            <Button fullWidth onPress={continueBooking} text="Continue" />
          </PriceFooter>
          <AddToTripSheet
            closeSheet={() => tripSheet.current?.dismiss()}
            description={generateDescription(searchReq)}
            entityType="car"
            ref={tripSheet}
          />
        </>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  // Keeps the last lines clear of the floating menu button.
  content: { paddingBottom: normalize(76) },
  heart: { justifyContent: 'center' },
  saved: { height: normalize(90), top: normalize(12) },
  section: { gap: normalize(14) },
  picture: { height: normalize(212), width: '100%' },
  specs: { columnGap: normalize(16), flexDirection: 'row', flexWrap: 'wrap', rowGap: normalize(8) },
  map: { backgroundColor: colorPalette.black[200], borderRadius: 15, height: normalize(180) },
  link: { alignSelf: 'flex-start', fontWeight: '700' },
  extra: { alignItems: 'center', flexDirection: 'row', gap: normalize(8) },
  tick: { height: normalize(18), width: normalize(18) },
})
