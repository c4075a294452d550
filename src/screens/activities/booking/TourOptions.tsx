import { useEffect } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { openScreen } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import { CheckoutHeader, checkoutStyles, PriceFooter } from '@/screens/booking'
import { useGetAvailabilitySchedulesMutation } from '@/services/api/activitiesApi'
import type { ActivityProductDetail } from '@/services/records/activities'
import type { PlanStep } from '@/services/records/routes'
import { selectActivityDate, updateActivityPriceSummary, updateActivityTraveler } from '@/services/store/activitiesSlice'
import { useAppDispatch, useAppSelector } from '@/services/store/hooks'
import { formatToDollar } from '@/services/utils/prices'
import { Button, Text } from '@/ui'
import { NotLoaded } from '@/ui/status/NotLoaded'
import { normalize } from '@/ui/theme'

import { useAnswer } from '../useAnswer'
import { ActivityDateField } from './ActivityDateField'
import { bandPricesOf, isMixed, totalPrice } from './party'
import { Travelers } from './Travelers'

export type TourParams = PlanStep & { activity: ActivityProductDetail }

/** The day that a plan's item has in its search, while the plan is booked. */
const usePlanDate = (position: number) =>
  useAppSelector(({ bulkBooking: { isBulkBookingActive, bookingData } }) => {
    const item = isBulkBookingActive ? bookingData[position - 1] : undefined
    if (item?.EntityType === 'stays') return item.EntityInfo.searchRequest?.CheckInDate
    return item?.EntityType === 'activity' ? item.EntityInfo.searchRequest?.startDate : undefined
  })

/** Who takes part in an activity, and when. */
export const TourOptions: ScreenOf<TourParams> = ({ route: { params } }) => {
  const { activity, currentActiveBookingItem = 1 } = params
  const { productCode, title, pricingInfo, bookingRequirements } = activity
  const dispatch = useAppDispatch()
  const travelers = useAppSelector(({ activities }) => activities.travelers)
  const prices = useAppSelector(({ activities }) => activities.priceSummary)
  const [getSchedules] = useGetAvailabilitySchedulesMutation()
  const { error, isLoading, retry } = useAnswer(productCode, () => getSchedules(productCode), schedule => {
    const found = bandPricesOf(schedule)
    dispatch(updateActivityPriceSummary(found))
    // Nobody would see this one, and everybody would pay for it.
    if (isMixed(found)) dispatch(updateActivityTraveler({ traveler: 0 }))
  })

  const planDate = usePlanDate(currentActiveBookingItem)
  useEffect(() => {
    if (planDate) dispatch(selectActivityDate(planDate))
  }, [dispatch, planDate])

  const total = error ? 0 : totalPrice(travelers, prices)
  const goOn = () =>
    openScreen('ExploreStack', {
      screen: 'ActivityTicketTypeSelector',
      params: { activity, totalPrice: total, currentActiveBookingItem },
    })

  return (
    <View style={checkoutStyles.page}>
      <CheckoutHeader currentActiveBookingItem={currentActiveBookingItem} step={1} steps={5} title="Select Travelers" />
      {isLoading || error ? (
        <NotLoaded error={error} isFetching={isLoading} onRetry={retry} title="The prices couldn't be loaded" />
      ) : (
        <>
          <ScrollView contentContainerStyle={checkoutStyles.content}>
            <View style={[checkoutStyles.section, styles.section]}>
              <Text h4 role="heading" style={checkoutStyles.heading}>
                {title}
              </Text>
              <ActivityDateField placeholder="Select dates" />
            </View>
            <Travelers bookingRequirements={bookingRequirements} PricingInfo={pricingInfo} />
          </ScrollView>
          <PriceFooter above="From" price={formatToDollar(total)}>
            <Button disabled={total === 0} onPress={goOn} text="Next" />
          </PriceFooter>
        </>
      )}
    </View>
  )
}

const styles = StyleSheet.create({ section: { gap: normalize(14) } })
