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
import { dayText, isPastDay } from '@/services/utils/dates'
import { offerOf } from '@/services/utils/offers'
import { Text } from '@/ui'
import { NotLoaded } from '@/ui/status/NotLoaded'

import { useFetch } from '../useFetch'
import { ActivityDateField } from './ActivityDateField'
import { bandPricesOf, isMixed, leastPartyOf } from './party'
import { Section } from './Section'
import { TourOptionsFooter } from './TourOptionsFooter'
import { Travelers } from './Travelers'

export type TourParams = PlanStep & { activity: ActivityProductDetail }

/** Proposes the date of the search, or of the plan's item during its checkout. A past date gives way to today. */
const usePresetDay = (position: number) => {
  const { dispatch, getState } = useAppStore()
  const planned = useAppSelector(({ bulkBooking: { isBulkBookingActive, bookingData } }) => {
    const item = isBulkBookingActive ? bookingData[position - 1] : undefined
    return item && offerOf(item).from
  })
  const preset = useEffectEvent(() => {
    const day = planned || getState().activities.selectedActivityDate
    dispatch(selectActivityDate(isPastDay(day) ? dayText(new Date()) : day))
  })
  useEffect(() => preset(), [planned])
}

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
      dispatch(updateActivityTraveler(leastPartyOf(found, pricingInfo?.ageBands)))
      // The screen shows no counter for `traveler` here, but its count would be paid for.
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
