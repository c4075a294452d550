/*
 * Draws the strip of filter chips and mounts the five sheets they open. Each filter id ties
 * together a chip, its title, its entry in `activeFilters` and the ref of its sheet. The chips
 * only read the store: a sheet writes the choice, the changed `activeFilters` renders the strip
 * again, and the active chips move to the front.
 */
import sortByDefault from '@assets/marks/SortByDefault.png'
import sortByGray from '@assets/marks/SortByGray.png'
import { Image } from 'expo-image'
import { useRef, useState } from 'react'
import { Pressable, type ScrollView, StyleSheet, View } from 'react-native'

import type { SheetRef } from '@/platform/sheet'
import { Strip } from '@/platform/strip'
import type { Ticks } from '@/services/store/flightFilterSlice'
import { useAppSelector } from '@/services/store/hooks'
import { FilterOptions, sortOptions } from '@/services/utils/options'
import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { FlightAirlinesSheet } from './FlightAirlinesSheet'
import { FlightDurationSheet } from './FlightDurationSheet'
import { FlightSortSheet } from './FlightSortSheet'
import { FlightStopsSheet } from './FlightStopsSheet'
import { FlightTimesSheet } from './FlightTimesSheet'

const { SORT_BY, STOPS, DURATION, FLIGHT_TIME, AIRLINES } = FilterOptions

/**
 * Keyed by the same ids as `sheets`, so a new filter needs an entry here, in `sheets` and in the
 * initial `order`, besides its own sheet.
 */
const titles = {
  [SORT_BY]: 'Sort by',
  [STOPS]: 'Stops',
  [DURATION]: 'Duration',
  [FLIGHT_TIME]: 'Flight Time',
  [AIRLINES]: 'Airlines',
}

/**
 * Entries can be present but false, so the keys alone would count too many: { A: true, B: false }
 * gives 1.
 */
const countOf = (ticks: Ticks) => Object.values(ticks).filter(Boolean).length

/** Filter chips, with the active ones first. */
export const FilterButtons = ({ nextFlight }: { nextFlight: number }) => {
  const { activeFilters, sortBy, stops, airlines } = useAppSelector(({ flightFilter }) => flightFilter)
  // Remembers the last order shown, because each new order is worked out from it and not from this
  // initial one.
  const [order, setOrder] = useState([SORT_BY, STOPS, DURATION, FLIGHT_TIME, AIRLINES])
  const strip = useRef<ScrollView>(null)
  // The hooks sit in an object literal but still run unconditionally and in the same order on each
  // render, as React requires. Don't move them into a loop or a condition.
  const sheets = {
    [SORT_BY]: useRef<SheetRef>(null),
    [STOPS]: useRef<SheetRef>(null),
    [DURATION]: useRef<SheetRef>(null),
    [FLIGHT_TIME]: useRef<SheetRef>(null),
    [AIRLINES]: useRef<SheetRef>(null),
  }

  // A filter without an entry in `activeFilters` counts as off.
  const isOn = (id: FilterOptions) => activeFilters[id] === true
  // Both halves keep their previous relative order. Turning on airlines gives airlines, sort,
  // stops, duration, time; turning on stops as well gives airlines, stops, sort, duration, time.
  // If airlines is then turned off, it moves to just behind stops and not back to its first place.
  const sorted = [...order.filter(isOn), ...order.filter(id => !isOn(id))]
  // Setting state during render makes React render again at once, before children are drawn with
  // the old state. The comparison is what ends this: sorting an already sorted order returns the
  // same ids, so the second pass sets nothing.
  if (sorted.join() !== order.join()) setOrder(sorted)

  // These two filters allow several ticks, so their chips carry a number. The others have no entry
  // and get no badge.
  const counts: Partial<Record<FilterOptions, number>> = { [STOPS]: countOf(stops), [AIRLINES]: countOf(airlines) }
  // The sort chip also names the current order after its title; an unknown `sortBy` leaves that
  // part empty.
  const textOf = (id: FilterOptions) =>
    id === SORT_BY ? `${titles[id]} : ${sortOptions.find(option => option.id === sortBy)?.label ?? ''}` : titles[id]

  return (
    <>
      <Strip contentContainerStyle={styles.chips} ref={strip} style={styles.strip}>
        {sorted.map(id => {
          // An inactive chip gets 0 even if ticks are stored for it. Both 0 and undefined are
          // falsy, so neither draws a badge.
          const count = isOn(id) ? counts[id] : 0
          return (
            <Pressable
              aria-pressed={isOn(id)}
              key={id}
              onPress={() => {
                // The sheet opens over the strip while the strip returns to its start, where the
                // chip will stand if the filter becomes active.
                sheets[id].current?.present()
                strip.current?.scrollTo({ x: 0, animated: true })
              }}
              role="button"
              style={({ pressed }) => [styles.chip, isOn(id) && styles.chipOn, pressed && styles.pressed]}
            >
              {id === SORT_BY ? <Image source={isOn(id) ? sortByDefault : sortByGray} style={styles.mark} /> : null}
              {count ? (
                <View style={styles.badge}>
                  <Text body_2 style={styles.count}>
                    {count}
                  </Text>
                </View>
              ) : null}
              <Text h6_1 style={isOn(id) ? styles.textOn : styles.text}>
                {textOf(id)}
              </Text>
            </Pressable>
          )
        })}
      </Strip>
      <FlightSortSheet ref={sheets[SORT_BY]} />
      <FlightStopsSheet ref={sheets[STOPS]} />
      <FlightDurationSheet ref={sheets[DURATION]} />
      <FlightTimesSheet ref={sheets[FLIGHT_TIME]} />
      <FlightAirlinesSheet nextFlight={nextFlight} ref={sheets[AIRLINES]} />
    </>
  )
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  chips: { gap: normalize(8), paddingHorizontal: normalize(16) },
  chip: {
    alignItems: 'center',
    backgroundColor: colorPalette.white,
    borderColor: colorPalette.cyan[500],
    borderRadius: 100,
    borderWidth: 1,
    flexDirection: 'row',
    gap: normalize(6),
    paddingHorizontal: normalize(14),
    paddingVertical: normalize(6),
  },
  chipOn: { backgroundColor: colorPalette.cyan[900], borderColor: colorPalette.cyan[900] },
  pressed: { opacity: 0.75 },
  mark: { height: 16, width: 16 },
  badge: {
    alignItems: 'center',
    backgroundColor: colorPalette.white,
    borderRadius: 6,
    minWidth: normalize(20),
    paddingHorizontal: normalize(4),
  },
  count: { color: colorPalette.orange[900], fontWeight: '700' },
  text: { color: colorPalette.black[500] },
  textOn: { color: colorPalette.white },
})
