import { StyleSheet } from 'react-native'

import { SheetScrollView } from '@/platform/sheet'
import { setActiveStatusOff, setActiveStatusOn, updateStops } from '@/services/store/flightFilterSlice'
import { useAppDispatch } from '@/services/store/hooks'
import { FilterOptions } from '@/services/utils/options'
import { formatToDollar } from '@/services/utils/prices'

import { CheckRow } from './CheckRow'
import { FilterSheet } from './FilterSheet'
import { allTicked, type FilterSheetProps, useChosenLeg, useFoundFigures, usePendingChoice } from './filterSheets'

const labelOf = (stops: string) => ({ '0': 'Nonstop', '1': '1 stop' })[stops] ?? `${stops} stops`

export const FlightStopsSheet = ({ ref }: FilterSheetProps) => {
  const dispatch = useAppDispatch()
  const prices = useFoundFigures(useChosenLeg())?.lowestPriceByStops[0]
  const [stops, setStops] = usePendingChoice(prices, allTicked(prices))
  const ticks = Object.values(stops)

  const apply = () => {
    if (!ticks.includes(true)) return void dispatch(setActiveStatusOff(FilterOptions.STOPS))
    dispatch(setActiveStatusOn(FilterOptions.STOPS))
    dispatch(updateStops(stops))
  }

  return (
    <FilterSheet
      height="45%"
      onDone={apply}
      ref={ref}
      reset={{
        isDisabled: ticks.length > 0 && !ticks.includes(false),
        onPress: () => setStops(allTicked(prices)),
      }}
      title="Stops"
    >
      <SheetScrollView style={styles.list}>
        {Object.entries(prices ?? {})
          .sort(([a], [b]) => Number(a) - Number(b))
          .map(([count, price]) => (
            <CheckRow
              isChecked={stops[count] ?? false}
              key={count}
              label={labelOf(count)}
              onPress={() => setStops({ ...stops, [count]: !stops[count] })}
              price={`From ${formatToDollar(price, true)}`}
            />
          ))}
      </SheetScrollView>
    </FilterSheet>
  )
}

const styles = StyleSheet.create({
  // Shrinks to the sheet's free height.
  list: { flexShrink: 1, height: 400 },
})
