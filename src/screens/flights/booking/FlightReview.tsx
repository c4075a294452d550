import { useRef, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { openScreen, pushScreen } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import { useRefresh } from '@/platform/useRefresh'
import { CheckoutHeader, checkoutStyles, PriceFooter } from '@/screens/booking'
import { getEntityId } from '@/screens/trip-plan'
import { useGetUserTripsQuery } from '@/services/api/tripsApi'
import type { FareOption, FlightRevalidateRequest, FlightRevalidateResult } from '@/services/records/flights'
import { type PlanStep, ProductTab } from '@/services/records/routes'
import { useAppSelector } from '@/services/store/hooks'
import { formatDate } from '@/services/utils/dates'
import { formatToDollar } from '@/services/utils/prices'
import { unbroken } from '@/services/utils/texts'
import { getTotalTravellersForFlights } from '@/services/utils/travellers'
import { Button, LoadingSpinner, Text } from '@/ui'
import { Icon } from '@/ui/icon'
import type { SheetRef } from '@/ui/sheets/BottomSheetModal'
import { NotLoaded } from '@/ui/status/NotLoaded'
import { colorPalette, normalize } from '@/ui/theme'

import { isAvailabilityUnknown } from '../flightAlerts'
import { AddFlightTripPlan } from './AddFlightTripPlan'
import { freeBagsOf } from './bookedFlightTexts'
import { BagFeatures, FareFeatures } from './FlightFeatures'
import { FlightItinerarySheet } from './FlightItinerarySheet'
import { FlightPriceSummarySheet } from './FlightPriceSummarySheet'
import { ReviewedLeg } from './ReviewedLeg'
import { SeatsNote } from './SeatsNote'
import { useCheckedFlight, useFlightRequest, useRecheckAfterSearch } from './useCheckedFlight'
import { usePlanPriceAlert } from './usePlanPriceAlert'

export type FlightReviewParams = PlanStep & { searchRequest?: FlightRevalidateRequest; selectedFare?: FareOption }

export const FlightReview: ScreenOf<FlightReviewParams | undefined> = ({ route: { params = {} } }) => {
  const request = useFlightRequest(params.searchRequest)
  const { adults, children, infants } = useAppSelector(({ flights }) => flights.passengerInfo)
  const { check, data, error, isLoading } = useCheckedFlight()
  useRecheckAfterSearch(params.searchRequest)
  usePlanPriceAlert(data, params.currentActiveBookingItem)
  const [first] = request.legs ?? []
  const [from, to] = [first?.departureLocation, first?.arrivalLocation].map(place => place?.split(',')[0] ?? '')
  const day = formatDate(first?.departureDatetime, 'EEE, MMM dd yyyy')
  const travelers = adults + children.length + infants.length

  return (
    <View style={checkoutStyles.page}>
      <CheckoutHeader
        currentActiveBookingItem={params.currentActiveBookingItem}
        step={1}
        steps={4}
        subtitle={[`${from} to ${to}`, day, `${travelers} traveler(s)`].map(unbroken).join(', ')}
        title="Review your trip"
      />
      {data?.flightsOptions.legs.length ? (
        <Review flight={data} params={params} request={request} />
      ) : isAvailabilityUnknown(error) ? (
        <NotLoaded
          error={error}
          isFetching={false}
          onRetry={() => void check(request as FlightRevalidateRequest)}
          title="Your flights couldn't be checked"
        />
      ) : (data ?? error) && !isLoading ? (
        <Unavailable />
      ) : (
        <View style={styles.middle}>
          <LoadingSpinner color={colorPalette.cyan[900]} />
        </View>
      )}
    </View>
  )
}

const Unavailable = () => {
  const isBulkBookingActive = useAppSelector(({ bulkBooking }) => bulkBooking.isBulkBookingActive)
  // Keeps the plan checkout in the stack below.
  const open = isBulkBookingActive ? pushScreen : openScreen
  return (
    <View style={styles.middle}>
      <Text h5 role="heading" style={styles.unavailable}>
        The selected itinerary is no more available.
      </Text>
      <Button
        fullWidth
        leftIcon={<Icon color={colorPalette.white} name="Search" size={normalize(20)} />}
        onPress={() => open('ExploreStack', { screen: 'ExploreSearch', params: { tab: ProductTab.Flights } })}
        text="Explore more options."
      />
    </View>
  )
}

type ReviewProps = {
  flight: FlightRevalidateResult
  request: Partial<FlightRevalidateRequest>
  params: FlightReviewParams
}

const heights = ['40%', '50%', '60%'] as const

const Review = ({ flight, request, params }: ReviewProps) => {
  const { selectedFare, currentActiveBookingItem } = params
  const isBulkBookingActive = useAppSelector(({ bulkBooking }) => bulkBooking.isBulkBookingActive)
  const travelers = useAppSelector(({ flights }) => flights.travelers)
  const count = Object.keys(travelers).length
  const [shownLeg, setShownLeg] = useState(0)
  const itinerary = useRef<SheetRef>(null)
  const prices = useRef<SheetRef>(null)

  const entityId = getEntityId(flight, 'flight') ?? ''
  const trips = useGetUserTripsQuery({ entityType: 'flight', entityId }, { skip: !entityId })
  useRefresh(() => {
    if (entityId) trips.refetch()
  })
  const isPlanned = Boolean(trips.currentData?.tripPlanner.length)
  const planCard = (
    <AddFlightTripPlan checked={isPlanned} flight={flight} hasFare={selectedFare !== undefined} request={request} />
  )

  const { legs, tripType, cabinType } = flight.flightsOptions
  const bags = freeBagsOf(legs)
  const shown = legs[shownLeg]?.selectedFlights[0]
  const { additionalFares, pricingInfo } = flight

  const checkOut = () => {
    const searchRequest = request as FlightRevalidateRequest
    // The response may list fares again after one was chosen.
    if (isBulkBookingActive && additionalFares.length && !selectedFare) {
      openScreen('ChooseFare', { searchRequest, additionalFares, currentActiveBookingItem })
    } else {
      openScreen('ExploreStack', {
        screen: 'FlightTravelerDetails',
        params: { flightData: flight, searchRequest, currentActiveBookingItem, selectedFare },
      })
    }
  }

  return (
    <>
      <ScrollView contentContainerStyle={checkoutStyles.content}>
        {isPlanned ? null : planCard}
        {legs.map((leg, index) => (
          <ReviewedLeg
            key={index}
            leg={leg}
            onShowDetails={() => {
              setShownLeg(index)
              itinerary.current?.present()
            }}
          />
        ))}
        {selectedFare ? (
          <View style={[checkoutStyles.section, styles.card]}>
            <Text h5 role="heading" style={checkoutStyles.heading}>
              {`Your fare: ${selectedFare.brand.name}`}
            </Text>
            <FareFeatures fare={selectedFare} />
          </View>
        ) : null}
        {isPlanned ? planCard : null}
        <View style={[checkoutStyles.section, styles.card]}>
          <Text h5 role="heading" style={checkoutStyles.heading}>
            Seats
          </Text>
          <SeatsNote />
        </View>
        <View style={[checkoutStyles.section, styles.card]}>
          <Text h5 role="heading" style={checkoutStyles.heading}>
            Bags
          </Text>
          {bags ? <BagFeatures carryOn={bags.carryOnInBaggages} checked={bags.checkedInBaggages} /> : null}
          <Text body_1 style={checkoutStyles.quiet}>
            Additional bags for this flight must be purchased through the airline after booking
          </Text>
        </View>
      </ScrollView>
      <PriceFooter
        below={`${getTotalTravellersForFlights(flight.flightsOptions)} traveler(s)`}
        onSummary={() => prices.current?.present()}
        price={formatToDollar(pricingInfo.totalFare)}
      >
        <Button disabled={!pricingInfo.totalFare} fullWidth onPress={checkOut} text="Checkout" />
      </PriceFooter>
      {shown?.summary ? (
        <FlightItinerarySheet
          cabinType={cabinType}
          legs={shown.legs}
          numberOfTravellers={count}
          ref={itinerary}
          summary={shown.summary}
          tripType={tripType}
        />
      ) : null}
      <FlightPriceSummarySheet
        closeSheet={() => prices.current?.dismiss()}
        ref={prices}
        searchRequest={request}
        snapPoints={[heights[Math.min(count, heights.length) - 1] ?? heights[0]]}
      />
    </>
  )
}

const styles = StyleSheet.create({
  middle: { alignItems: 'center', flex: 1, gap: normalize(20), justifyContent: 'center', padding: normalize(24) },
  unavailable: { fontWeight: '700', textAlign: 'center' },
  card: { gap: normalize(12) },
})
