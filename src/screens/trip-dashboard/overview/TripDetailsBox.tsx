import calendar from '@assets/marks/overview-calendar.png'
import { useRef } from 'react'
import { Image, Pressable, StyleSheet, View } from 'react-native'

import { openScreen, pushScreen } from '@/platform/navigation'
import { useClockValue } from '@/platform/useClockValue'
import { firstDayFor, GoingOption, type OwnTraveller, themeText, useTripEdit } from '@/screens/trips'
import { useGetTripsThemesQuery } from '@/services/api/tripsApi'
import type { SelectedTrip } from '@/services/records/trips'
import { formatCalendarDate, getYearFromDate } from '@/services/utils/dates'
import { nameOfTheme, themeIconData } from '@/services/utils/themeIconData'
import { themeImageMapping } from '@/services/utils/themeImageMapping'
import { Button, Text } from '@/ui'
import { DateRangeCalendarSheet } from '@/ui/calendar/DateRangeCalendarSheet'
import { Icon } from '@/ui/icon'
import type { SheetRef } from '@/ui/sheets/BottomSheetModal'
import { Skeleton } from '@/ui/status/Skeleton'
import { colorPalette, normalize } from '@/ui/theme'

import { OverviewBox } from './OverviewBox'

const localThemes = themeIconData.map(theme => ({ ThemeId: theme.id, Name: nameOfTheme(theme) }))

export const ThemeBox = ({ themeId, isOwner }: { themeId: number; isOwner: boolean }) => {
  const { data: listed = [] } = useGetTripsThemesQuery()
  const themes = [...listed, ...localThemes]
  const isKnown = themes.some(({ ThemeId }) => ThemeId === String(themeId))
  const picture = themeImageMapping[themeId]
  return (
    <Pressable
      disabled={!isOwner}
      onPress={() => pushScreen('ExploreStack', { screen: 'ThemesPage', params: { themeId } })}
      role={isOwner ? 'button' : undefined}
      style={({ pressed }) => pressed && styles.pressed}
    >
      <OverviewBox style={styles.theme}>
        {picture ? <Image accessible={false} source={picture} style={styles.themePicture} /> : null}
        <Text h6 numberOfLines={2} style={styles.themeName}>
          {isKnown ? themeText(themeId, themes) : 'Theme'}
        </Text>
        {isOwner ? <Icon color={colorPalette.black[500]} name="ArrowRight" size={normalize(22)} /> : null}
      </OverviewBox>
    </Pressable>
  )
}

type Props = {
  trip: SelectedTrip
  isOwner: boolean
  /** Absent for the planner, whose answers are part of the trip. */
  traveler: OwnTraveller | undefined
  isGoingStatus: boolean | null
  /** The traveller's answer is still loading. */
  isWaiting: boolean
  hasTravelers: boolean
  refetch: () => void
}

const noop = () => undefined

export const TripDetailsBox = ({ trip, isOwner, traveler, isGoingStatus, isWaiting, hasTravelers, refetch }: Props) => {
  const sheet = useRef<SheetRef>(null)
  const { saveTrip } = useTripEdit(noop)
  const { startDate, endDate, location, circleId } = trip
  const firstDay = useClockValue(() => firstDayFor(startDate))

  return (
    <OverviewBox mark={calendar} title="Trip Details">
      {startDate && endDate ? (
        <Pressable
          aria-label={`Dates: ${formatCalendarDate(startDate, 'EEE, MMM d, yyyy')} to ${formatCalendarDate(endDate, 'EEE, MMM d, yyyy')}`}
          disabled={!isOwner}
          onPress={() => sheet.current?.present()}
          role={isOwner ? 'button' : undefined}
          style={({ pressed }) => [styles.row, pressed && styles.pressed]}
        >
          <Icon color={colorPalette.orange[900]} name="Calendar" size={normalize(24)} />
          <Day date={startDate} />
          <Icon color={colorPalette.black[500]} name="ArrowRight" size={normalize(20)} />
          <Day date={endDate} />
        </Pressable>
      ) : null}
      {location?.formatted_address ? (
        <Pressable
          aria-label={`Destination: ${location.formatted_address}`}
          disabled={!isOwner}
          onPress={() => openScreen('TripsStack', { screen: 'EditTripLocation' })}
          role={isOwner ? 'button' : undefined}
          style={({ pressed }) => [styles.row, pressed && styles.pressed]}
        >
          <Icon color={colorPalette.orange[900]} name="Explore" size={normalize(24)} />
          <Text h6_1 numberOfLines={2} style={styles.address}>
            {location.formatted_address}
          </Text>
        </Pressable>
      ) : null}
      {isWaiting ? <Skeleton style={styles.waiting} /> : null}
      {!isWaiting && (circleId || hasTravelers) ? (
        <GoingOption
          isGoingStatus={isGoingStatus}
          isOwner={isOwner}
          refetch={isOwner ? undefined : refetch}
          stylesObj={styles.going}
          traveler={traveler ?? {}}
        />
      ) : null}
      <Button
        fullWidth
        onPress={() => openScreen('TripsStack', { screen: 'AccountSettings' })}
        text="Open Trip Details"
        type="secondary"
      />
      {isOwner ? (
        <DateRangeCalendarSheet
          dateRange={startDate && endDate ? { startDate, endDate } : undefined}
          endDateText="Select return date"
          minDate={firstDay}
          onClose={() => sheet.current?.close()}
          onDateSelection={(start, end) => void saveTrip({ startDate: start, endDate: end })}
          ref={sheet}
          snapPoints={['80%']}
          startDateText="Select departure date"
          title="Select dates"
        />
      ) : null}
    </OverviewBox>
  )
}

const Day = ({ date }: { date: string }) => (
  <View style={styles.day}>
    <Text body_1 numberOfLines={1} style={styles.dayText}>
      {formatCalendarDate(date, 'EEE, MMM d')}
    </Text>
    <Text body_2 style={styles.year}>
      {getYearFromDate(date)}
    </Text>
  </View>
)

const styles = StyleSheet.create({
  pressed: { opacity: 0.8 },
  theme: { alignItems: 'center', flexDirection: 'row', paddingVertical: normalize(10) },
  themePicture: { borderRadius: normalize(22), height: normalize(44), width: normalize(44) },
  themeName: { flex: 1, fontWeight: '700' },
  row: {
    alignItems: 'center',
    backgroundColor: colorPalette.white,
    borderRadius: 12,
    boxShadow: '0 2px 8px rgba(2, 29, 73, 0.12)',
    flexDirection: 'row',
    gap: normalize(10),
    padding: normalize(12),
  },
  day: {
    alignItems: 'center',
    backgroundColor: colorPalette.black[200],
    borderRadius: 10,
    flex: 1,
    paddingVertical: normalize(6),
  },
  dayText: { fontWeight: '500' },
  year: { color: colorPalette.black[500], fontWeight: '700' },
  address: { flex: 1 },
  going: { marginBottom: 0, marginTop: normalize(8) },
  // The size of the going switch.
  waiting: { alignSelf: 'center', borderRadius: 29, height: 58, marginTop: normalize(8), width: 294 },
})
