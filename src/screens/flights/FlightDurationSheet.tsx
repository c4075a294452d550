import { StyleSheet, View } from 'react-native'

import { setActiveStatusOff, setActiveStatusOn } from '@/services/store/flightFilterSlice'
import { setFilters } from '@/services/store/flightsSlice'
import { useAppDispatch } from '@/services/store/hooks'
import { FilterOptions } from '@/services/utils/options'
import { Text } from '@/ui'
import { RangeSlider } from '@/ui/choices/RangeSlider'
import { normalize } from '@/ui/theme'

import { FilterSheet } from './FilterSheet'
import { type FilterSheetProps, useChosenLeg, useFoundFigures, usePendingChoice } from './filterSheets'

/** In hours; means no limit, even where a flight takes longer. */
const ANY_DURATION = 24

const textOf = (hours: number) => `${Math.round(hours)}h`

export const FlightDurationSheet = ({ ref }: FilterSheetProps) => {
  const dispatch = useAppDispatch()
  const found = useFoundFigures(useChosenLeg())?.flightDurations
  const shortest = (found?.lowest ?? 0) / 60
  const longest = (found?.highest ?? 0) / 60 || ANY_DURATION
  const [hours, setHours] = usePendingChoice(found, longest)
  const isAny = hours === longest || hours === ANY_DURATION

  const apply = () => {
    if (isAny) return void dispatch(setActiveStatusOff(FilterOptions.DURATION))
    dispatch(setActiveStatusOn(FilterOptions.DURATION))
    dispatch(setFilters({ field: 'duration', value: hours }))
  }

  return (
    <FilterSheet
      height="42%"
      onDone={apply}
      ref={ref}
      reset={{ isDisabled: isAny, onPress: () => setHours(longest) }}
      title="Duration"
    >
      <View style={styles.content}>
        <View style={styles.row}>
          <Text h6>Maximum travel time</Text>
          <Text h6 style={styles.hours}>
            {textOf(hours)}
          </Text>
        </View>
        <RangeSlider
          labels={['Maximum travel time']}
          maximum={longest}
          minimum={shortest}
          onChange={([next = longest]) => setHours(next)}
          textOf={textOf}
          values={[hours]}
        />
      </View>
    </FilterSheet>
  )
}

const styles = StyleSheet.create({
  content: { gap: normalize(12), paddingHorizontal: normalize(16), paddingTop: normalize(6) },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  hours: { fontWeight: '700' },
})
