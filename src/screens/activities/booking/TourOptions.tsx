import { useEffect, useEffectEvent } from 'react'
import { ScrollView, View } from 'react-native'

import { openScreen } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import { CheckoutHeader, checkoutStyles } from '@/screens/booking'
import { useGetAvailabilitySchedulesMutation } from '@/services/api/activitiesApi'
import type { ActivityProductDetail } from '@/services/records/activities'
import type { PlanStep } from '@/services/records/routes'
import {
  selectActivityDate,
  updateActivityPriceSummary,
  updateActivityTraveler,
} from '@/services/store/activitiesSlice'
import { useAppDispatch, useAppSelector, useAppStore } from '@/services/store/hooks'
import { dayText } from '@/services/utils/dates'
import { offerOf } from '@/services/utils/offers'
import { Text } from '@/ui'
import { usualFirstDay } from '@/ui/calendar/dayRange'
import { NotLoaded } from '@/ui/status/NotLoaded'

import { useFetch } from '../useFetch'
import { ActivityDateField } from './ActivityDateField'
import { bandPricesOf, isMixed } from './party'
import { Section } from './Section'
import { TourOptionsFooter } from './TourOptionsFooter'
import { Travelers } from './Travelers'

export type TourParams = PlanStep & { activity: ActivityProductDetail }

/**
 * The day that stands there at first: that of the search, or of a plan's item while the plan is booked. What the
 * calendar doesn't offer can't be booked either.
 */
const usePresetDay = (position: number) => {
  const { dispatch, getState } = useAppStore()
  const planned = useAppSelector(({ bulkBooking: { isBulkBookingActive, bookingData } }) => {
    const item = isBulkBookingActive ? bookingData[position - 1] : undefined
    return item && offerOf(item).from
  })
  const preset = useEffectEvent(() => {
    const day = dayText(planned || getState().activities.selectedActivityDate)
    const first = usualFirstDay()
    dispatch(selectActivityDate(day < first ? first : day))
  })
  useEffect(() => preset(), [planned])
}

/** Who takes part in an activity, and when. */
export const TourOptions: ScreenOf<TourParams> = ({ route: { params } }) => {
  const { activity, currentActiveBookingItem = 1 } = params
  const { productCode, title, pricingInfo, bookingRequirements } = activity
  const dispatch = useAppDispatch()
  usePresetDay(currentActiveBookingItem)
  const [getSchedules] = useGetAvailabilitySchedulesMutation()
  const { error, isLoading, retry } = useFetch(
    productCode,
    () => getSchedules(productCode),
    schedule => {
      const found = bandPricesOf(schedule)
      dispatch(updateActivityPriceSummary(found))
      // Nobody would see this one, and everybody would pay for it.
      if (isMixed(found)) dispatch(updateActivityTraveler({ traveler: 0 }))
    },
  )

  return (
    <View style={checkoutStyles.page}>
      <CheckoutHeader currentActiveBookingItem={currentActiveBookingItem} step={1} steps={5} title="Select Travelers" />
      {isLoading || error ? (
        <NotLoaded error={error} isFetching={isLoading} onRetry={retry} title="The prices couldn't be loaded" />
      ) : (
        <>
          <ScrollView contentContainerStyle={checkoutStyles.content}>
            <Section>
              <Text h4 role="heading" style={checkoutStyles.heading}>
                {title}
              </Text>
              <ActivityDateField placeholder="Select dates" />
            </Section>
            <Travelers bookingRequirements={bookingRequirements} PricingInfo={pricingInfo} />
          </ScrollView>
          <TourOptionsFooter
            onNext={totalPrice =>
              openScreen('ExploreStack', {
                screen: 'ActivityTicketTypeSelector',
                params: { activity, currentActiveBookingItem, totalPrice },
              })
            }
          />
        </>
      )}
    </View>
  )
}
