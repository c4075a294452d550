import { useRoute } from '@react-navigation/native'
import { type ReactNode, useEffect, useState } from 'react'
import { type NativeScrollEvent, ScrollView, StyleSheet, View } from 'react-native'

import { goBack } from '@/platform/navigation'
import { useBackInstead } from '@/platform/useBackInstead'
import { leaveBooking, TripPlanCheckoutHeader } from '@/screens/trip-plan'
import type { BookingStatus } from '@/services/records/bookings'
import type { BookedParams, PlanStep } from '@/services/records/routes'
import { setHasBooked } from '@/services/store/bulkBookingSlice'
import { useAppDispatch, useAppSelector } from '@/services/store/hooks'
import { HeaderStack, PaginatedDots, Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

import { checkoutStyles } from './checkoutStyles'

/** Scroll offset at which the plan header's panel folds. */
const FOLD_AFTER = 20
/** Largest height of that panel. */
const FOLDED_HEIGHT = normalize(350)

type Props = PlanStep & {
  status?: BookingStatus
  isError: boolean
  /** Opened from the trip, not after the payment. */
  fromTrip: boolean
  isOwnBooking: boolean
  /** Number of progress dots. */
  steps: number
  headerName?: string
  /** Null until the booking has loaded. */
  children: ReactNode
}

/** The frame of every booking's page, with the plan's header during a group plan's checkout. */
export const BookedPage = ({
  status,
  isError,
  fromTrip,
  isOwnBooking,
  steps,
  headerName = 'Your Booking Details',
  currentActiveBookingItem = 1,
  children,
}: Props) => {
  const isBulkBookingActive = useAppSelector(({ bulkBooking }) => bulkBooking.isBulkBookingActive)
  const [confirmHeaderShow, setConfirmHeaderShow] = useState(true)
  const { isDetour = false } = useRoute().params as BookedParams
  const hasPlanHeader = isBulkBookingActive && !fromTrip && !isDetour && status !== undefined
  const dispatch = useAppDispatch()
  const isBookedInPlan = isBulkBookingActive && !fromTrip && status === 'CONFIRMED'
  useEffect(() => {
    if (isBookedInPlan) dispatch(setHasBooked())
  }, [dispatch, isBookedInPlan])

  const pages = Array.from({ length: steps }, (_, index) => index + 1)
  const fold = ({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) => {
    // A page that fits without the panel would scroll back to its top and unfold the panel again.
    const canFold = contentSize.height - layoutMeasurement.height > FOLDED_HEIGHT + FOLD_AFTER
    setConfirmHeaderShow(isShown => contentOffset.y <= FOLD_AFTER || (isShown && !canFold))
  }

  // The screen below is the paid checkout, or on a detour an unfinished booking. A plan's checkout stays reachable.
  const canGoBack = isDetour || isBulkBookingActive
  useBackInstead(!fromTrip && !canGoBack, leaveBooking)

  return (
    <View style={checkoutStyles.page}>
      {hasPlanHeader ? (
        <TripPlanCheckoutHeader
          bookingStatus={status}
          confirmHeaderShow={confirmHeaderShow}
          currentActiveBookingItem={currentActiveBookingItem}
          withConfirm
        />
      ) : null}
      {fromTrip ? (
        <HeaderStack
          headerName={isOwnBooking ? headerName : 'Booking Details'}
          hideLeftIcon
          noInset={hasPlanHeader}
          // The empty place at the left would go back by default.
          onLeftIconPress={() => undefined}
          onRightIconPress={goBack}
          rightIcon={<Icon name="Close" size={normalize(18)} />}
          rightIconLabel="Close"
        />
      ) : (
        <HeaderStack
          backgroundColor={colorPalette.cyan[900]}
          headerName={headerName}
          leftIcon={<Icon color={colorPalette.white} name="Close" size={normalize(30)} />}
          leftIconLabel="Close"
          noInset={hasPlanHeader}
          onLeftIconPress={isDetour ? goBack : leaveBooking}
          rightIcon={<PaginatedDots multipleActivePages={pages} overImage pages={pages} />}
          textColor={colorPalette.white}
        />
      )}
      {children ? (
        <ScrollView
          contentContainerStyle={[checkoutStyles.content, styles.content]}
          onScroll={({ nativeEvent }) => fold(nativeEvent)}
          scrollEventThrottle={16}
        >
          {children}
        </ScrollView>
      ) : (
        <View style={styles.loading}>{isError ? null : <Text h6>Loading...</Text>}</View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  // Higher than any safe area.
  content: { paddingBottom: normalize(60) },
  loading: { alignItems: 'center', flex: 1, justifyContent: 'center' },
})
