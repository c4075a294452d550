/*
 * Lets the user pick airlines from those found for a leg, each with its lowest price. Ticks change
 * a pending choice kept by `usePendingChoice`, and they reach the store when `FilterSheet` calls
 * `apply`. The airlines found are copied to the store separately, as soon as they are known and
 * without waiting for "Done".
 */
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'

import { SheetScrollView } from '@/platform/sheet'
import { setActiveStatusOff, setActiveStatusOn, setAirlines, updateAirlines } from '@/services/store/flightFilterSlice'
import { useAppDispatch } from '@/services/store/hooks'
import { FilterOptions } from '@/services/utils/options'
import { formatToDollar } from '@/services/utils/prices'
import { Switch, Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { CheckRow } from './CheckRow'
import { FilterSheet } from './FilterSheet'
import { allTicked, type FilterSheetProps, useFoundFigures, usePendingChoice } from './filterSheets'

/** `nextFlight` is the leg of the results screen that mounts the sheet. */
export const FlightAirlinesSheet = ({ ref, nextFlight }: FilterSheetProps & { nextFlight: number }) => {
  const dispatch = useAppDispatch()
  // A record keyed by airline code, with a name and a price for each; undefined as long as there
  // are no figures for the leg.
  const found = useFoundFigures(nextFlight)?.airlinesWithLowestPrice[0]
  const [airlines, choose] = usePendingChoice(found, allTicked(found))
  const codes = Object.keys(found ?? {})
  // Goes through the airlines found and not through the choice, so a tick for a code that this leg
  // doesn't offer isn't counted.
  const ticked = codes.filter(code => airlines[code]).length
  // Without the length check an empty list would count as fully ticked, since 0 equals 0.
  const isAll = codes.length > 0 && ticked === codes.length

  // Runs again whenever `found` is a different object, so the store follows a new search even if
  // the sheet is never opened.
  useEffect(() => {
    dispatch(setAirlines(found))
  }, [dispatch, found])

  const apply = () => {
    // With 5 airlines, 3 ticks make the filter active; 5 ticks or none leave it inactive, and its
    // chip then isn't highlighted.
    const isNarrowed = ticked > 0 && !isAll
    dispatch(isNarrowed ? setActiveStatusOn(FilterOptions.AIRLINES) : setActiveStatusOff(FilterOptions.AIRLINES))
    // The ticks are stored in either case, not just when they narrow the list.
    dispatch(updateAirlines(airlines))
  }

  return (
    <FilterSheet
      height="92%"
      onDone={apply}
      ref={ref}
      reset={{ isDisabled: isAll, onPress: () => choose(allTicked(found)) }}
      title="Airlines"
    >
      <View style={styles.all}>
        <Text h6 style={styles.allText}>
          Select All
        </Text>
        <Switch aria-label="Select All" isSwitchedOn={isAll} onSwitch={isOn => choose(allTicked(found, isOn))} />
      </View>
      <SheetScrollView showsVerticalScrollIndicator={false} style={styles.list}>
        {Object.entries(found ?? {}).map(([code, { airlineName, price }]) => (
          <CheckRow
            isChecked={airlines[code] ?? false}
            key={code}
            label={airlineName || code}
            onPress={() => choose({ ...airlines, [code]: !airlines[code] })}
            price={formatToDollar(price, true)}
          />
        ))}
      </SheetScrollView>
    </FilterSheet>
  )
}

const styles = StyleSheet.create({
  all: {
    alignItems: 'center',
    borderBottomColor: colorPalette.black[300],
    borderBottomWidth: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginHorizontal: normalize(16),
    paddingVertical: normalize(10),
  },
  allText: { fontWeight: '700' },
  list: { flex: 1 },
})
