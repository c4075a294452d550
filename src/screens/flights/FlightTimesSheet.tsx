import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { SheetScrollView } from '@/platform/sheet'
import { setActiveStatusOff, setActiveStatusOn, setFlightTimes } from '@/services/store/flightFilterSlice'
import { useAppDispatch, useAppSelector } from '@/services/store/hooks'
import { FilterOptions } from '@/services/utils/options'
import { colorPalette, normalize } from '@/ui/theme'

import { ChooseTime } from './ChooseTime'
import { FilterSheet } from './FilterSheet'
import type { FilterSheetProps } from './filterSheets'
import { flightTimeOptions } from './flightTimeOptions'

const ANY_TIME = { start: null, end: null }
const rangeOf = (id: number) => flightTimeOptions.find(part => part.id === id)?.timeRange ?? ANY_TIME

export const FlightTimesSheet = ({ ref }: FilterSheetProps) => {
  const dispatch = useAppDispatch()
  const stored = useAppSelector(({ flightFilter }) => flightFilter.flightTimes)
  const [times, setTimes] = useState(stored)
  const isChosen = times.selectedDepartOption !== null || times.selectedArriveTime !== null

  const apply = () => {
    dispatch(isChosen ? setActiveStatusOn(FilterOptions.FLIGHT_TIME) : setActiveStatusOff(FilterOptions.FLIGHT_TIME))
    dispatch(setFlightTimes(times))
  }

  return (
    <FilterSheet
      height="94%"
      onDone={apply}
      ref={ref}
      reset={{
        isDisabled: !isChosen,
        onPress: () =>
          setTimes({
            departTime: ANY_TIME,
            arrivalTime: ANY_TIME,
            selectedDepartOption: null,
            selectedArriveTime: null,
          }),
      }}
      title="Flight times"
    >
      <SheetScrollView contentContainerStyle={styles.times} showsVerticalScrollIndicator={false} style={styles.list}>
        <ChooseTime
          options={flightTimeOptions}
          selectedOption={times.selectedDepartOption}
          setSelectedOption={id => setTimes({ ...times, departTime: rangeOf(id), selectedDepartOption: id })}
          title="Depart time"
        />
        <View style={styles.divider} />
        <ChooseTime
          options={flightTimeOptions}
          selectedOption={times.selectedArriveTime}
          setSelectedOption={id => setTimes({ ...times, arrivalTime: rangeOf(id), selectedArriveTime: id })}
          title="Arrive time"
        />
      </SheetScrollView>
    </FilterSheet>
  )
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  times: { gap: normalize(18), padding: normalize(16), paddingTop: normalize(6) },
  divider: { backgroundColor: colorPalette.black[300], height: 1 },
})
