import { Pressable, StyleSheet, View } from 'react-native'

import { setActiveStatusOff, setActiveStatusOn, updateSortBy } from '@/services/store/flightFilterSlice'
import { useAppDispatch, useAppSelector } from '@/services/store/hooks'
import { FilterOptions, sortOptions } from '@/services/utils/options'
import { Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

import { FilterSheet } from './FilterSheet'
import { type FilterSheetProps, usePendingChoice } from './filterSheets'

/** The order in which the service gives the flights. */
const BEST = 1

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
      <View aria-label="Sort By" role="radiogroup" style={styles.options}>
        {sortOptions.map(({ id, name }) => {
          const isChosen = id === chosen
          return (
            <Pressable
              aria-checked={isChosen}
              key={id}
              onPress={() => setChosen(id)}
              role="radio"
              style={({ pressed }) => [styles.option, pressed && styles.pressed]}
            >
              <Text h6_1>{name}</Text>
              <Icon
                color={isChosen ? colorPalette.cyan[900] : colorPalette.black[400]}
                name={isChosen ? 'RadioChecked' : 'RadioButton'}
                size={normalize(22)}
              />
            </Pressable>
          )
        })}
      </View>
    </FilterSheet>
  )
}

const styles = StyleSheet.create({
  options: { paddingHorizontal: normalize(18) },
  option: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between', minHeight: normalize(52) },
  pressed: { opacity: 0.6 },
})
