import edit from '@assets/marks/edit.png'
import tickWhite from '@assets/marks/TickWhite.png'
import { Image } from 'expo-image'
import { useEffect, useRef, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { showAlert } from '@/platform/alert'
import { LightStatusBar } from '@/platform/lightStatusBar'
import { goBack } from '@/platform/navigation'
import { type BookingStatus, isFinalStatus } from '@/services/records/bookings'
import type { TripPlanItem } from '@/services/records/trips'
import { useAppDispatch, useAppSelector } from '@/services/store/hooks'
import { setTripExploreId } from '@/services/store/tripsSlice'
import { isAndroid } from '@/services/utils/device'
import { truncateText } from '@/services/utils/texts'
import { Button, Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { ProgressRing } from '@/ui/progress/ProgressRing'
import type { SheetRef } from '@/ui/sheets/BottomSheetModal'
import { QuestionSheet } from '@/ui/sheets/QuestionSheet'
import { colorPalette, normalize } from '@/ui/theme'

import { ConfirmationPanel } from './ConfirmationPanel'
import { congratulation, PLAN_COMPLETE } from './congratulation'
import { finishPlanCheckout, goToNextItem, leaveForTrip, openNextItem, skipNextItem } from './planCheckout'
import { getDetails, getEntityDisplayName } from './planItems'
import { SkipDialog } from './SkipDialog'

type Props = {
  /** Position of the item in the plan's checkout, from 1. */
  currentActiveBookingItem?: number
  canGoBack?: boolean
  /** Adds a summary of the item that leads back to its search. */
  withSearchBar?: boolean
  /** On confirmation screens: adds a panel that leads on to the next item. */
  withConfirm?: boolean
  /** Unfolds that panel. */
  confirmHeaderShow?: boolean
  bookingStatus?: BookingStatus
}

/** The top of every screen during a group plan's checkout, including the status bar's inset. */
export const TripPlanCheckoutHeader = ({
  currentActiveBookingItem: position = 1,
  canGoBack = false,
  withSearchBar = false,
  withConfirm = false,
  confirmHeaderShow = true,
  bookingStatus,
}: Props) => {
  const { top } = useSafeAreaInsets()
  const dispatch = useAppDispatch()
  const { bookingData, isBulkBookingActive } = useAppSelector(({ bulkBooking }) => bulkBooking)
  const tripId = useAppSelector(({ trips }) => trips.selectedTrip.id) ?? ''
  const tripName = useAppSelector(({ trips }) => trips.selectedTrip.name) ?? ''
  const leaveSheet = useRef<SheetRef>(null)
  const [isSkipping, setSkipping] = useState(false)
  const item = bookingData[position - 1]
  const next = bookingData[position]
  const isConfirmed = bookingStatus === 'CONFIRMED'

  // A successful payment clears the trip, but the next items belong to it as well.
  useEffect(() => {
    if (isBulkBookingActive) dispatch(setTripExploreId(tripId))
  }, [confirmHeaderShow, dispatch, isBulkBookingActive, tripId])

  // An alert outlives this screen.
  const congratulate = () =>
    showAlert(PLAN_COMPLETE, congratulation(tripName), [{ text: `Back To ${tripName}` }], {
      isPanel: true,
      onlyButtonCloses: true,
    })
  const isPending = bookingStatus !== undefined && !isFinalStatus(bookingStatus)
  const finish = () => finishPlanCheckout(congratulate, isPending)

  const skip = () => {
    setSkipping(false)
    if (next) openNextItem(position)
    else finish()
  }

  return (
    <View>
      <LightStatusBar />
      <View style={[styles.top, { paddingTop: top }]}>
        <View style={styles.control}>
          {canGoBack ? (
            <Icon
              accessibilityLabel="Back"
              color={colorPalette.white}
              name="ArrowLeft"
              onPress={goBack}
              size={normalize(30)}
            />
          ) : null}
        </View>
        <View style={styles.titles}>
          <Text h6 role="heading" style={styles.title}>
            Plan Checkout
          </Text>
          <Text body_2 numberOfLines={1} style={styles.onDark}>
            {truncateText(tripName, 40)}
          </Text>
        </View>
        <View style={styles.control}>
          <Icon
            accessibilityLabel="Leave plan checkout"
            color={colorPalette.white}
            name="Close"
            onPress={() => leaveSheet.current?.present()}
            size={normalize(18)}
          />
        </View>
      </View>
      <View style={styles.progress}>
        <ProgressRing
          color={colorPalette.orange[900]}
          share={bookingData.length ? position / bookingData.length : 0}
          trackColor={colorPalette.black[200]}
        >
          <Text style={styles.count}>{`${position}/${bookingData.length}`}</Text>
        </ProgressRing>
        <View style={styles.names}>
          <Text body_1 numberOfLines={1} style={styles.onDark}>
            Checkout: <Text style={styles.title}>{getEntityDisplayName(item)}</Text>
          </Text>
          <Text body_1 numberOfLines={1} style={styles.onDark}>
            {next ? `Next: ${getEntityDisplayName(next)}` : ''}
          </Text>
        </View>
        {!withConfirm ? (
          <Button onPress={() => setSkipping(true)} small style={styles.skip} text="Skip" type="transparent" />
        ) : isConfirmed ? (
          <Image accessibilityLabel="Booked" source={tickWhite} style={styles.tick} />
        ) : null}
      </View>
      {withSearchBar && item ? <ItemSummary item={item} /> : null}
      {withConfirm ? (
        <ConfirmationPanel
          isConfirmed={isConfirmed}
          isOpen={confirmHeaderShow}
          item={item}
          next={next}
          // For a confirmed item this panel has already congratulated the user.
          onEnd={isPending ? finish : leaveForTrip}
          onNext={() => goToNextItem(position)}
          onSkipNext={() => (position + 2 <= bookingData.length ? skipNextItem(position) : finish())}
          tripName={tripName}
        />
      ) : null}
      {isSkipping ? <SkipDialog isLast={!next} onClose={() => setSkipping(false)} onSkip={skip} /> : null}
      <QuestionSheet
        bottomSheetModalRef={leaveSheet}
        description="If you have purchases made, you can find their details in the corresponding Trips: Plan."
        handleConfirm={() => {
          leaveSheet.current?.dismiss()
          leaveForTrip()
        }}
        primaryButtonText="Leave"
        question="Leave plan Checkout?"
        snapPoints={[normalize(isAndroid ? 300 : 320)]}
      />
    </View>
  )
}

const ItemSummary = ({ item }: { item: TripPlanItem }) => (
  <View style={styles.summary}>
    <Pressable accessibilityHint="Changes the search" onPress={goBack} role="button" style={styles.summaryButton}>
      <Image source={edit} style={styles.edit} />
      <View style={styles.names}>
        <Text body_1 numberOfLines={1} style={styles.name}>
          {getEntityDisplayName(item)}
        </Text>
        <Text body_2 numberOfLines={1} style={styles.details}>
          {getDetails(item)}
        </Text>
      </View>
    </Pressable>
    <Text body_2 style={[styles.onDark, styles.hint]}>
      Please check and adjust your booking details as needed
    </Text>
  </View>
)

const styles = StyleSheet.create({
  top: {
    alignItems: 'center',
    backgroundColor: colorPalette.cyan[1100],
    flexDirection: 'row',
    paddingHorizontal: normalize(12),
  },
  control: { alignItems: 'center', height: normalize(56), justifyContent: 'center', width: normalize(36) },
  titles: { alignItems: 'center', flex: 1, paddingHorizontal: normalize(8) },
  title: { color: colorPalette.white, fontWeight: '700' },
  onDark: { color: colorPalette.white },
  progress: {
    alignItems: 'center',
    backgroundColor: colorPalette.gray[500],
    flexDirection: 'row',
    gap: normalize(12),
    minHeight: normalize(60),
    paddingHorizontal: normalize(16),
    paddingVertical: normalize(5),
  },
  count: { color: colorPalette.white, fontSize: normalize(11), fontWeight: '700' },
  names: { flex: 1, minWidth: 0 },
  name: { fontWeight: '700' },
  // Buttons are aligned to the top of a row by default.
  skip: { alignSelf: 'center' },
  tick: { height: normalize(40), width: normalize(40) },
  summary: {
    backgroundColor: colorPalette.navyBlue[400],
    gap: normalize(8),
    paddingHorizontal: normalize(16),
    paddingVertical: normalize(12),
  },
  // White on this background has too little contrast without a shadow.
  hint: {
    fontWeight: '600',
    // Breaks the text into two lines of similar length.
    paddingHorizontal: normalize(56),
    textAlign: 'center',
    textShadowColor: 'rgba(0, 0, 0, 0.55)',
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 2,
  },
  summaryButton: {
    alignItems: 'center',
    backgroundColor: colorPalette.white,
    borderRadius: 15,
    flexDirection: 'row',
    gap: normalize(12),
    paddingHorizontal: normalize(14),
    paddingVertical: normalize(8),
  },
  edit: { height: normalize(18), width: normalize(18) },
  details: { color: colorPalette.black[500] },
})
