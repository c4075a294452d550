import sortBtn from '@assets/marks/sortBtn.png'
import { Image } from 'expo-image'
import { useRef, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import type { SheetRef } from '@/platform/sheet'
import { useGetTripsBookingsQuery } from '@/services/api/tripsApi'
import { ProductTab } from '@/services/records/routes'
import type { EntityType, TripBooking } from '@/services/records/trips'
import { Button, Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { BottomSheetModal } from '@/ui/sheets/BottomSheetModal'
import { colorPalette, normalize } from '@/ui/theme'

import { isCanceled } from '../shared/bookingTexts'
import { NoBookings } from '../shared/NoBookings'
import { NotLoadedNotice } from '../shared/NotLoadedNotice'
import { TripPlanCard } from '../shared/TripPlanCard'
import { useTripSearch } from '../shared/useTripSearch'
import { Waiting } from '../shared/Waiting'

type SortMode = 'type' | 'date' | ''

const byAge = (a: TripBooking, b: TripBooking) => Date.parse(a.CreatedAt) - Date.parse(b.CreatedAt)

/** Canceled bookings last; the oldest first within both groups. */
const byDate = (bookings: TripBooking[]) => [
  ...bookings.filter(booking => !isCanceled(booking)).sort(byAge),
  ...bookings.filter(isCanceled).sort(byAge),
]

const types: [title: string, type: EntityType][] = [
  ['Stays', 'stays'],
  ['Activities', 'activity'],
  ['Flights', 'flight'],
  ['Rental Cars', 'car'],
]

const byType = (bookings: TripBooking[]): [title: string, bookings: TripBooking[]][] => [
  ...types.map(([title, type]): [string, TripBooking[]] => [
    title,
    bookings.filter(booking => booking.EntityType === type && !isCanceled(booking)),
  ]),
  ['Canceled', bookings.filter(isCanceled)],
]

export const MyTripsTab = ({ tripId }: { tripId: string }) => {
  const { bottom } = useSafeAreaInsets()
  const { currentData: bookings, isFetching, refetch } = useGetTripsBookingsQuery({ tripid: tripId })
  const [sortMode, setSortMode] = useState<SortMode>('type')
  /** The mode when the sheet opened: a double tap would toggle the current one twice. */
  const openedMode = useRef<SortMode>(sortMode)
  const sheet = useRef<SheetRef>(null)
  const search = useTripSearch()

  const openSheet = () => {
    openedMode.current = sortMode
    sheet.current?.present()
  }
  const handleSort = (mode: SortMode) => {
    setSortMode(mode === openedMode.current ? '' : mode)
    sheet.current?.close()
  }

  const cards = (items: TripBooking[]) =>
    items.map(item => <TripPlanCard key={item.BookingId} canceled={isCanceled(item)} item={item} />)

  return (
    <View style={[styles.tab, { paddingBottom: bottom + normalize(24) }]}>
      <View>
        <Text h3 role="heading" style={styles.bold}>
          My Trip
        </Text>
        <View style={styles.subtitle}>
          <Text body_2 style={styles.text}>
            All your purchased travel items for this trip in one place.
          </Text>
          {bookings?.length ? (
            <Pressable
              aria-label="Sort"
              onPress={openSheet}
              role="button"
              style={({ pressed }) => [styles.sort, pressed && styles.pressed]}
            >
              <Image source={sortBtn} style={styles.sortMark} />
            </Pressable>
          ) : null}
        </View>
      </View>
      {bookings?.length ? (
        sortMode === 'type' ? (
          byType(bookings).map(([title, items]) =>
            items.length ? (
              <View key={title} style={styles.section}>
                <Text h3 role="heading" style={styles.bold}>
                  {title}
                </Text>
                <View>{cards(items)}</View>
              </View>
            ) : null,
          )
        ) : (
          <View>{cards(sortMode === 'date' ? byDate(bookings) : bookings)}</View>
        )
      ) : !bookings && isFetching ? (
        <Waiting />
      ) : bookings ? (
        <View>
          <NoBookings text="You haven't booked any items for your trip!" />
          <Button
            fullWidth
            leftIcon={<Icon color={colorPalette.white} name="Search" size={20} />}
            onPress={() => search(ProductTab.Stays)}
            text="Start Exploring"
          />
        </View>
      ) : (
        <NotLoadedNotice onRetry={refetch} text="Your bookings couldn't be loaded" />
      )}
      <BottomSheetModal accessibilityLabel="Sort by" ref={sheet} snapPoints={['30%']}>
        <View role="radiogroup" style={styles.sheet}>
          <Text h5 role="heading" style={styles.bold}>
            Sort by
          </Text>
          {(['date', 'type'] as const).map(mode => (
            <Pressable
              key={mode}
              aria-checked={mode === sortMode}
              onPress={() => handleSort(mode)}
              role="radio"
              style={styles.option}
            >
              <Text h6>{`Sort by ${mode}`}</Text>
              <Icon
                color={mode === sortMode ? colorPalette.cyan[900] : colorPalette.black[400]}
                name={mode === sortMode ? 'RadioChecked' : 'RadioButton'}
                size={24}
              />
            </Pressable>
          ))}
        </View>
      </BottomSheetModal>
    </View>
  )
}

const styles = StyleSheet.create({
  tab: { gap: normalize(18), padding: normalize(16) },
  bold: { fontWeight: '700' },
  subtitle: { flexDirection: 'row', gap: normalize(12), minHeight: normalize(45) },
  text: { color: colorPalette.black[500], flex: 1, marginTop: normalize(4) },
  sort: {
    alignItems: 'center',
    backgroundColor: colorPalette.white,
    borderColor: colorPalette.black[300],
    borderRadius: 100,
    borderWidth: 1,
    height: normalize(45),
    justifyContent: 'center',
    width: normalize(45),
  },
  pressed: { opacity: 0.75 },
  sortMark: { height: 20, width: 20 },
  section: { gap: normalize(12) },
  sheet: { gap: normalize(18), paddingHorizontal: normalize(16) },
  option: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
})
