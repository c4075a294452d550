import { openScreen } from '@/platform/navigation'
import { wenlowApi } from '@/services/api/wenlowApi'
import type {
  FlightOption,
  FlightRevalidateRequest,
  FlightRevalidateResult,
  FlightSearchRequest,
} from '@/services/records/flights'
import { setAirlines } from '@/services/store/flightFilterSlice'
import { updateFlightsByField } from '@/services/store/flightsSlice'
import { useAppSelector, useAppStore } from '@/services/store/hooks'
import { setEntity } from '@/services/store/tripsSlice'
import { selectedFlightsOf } from '@/services/utils/selectedFlightsOf'
import { useAction } from '@/ui/forms/useAction'

import { isAvailabilityUnknown, showFlightFailure, showPriceChange, showUnavailable } from './flightAlerts'
import { generateLegs } from './flightLegs'
import { useNextLeg } from './useNextLeg'

type Options = {
  option: Omit<FlightOption, 'baggages'>
  /** Leg number, from 1. */
  leg: number
  /** Dates, travellers and cabin, joined by " • ". */
  description?: string
  setShowLoader: (isLoading: boolean) => void
  closeSheet: () => void
}

/** The dates and travellers, shown beside the flight in a group plan. */
const savedDescription = (description: string | undefined) =>
  description ? description.split(' • ').slice(0, 2).join(' • ') : 'Description'

/** Chooses the option for its leg: searches the next leg, or revalidates the itinerary after the last. */
export const useFlightChoice = ({ option, leg, description, setShowLoader, closeSheet }: Options) => {
  const { dispatch, getState } = useAppStore()
  const isLastLeg = useAppSelector(({ flights }) => leg >= flights.maxFlight)
  const searchNextLeg = useNextLeg(leg)
  const { run, isRunning, cancel } = useAction()
  const { itineraryId, legs: segments, summary } = option
  const { farePerPerson, segment, allSegments } = summary.pricingInfo

  const request = () => {
    // Set by the search that found the option.
    const searched = getState().flights.payload as FlightSearchRequest
    const chosen = selectedFlightsOf(segments, () => segment.bookingCode)
    return { ...searched, itineraryId, legs: generateLegs(searched.legs, leg, chosen) }
  }

  const onContinue = () =>
    run(async () => {
      setShowLoader(true)
      closeSheet()
      await searchNextLeg(request())
      setShowLoader(false)
    })

  const review = (checked: FlightRevalidateRequest, result: FlightRevalidateResult) => {
    if (!result.flightsOptions.legs.length) return showUnavailable()
    dispatch(updateFlightsByField({ field: 'legs', value: result.flightsOptions.legs }))
    dispatch(updateFlightsByField({ field: 'descriptionSplit', value: savedDescription(description) }))
    dispatch(setEntity({ ...result, searchRequest: checked }))
    dispatch(updateFlightsByField({ field: 'payload', value: checked }))
    dispatch(setAirlines(result.filters.airlinesWithLowestPrice[0]))
    closeSheet()

    const { additionalFares } = result
    if (additionalFares.length) openScreen('ChooseFare', { additionalFares })
    else openScreen('ExploreStack', { screen: 'FlightReview' })

    showPriceChange(farePerPerson, result.pricingInfo.farePerPerson, ' per person')
  }

  const onCompleteBooking = () => {
    const checked = { ...request(), allSegments, selectedBrandCode: null, selectedBrandSegment: null }
    const check = wenlowApi.endpoints.revalidateFlights.initiate(checked, { fixedCacheKey: 'revalidated' })
    return run(() => dispatch(check).unwrap(), {
      onDone: result => review(checked, result),
      onFailure: error => {
        showFlightFailure(error)
        if (!isAvailabilityUnknown(error)) closeSheet()
      },
    })
  }

  return {
    isLastLeg,
    isRunning,
    /** Cancels the running choice when the sheet is closed. */
    cancel,
    choose: isLastLeg ? onCompleteBooking : onContinue,
  }
}
