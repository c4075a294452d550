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

import { generateLegs } from './flightLegs'
import { isUnheard, tellFlightFailure, tellNewPrice, tellUnavailable } from './tellFlightChange'
import { useNextLeg } from './useNextLeg'

type Options = {
  option: Omit<FlightOption, 'baggages'>
  /** The leg for which the option is chosen, from 1. */
  leg: number
  /** The search in words. */
  description?: string
  setShowLoader: (isLoading: boolean) => void
  closeSheet: () => void
}

/** The days and the travellers; a trip's group plan says so of the flight. */
const savedDescription = (description: string | undefined) =>
  description ? description.split(' • ').slice(0, 2).join(' • ') : 'Description'

/** Takes an option for its leg: the next leg's flights follow, or after the last one the check of the whole trip. */
export const useFlightChoice = ({ option, leg, description, setShowLoader, closeSheet }: Options) => {
  const { dispatch, getState } = useAppStore()
  const isLastLeg = useAppSelector(({ flights }) => leg >= flights.maxFlight)
  const searchNextLeg = useNextLeg(leg)
  const { run, isRunning, forget } = useAction()
  const { itineraryId, legs: segments, summary } = option
  const { farePerPerson, segment, allSegments } = summary.pricingInfo

  const request = () => {
    // Whoever sees flights has searched for them.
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
    if (!result.flightsOptions.legs.length) return tellUnavailable()
    dispatch(updateFlightsByField({ field: 'legs', value: result.flightsOptions.legs }))
    dispatch(updateFlightsByField({ field: 'descriptionSplit', value: savedDescription(description) }))
    dispatch(setEntity({ ...result, searchRequest: checked }))
    dispatch(updateFlightsByField({ field: 'payload', value: checked }))
    dispatch(setAirlines(result.filters.airlinesWithLowestPrice[0]))
    closeSheet()

    const { additionalFares } = result
    if (additionalFares.length) openScreen('ChooseFare', { additionalFares })
    else openScreen('ExploreStack', { screen: 'FlightReview' })

    tellNewPrice(farePerPerson, result.pricingInfo.farePerPerson, ' per person')
  }

  const onCompleteBooking = () => {
    const checked = { ...request(), allSegments, selectedBrandCode: null, selectedBrandSegment: null }
    const check = wenlowApi.endpoints.revalidateFlights.initiate(checked, { fixedCacheKey: 'revalidated' })
    return run(() => dispatch(check).unwrap(), {
      onDone: result => review(checked, result),
      onFailure: error => {
        tellFlightFailure(error)
        if (!isUnheard(error)) closeSheet()
      },
    })
  }

  return {
    isLastLeg,
    isRunning,
    /** Closing the sheet takes back the press on its button. */
    forget,
    choose: isLastLeg ? onCompleteBooking : onContinue,
  }
}
