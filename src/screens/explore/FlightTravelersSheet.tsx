/*
 * Lets the user set the number of adults, children and infants on a flight, the age of each child
 * and infant, and whether infants travel in a lap or a seat. The counters, age fields and warning
 * are all drawn from one passenger record in the flights store, and an edit dispatches a new value
 * for its part of that record. As the sheet holds no draft, Apply merely closes it, and closing it
 * another way keeps the edits too. Apply stays disabled until the record counts as complete.
 */
import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { type SheetRef, SheetScrollView } from '@/platform/sheet'
import { updateFlightInfantPassengerInfo, updateFlightPassengerInfo } from '@/services/store/flightsSlice'
import { useAppDispatch, useAppSelector } from '@/services/store/hooks'
import { CHILDREN_AGES, INFANTS_AGE_VALUES } from '@/services/utils/roomBounds'
import { BottomSheetModal, Button, Dropdown, RadioButton, Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { ItemCounter } from '@/ui/progress/ItemCounter'
import { useForwardedSheetRef } from '@/ui/sheets/useForwardedSheetRef'
import { colorPalette, normalize } from '@/ui/theme'

import { areTravelersComplete, countTravelers, hasEnoughTravelerPerInfant, MOST_TRAVELERS } from './flightTravelers'

/**
 * The keys are also the field names in the passenger record, so they cannot be renamed here alone.
 * Dropping the first two child ages fits the "2 - 17" text as long as the shared list starts at 0
 * and rises by one.
 */
const kinds = {
  children: { title: 'Children / Youths', ages: '2 - 17 years old', one: 'Child', options: CHILDREN_AGES.slice(2) },
  infants: { title: 'Infants', ages: 'Under 2', one: 'Infant', options: INFANTS_AGE_VALUES },
}

/**
 * The index starts at 0 and the label at 1: `nameOf('infants', 0)` gives "Infant 1".
 */
const nameOf = (field: keyof typeof kinds, index: number) => `${kinds[field].one} ${index + 1}`

type Props = {
  /**
   * Combined with the sheet's own ref, so that the parent can open the sheet and Apply can close
   * it.
   */
  ref?: Ref<SheetRef>
  /** Maximum per group instead of the common maximum. */
  mostOfEach?: number
  /**
   * Serves both as the visible caption and as the radio group's accessibility label.
   */
  seatingTitle?: string
  /**
   * Hides the message only; the check that enables Apply is the same either way.
   */
  withoutWarning?: boolean
}

/** Every change is written to the store at once. */
export const FlightTravelersSheet = ({
  ref,
  mostOfEach,
  seatingTitle = 'All children under age 2 (infants)',
  withoutWarning = false,
}: Props) => {
  const { bottom } = useSafeAreaInsets()
  const dispatch = useAppDispatch()
  const info = useAppSelector(({ flights }) => flights.passengerInfo)
  const sheet = useForwardedSheetRef(ref)

  // `isInSeat` is one answer for all infants, not one per infant. The radio buttons always write
  // `isInLap` and `isInSeat` as opposites, and only the latter is read here.
  const { adults, isInSeat } = info
  // Places left under the common maximum. If that maximum were 9 and `countTravelers` gave 3, 6
  // would be free.
  const free = MOST_TRAVELERS - countTravelers(info)
  // A group may grow by the free places on top of its own count. With 6 free, 2 adults may become
  // 8 and 1 child may become 7; with none free, the limit equals the current count. `mostOfEach`
  // replaces this sum with a fixed limit, and thanks to `??` even 0 would count as one.
  const mostWith = (count: number) => mostOfEach ?? count + free
  const setAdults = (value: number) => dispatch(updateFlightPassengerInfo({ field: 'adults', value }))

  // Called as a plain function instead of being rendered as a component: a component type created
  // anew on each render would remount the dropdowns.
  const renderAgeGroup = (field: 'children' | 'infants') => {
    const { title, ages, options } = kinds[field]
    // One entry per traveler, so the counter works by adding and removing entries. Minus drops the
    // last one together with its age, and plus appends one whose age is null until chosen. Since
    // entries leave only at the end, the index works as a key.
    const travelers = info[field]
    // Must be given a new array, as store state may not be mutated. `with` copies: setting the
    // second of the ages 5 and 9 to 7 gives 5 and 7 and leaves the old array as it was.
    const change = (value: typeof travelers) => dispatch(updateFlightPassengerInfo({ field, value }))
    return (
      <>
        <ItemCounter
          count={travelers.length}
          max={mostWith(travelers.length)}
          onPressMinus={() => change(travelers.slice(0, -1))}
          onPressPlus={() => change([...travelers, { age: null }])}
          subTitle={ages}
          title={title}
        />
        {travelers.map(({ age }, index) => (
          <View key={index} style={styles.age}>
            <Text body_1 style={styles.bold}>
              {nameOf(field, index)}
              <Text body_1 style={styles.required}>
                *
              </Text>
            </Text>
            <Dropdown
              childNumber={index + 1}
              onChange={value => change(travelers.with(index, { age: Number(value) }))}
              options={options}
              value={age}
            />
          </View>
        ))}
      </>
    )
  }

  return (
    <BottomSheetModal accessibilityLabel="Travelers" ref={sheet} snapPoints={['90%']} withCloseButton>
      <Text h4 role="heading" style={styles.title}>
        Travelers
      </Text>
      <SheetScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false} style={styles.list}>
        {withoutWarning || hasEnoughTravelerPerInfant(info) ? null : (
          <View style={styles.warning}>
            <Icon color={colorPalette.error[900]} name="AlertCircle" size={normalize(24)} />
            <View style={styles.warningTexts}>
              <Text body_1 role="alert" style={styles.bold}>
                You do not have enough travelers per infant.
              </Text>
              <Text body_2>
                We require 1 traveler (age 12+) for each infant in lap. Otherwise each infant will need their own seat.
              </Text>
            </View>
          </View>
        )}
        <ItemCounter
          count={adults}
          max={mostWith(adults)}
          min={1}
          onPressMinus={() => setAdults(adults - 1)}
          onPressPlus={() => setAdults(adults + 1)}
          subTitle="18+ years old"
          title="Adults"
        />
        {renderAgeGroup('children')}
        {renderAgeGroup('infants')}
        {info.infants.length ? (
          <View aria-label={seatingTitle} role="radiogroup" style={styles.seating}>
            <Text body_1 style={styles.bold}>
              {seatingTitle}
            </Text>
            <RadioButton
              checked={!isInSeat}
              label="In lap"
              onPress={() => dispatch(updateFlightInfantPassengerInfo({ isInLap: true, isInSeat: false }))}
            />
            <RadioButton
              checked={isInSeat}
              label="In seat"
              onPress={() => dispatch(updateFlightInfantPassengerInfo({ isInLap: false, isInSeat: true }))}
            />
          </View>
        ) : null}
      </SheetScrollView>
      <View style={[styles.footer, { paddingBottom: bottom + normalize(10) }]}>
        <Button
          disabled={!areTravelersComplete(info)}
          fullWidth
          onPress={() => sheet.current?.close()}
          text="Apply"
          type="primary"
        />
      </View>
    </BottomSheetModal>
  )
}

/**
 * In `title`, `paddingRight` takes precedence over `paddingHorizontal` and leaves room for the
 * sheet's close button.
 */
const styles = StyleSheet.create({
  title: {
    fontWeight: '700',
    paddingBottom: normalize(12),
    paddingHorizontal: normalize(16),
    paddingRight: normalize(60),
  },
  list: { flex: 1 },
  content: {
    gap: normalize(20),
    paddingBottom: normalize(20),
    paddingHorizontal: normalize(16),
    paddingTop: normalize(4),
  },
  warning: {
    backgroundColor: 'rgb(255, 238, 235)',
    borderRadius: 10,
    flexDirection: 'row',
    gap: normalize(10),
    padding: normalize(12),
  },
  warningTexts: { flex: 1, gap: normalize(4) },
  bold: { fontWeight: '700' },
  required: { color: colorPalette.error[900] },
  age: { gap: normalize(6) },
  seating: { gap: normalize(12) },
  footer: {
    borderTopColor: colorPalette.gray[400],
    borderTopWidth: 1,
    paddingHorizontal: normalize(16),
    paddingTop: normalize(10),
  },
})
