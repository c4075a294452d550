import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { Carousel } from '@/platform/carousel'
import { openScreen } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import { CheckoutHeader, checkoutStyles } from '@/screens/booking'
import type { FareOption, FlightRevalidateRequest, FlightRevalidateResult } from '@/services/records/flights'
import type { PlanStep } from '@/services/records/routes'
import { setAirlines } from '@/services/store/flightFilterSlice'
import { updateFlightsByField } from '@/services/store/flightsSlice'
import { useAppDispatch, useAppSelector } from '@/services/store/hooks'
import { getTotalTravellersForFlights } from '@/services/utils/travellers'
import { HeaderStack } from '@/ui'
import { useAction } from '@/ui/forms/useAction'
import { normalize, SCREEN_WIDTH } from '@/ui/theme'

import { showFlightFailure, showPriceChange, showUnavailable } from '../flightAlerts'
import { FareCard } from './FareCard'
import { useCheckedFlight, useFlightRequest } from './useCheckedFlight'

type Params = PlanStep & { additionalFares?: FareOption[]; searchRequest?: FlightRevalidateRequest }

const CARD_WIDTH = SCREEN_WIDTH * 0.81

export const ChooseFare: ScreenOf<Params | undefined> = ({ route: { params = {} } }) => {
  const { additionalFares = [], searchRequest, currentActiveBookingItem = 1 } = params
  const request = useFlightRequest(searchRequest) as FlightRevalidateRequest
  const isBulkBookingActive = useAppSelector(({ bulkBooking }) => bulkBooking.isBulkBookingActive)
  const dispatch = useAppDispatch()
  const { check } = useCheckedFlight()
  const { run, isRunning } = useAction()
  const [page, setPage] = useState(0)

  // A ref, since a success can close this screen before `isRunning` has changed.
  const isChecking = useRef(false)
  // In a group plan the review below would show and book the price of a fare whose check was left running.
  const recheck = useEffectEvent(() => {
    if (isBulkBookingActive && isChecking.current) void check(request)
  })
  useEffect(() => () => recheck(), [])

  const select = (selectedFare: FareOption) => {
    const chosen = {
      ...request,
      selectedBrandCode: selectedFare.brand.code,
      selectedBrandSegment: selectedFare.classType.segment,
    }
    const review = ({ flightsOptions, filters, pricingInfo }: FlightRevalidateResult) => {
      if (!flightsOptions.legs.length) return showUnavailable()
      dispatch(updateFlightsByField({ field: 'payload', value: chosen }))
      dispatch(setAirlines(filters.airlinesWithLowestPrice[0]))
      openScreen('ExploreStack', {
        screen: 'FlightReview',
        params: { selectedFare, searchRequest: chosen, currentActiveBookingItem },
      })
      showPriceChange(selectedFare.pricingInfo.totalFare, pricingInfo.totalFare)
    }
    const checkFare = () => {
      isChecking.current = true
      return check(chosen)
        .unwrap()
        .finally(() => {
          isChecking.current = false
        })
    }
    void run(checkFare, { onDone: review, onFailure: showFlightFailure })
  }

  return (
    <View style={checkoutStyles.page}>
      {isBulkBookingActive ? (
        <CheckoutHeader
          currentActiveBookingItem={currentActiveBookingItem}
          step={1}
          steps={4}
          title="Choose your Fare"
        />
      ) : (
        <HeaderStack headerName="Choose Your Fare" />
      )}
      <ScrollView contentContainerStyle={styles.content}>
        <Carousel bounces={false} inset={normalize(15)} onPage={setPage} page={page} pageWidth={CARD_WIDTH}>
          {additionalFares.map((fare, index) => (
            <FareCard
              isLoading={isRunning}
              item={fare}
              key={index}
              onSelect={() => select(fare)}
              totalTravelers={getTotalTravellersForFlights(request)}
              tripType={request.tripType}
            />
          ))}
        </Carousel>
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({ content: { paddingBottom: normalize(24), paddingTop: 20 } })
