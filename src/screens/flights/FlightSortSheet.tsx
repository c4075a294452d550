import { StyleSheet, View } from 'react-native'

import { setActiveStatusOff, setActiveStatusOn, updateSortBy } from '@/services/store/flightFilterSlice'
import { useAppDispatch, useAppSelector } from '@/services/store/hooks'
import { FilterOptions, sortOptions } from '@/services/utils/options'
import { OptionList } from '@/ui/fields/OptionList'
import { normalize } from '@/ui/theme'

import { FilterSheet } from './FilterSheet'
import { type FilterSheetProps, usePendingChoice } from './filterSheets'

/** The service's order. */
const BEST = 1

const options = sortOptions.map(({ id, name }) => ({ label: name, value: String(id) }))

export const FlightSortSheet = ({ ref }: FilterSheetProps) => {
  const dispatch = useAppDispatch()
  const sortBy = useAppSelector(({ flightFilter }) => flightFilter.sortBy)
  const [chosen, setChosen] = usePendingChoice(sortBy, sortBy)

  const apply = () => {
    dispatch(chosen === BEST ? setActiveStatusOff(FilterOptions.SORT_BY) : setActiveStatusOn(FilterOptions.SORT_BY))
    dispatch(updateSortBy(chosen))
  }

  return (
    <FilterSheet height="48%" onDone={apply} ref={ref} title="Sort By">
      <View style={styles.options}>
        <OptionList
          label="Sort By"
          onChange={id => setChosen(Number(id))}
          options={options}
          value={String(chosen)}
          withRadios
        />
      </View>
    </FilterSheet>
  )
}

const styles = StyleSheet.create({ options: { flex: 1, paddingHorizontal: normalize(16) } })
