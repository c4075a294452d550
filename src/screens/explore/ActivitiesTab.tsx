/*
 * Collects the destination and the dates for an activity search. Both values live in the store's
 * activities slice, so they outlast this component, and the fields only display them. Pressing a
 * field presents its sheet, and the sheet's choice is dispatched to the store, which renders the
 * field again.
 */
import { addMonths } from 'date-fns'
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'

import type { SheetRef } from '@/platform/sheet'
import { PlaceType } from '@/services/records/places'
import { setDates, setDestination } from '@/services/store/activitiesSlice'
import { useAppDispatch, useAppSelector } from '@/services/store/hooks'
import { dayText, formatSearchDates } from '@/services/utils/dates'
import { Input } from '@/ui'
import { DateRangeCalendarSheet } from '@/ui/calendar/DateRangeCalendarSheet'
import { afterChoice } from '@/ui/places/afterChoice'
import { PlacesSearchSheet } from '@/ui/places/PlacesSearchSheet'
import { normalize } from '@/ui/theme'

import { isKnownPlace } from './isKnownPlace'

export const ActivitiesTab = () => {
  const dispatch = useAppDispatch()
  // The calendar gets a range only when both dates are set; with just `from` it opens without a
  // selection.
  const { destination, date } = useAppSelector(({ activities }) => activities)
  const placeSheet = useRef<SheetRef>(null)
  // The calendar ends twelve months from today, in line with its scroll range of 12. The limit is
  // worked out on every render, so it moves along with the current day.
  const calendar = useRef<SheetRef>(null)

  return (
    <View style={styles.fields}>
      <Input
        editable={false}
        icon="Explore"
        onInputPress={() => placeSheet.current?.present()}
        placeholder="Destination"
        value={destination.formatted_address}
      />
      <Input
        editable={false}
        icon="Calendar"
        onInputPress={() => calendar.current?.present()}
        placeholder="Select dates"
        value={formatSearchDates(date.from, date.to)}
      />
      <PlacesSearchSheet
        ref={placeSheet}
        setDestinationValue={place => {
          // A place that fails this check is ignored: the store keeps its destination, and the
          // sheet isn't closed from here.
          if (!isKnownPlace(place)) return
          dispatch(setDestination(place))
          // The store is updated first, and `afterChoice` takes care of when the sheet closes.
          afterChoice(() => placeSheet.current?.close())
        }}
        snapPoints={['92%']}
        type={PlaceType.ACTIVITIES}
      />
      <DateRangeCalendarSheet
        buttonText="Select dates"
        dateRange={date.from && date.to ? { startDate: date.from, endDate: date.to } : undefined}
        endDateText="Select return date"
        futureScrollRange={12}
        maxDate={dayText(addMonths(new Date(), 12))}
        onClose={() => calendar.current?.close()}
        onDateSelection={(from, to) => dispatch(setDates({ date: { from, to } }))}
        ref={calendar}
        snapPoints={['90%']}
        startDateText="Select departure date"
        title="When?"
      />
    </View>
  )
}

const styles = StyleSheet.create({ fields: { gap: normalize(14) } })
