import { useRef } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'

import type { SheetRef } from '@/platform/sheet'
import { CarService } from '@/services/api/CarService'
import type { CarLocationOption, CarSearchForm } from '@/services/records/cars'
import { type CarDropOffType, setCarsSearch, setCarsSearchData } from '@/services/store/carsSlice'
import { useAppDispatch, useAppStore } from '@/services/store/hooks'
import { formatDateFns } from '@/services/utils/dates'
import { hasLargeHeight } from '@/services/utils/device'
import { Tabs } from '@/ui'
import { DateRangeCalendarSheet } from '@/ui/calendar/DateRangeCalendarSheet'
import { TimePickerSheet } from '@/ui/datePicker/TimePickerSheet'
import { normalize } from '@/ui/theme'

import { CarLocationSheet } from './CarLocationSheet'
import { asPickUp } from './carForm'
import { DifferentDropOffView, SameDropOffView } from './DropOffViews'

type SetForm = (change: (previous: CarSearchForm) => CarSearchForm) => void

type Props = {
  /** One form per drop-off type; each keeps its own values. */
  sameDropOff: CarSearchForm
  setSameDropOff: SetForm
  differentDropOff: CarSearchForm
  setDifferentDropOff: SetForm
  carType: CarDropOffType
  setCarType?: (type: CarDropOffType) => void
  /** The saved car fixes the drop-off type. */
  fromTripPlan?: boolean
  activeOpacity?: number
}

const kinds: CarDropOffType[] = ['SameDropOff', 'DifferentDropOff']
const tabs = [
  { id: 1, label: 'SAME DROP-OFF' },
  { id: 2, label: 'DIFFERENT DROP-OFF' },
]
const timeHeights = [hasLargeHeight ? '50%' : '55%']

export const CarsTab = ({
  sameDropOff,
  setSameDropOff,
  differentDropOff,
  setDifferentDropOff,
  carType,
  setCarType,
  fromTripPlan = false,
  activeOpacity = 0.2,
}: Props) => {
  const dispatch = useAppDispatch()
  const store = useAppStore()
  const pickUpSheetRef = useRef<SheetRef>(null)
  const dropOffSheetRef = useRef<SheetRef>(null)
  const bottomSheetCalendarRef = useRef<SheetRef>(null)
  const bottomSheetTimeRef = useRef<SheetRef>(null)
  const bottomSheetTimeRef2 = useRef<SheetRef>(null)

  const isOneWay = carType === 'DifferentDropOff'
  const form = isOneWay ? differentDropOff : sameDropOff
  const setForm = isOneWay ? setDifferentDropOff : setSameDropOff
  const change = (fields: Partial<CarSearchForm>) => setForm(previous => ({ ...previous, ...fields }))
  const stored = () => store.getState().cars.carSearchRequest

  const pickUpAt = (option: CarLocationOption) => {
    const place = asPickUp(option)
    void CarService.saveRecentSearchedLocations(place)
    dispatch(setCarsSearch({ ...stored(), location1: place }))
    change({ pickUp: place.Value, PickupLocationIds: place.Ids, PickupLocationType: place.Type })
  }
  const dropOffAt = (place: CarLocationOption) => {
    dispatch(setCarsSearch({ ...stored(), location2: place }))
    change({ dropOff: place.Value, DropoffLocationIds: place.Ids, DropoffLocationType: place.Type })
  }
  const setDates = (from: string, to: string) => {
    change({ date: { from, to } })
    dispatch(setCarsSearchData({ key: 'date', value: { from, to } }))
  }
  const setTime = (end: 'startTime' | 'endTime') => (chosen: Date) => {
    const time = { [end]: formatDateFns(chosen, 'hh:mm aa') }
    const none = { startTime: '', endTime: '' }
    change({ time: { ...none, ...form.time, ...time } })
    dispatch(setCarsSearchData({ key: 'time', value: { ...none, ...stored().time, ...time } }))
  }
  const openTime = (sheet: typeof bottomSheetTimeRef) => {
    Keyboard.dismiss()
    sheet.current?.present()
  }

  const fields = {
    form,
    onAgeChange: (age: number | '') => {
      change({ age })
      dispatch(setCarsSearchData({ key: 'age', value: age }))
    },
    onDatesPress: () => bottomSheetCalendarRef.current?.present(),
    onEndTimePress: () => openTime(bottomSheetTimeRef2),
    onPickUpPress: () => pickUpSheetRef.current?.present(),
    onStartTimePress: () => openTime(bottomSheetTimeRef),
  }

  return (
    <View style={styles.form}>
      <Tabs
        activeOpacity={activeOpacity}
        activeTabId={kinds.indexOf(carType) + 1}
        onTabItemPress={id => {
          const kind = kinds[id - 1]
          if (kind && !fromTripPlan) setCarType?.(kind)
        }}
        tabItemLabelStyle={styles.tab}
        tabs={tabs}
      />
      {isOneWay ? (
        <DifferentDropOffView {...fields} onDropOffPress={() => dropOffSheetRef.current?.present()} />
      ) : (
        <SameDropOffView {...fields} />
      )}
      <CarLocationSheet ref={pickUpSheetRef} setDestinationValue={pickUpAt} title="Pick-up" />
      {isOneWay ? <CarLocationSheet ref={dropOffSheetRef} setDestinationValue={dropOffAt} title="Drop-off" /> : null}
      <DateRangeCalendarSheet
        dateRange={form.date ? { startDate: form.date.from, endDate: form.date.to } : undefined}
        endDateText="Select drop-off date"
        onClose={() => bottomSheetCalendarRef.current?.close()}
        onDateSelection={setDates}
        ref={bottomSheetCalendarRef}
        snapPoints={['90%']}
        startDateText="Select pick-up date"
        title="Select Dates"
      />
      <TimePickerSheet
        onTimeSelection={setTime('startTime')}
        ref={bottomSheetTimeRef}
        snapPoints={timeHeights}
        title="Pick-up"
      />
      <TimePickerSheet
        onTimeSelection={setTime('endTime')}
        ref={bottomSheetTimeRef2}
        snapPoints={timeHeights}
        title="Drop-off"
      />
    </View>
  )
}

const styles = StyleSheet.create({
  form: { gap: normalize(14) },
  // Both labels fit on the smallest phones.
  tab: { fontSize: normalize(13) },
})
