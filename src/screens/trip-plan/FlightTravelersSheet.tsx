import { type Ref, useImperativeHandle, useRef } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'

import { SheetScrollView } from '@/platform/sheet'
import {
  type FlightPassengerInfo,
  updateFlightInfantPassengerInfo,
  updateFlightPassengerInfo,
} from '@/services/store/flightsSlice'
import { useAppDispatch, useAppSelector } from '@/services/store/hooks'
import { CHILDREN_AGES, INFANTS_AGE_VALUES } from '@/services/utils/roomBounds'
import { Button, Dropdown, Text } from '@/ui'
import { ScreenFooter } from '@/ui/footers/ScreenFooter'
import { Icon } from '@/ui/icon'
import { ItemCounter } from '@/ui/progress/ItemCounter'
import { BottomSheetModal, type SheetRef } from '@/ui/sheets/BottomSheetModal'
import { colorPalette, normalize } from '@/ui/theme'

import { hasEnoughTravelerPerInfant, isPassengerInfoComplete } from './hasEnoughTravelerPerInfant'

const MAX_OF_EACH = 6

type Young = FlightPassengerInfo['children']

/** Changes who takes the flight in checkout; each change counts at once. */
export const FlightTravelersSheet = ({ ref }: { ref?: Ref<SheetRef> }) => {
  const dispatch = useAppDispatch()
  const info = useAppSelector(({ flights }) => flights.passengerInfo)
  const { adults, children, infants, isInLap, isInSeat } = info
  const sheet = useRef<SheetRef>(null)
  useImperativeHandle(ref, () => sheet.current as SheetRef, [])

  const setAdults = (value: number) => dispatch(updateFlightPassengerInfo({ field: 'adults', value }))
  const setYoung = (field: 'children' | 'infants') => (value: Young) =>
    dispatch(updateFlightPassengerInfo({ field, value }))

  return (
    <BottomSheetModal accessibilityLabel="Travelers" ref={sheet} snapPoints={['90%']}>
      <Text h4 role="heading" style={styles.heading}>
        Travelers
      </Text>
      <SheetScrollView contentContainerStyle={styles.content} style={styles.scroller}>
        <ItemCounter
          count={adults}
          max={MAX_OF_EACH}
          min={1}
          onPressMinus={() => setAdults(adults - 1)}
          onPressPlus={() => setAdults(adults + 1)}
          subTitle="18+ years old"
          title="Adults"
        />
        <YoungTravelers
          ages={CHILDREN_AGES.slice(2)}
          name="Child"
          onChange={setYoung('children')}
          subTitle="2 - 17 years old"
          title="Children / Youths"
          young={children}
        />
        <YoungTravelers
          ages={INFANTS_AGE_VALUES}
          hasError={!hasEnoughTravelerPerInfant(info)}
          name="Infant"
          onChange={setYoung('infants')}
          subTitle="Under 2"
          title="Infants"
          young={infants}
        />
        {infants.length ? (
          <View aria-label="Infant seat preference" role="radiogroup">
            <Text h6 style={styles.bold}>
              Infant seat preference
            </Text>
            <Choice
              isChosen={isInLap}
              onPress={() => dispatch(updateFlightInfantPassengerInfo({ isInLap: true, isInSeat: false }))}
              text="In lap"
            />
            <Choice
              isChosen={isInSeat}
              onPress={() => dispatch(updateFlightInfantPassengerInfo({ isInLap: false, isInSeat: true }))}
              text="In seat"
            />
          </View>
        ) : null}
      </SheetScrollView>
      <ScreenFooter>
        <Button disabled={!isPassengerInfoComplete(info)} fullWidth onPress={() => sheet.current?.close()} text="Apply" />
      </ScreenFooter>
    </BottomSheetModal>
  )
}

type YoungProps = {
  title: string
  subTitle: string
  /** What one of them is called. */
  name: string
  young: Young
  ages: typeof CHILDREN_AGES
  hasError?: boolean
  onChange: (young: Young) => void
}

const YoungTravelers = ({ title, subTitle, name, young, ages, hasError = false, onChange }: YoungProps) => {
  const setAge = (index: number, age: string | undefined) =>
    onChange(young.map((one, place) => (place === index ? { age: Number(age) } : one)))

  return (
  <>
    <ItemCounter
      count={young.length}
      max={MAX_OF_EACH}
      onPressMinus={() => onChange(young.slice(0, -1))}
      onPressPlus={() => onChange([...young, { age: null }])}
      subTitle={subTitle}
      title={title}
    />
    {young.map(({ age }, index) => (
      <View key={index} style={styles.age}>
        <Text body_1 style={styles.bold}>
          {`${name} ${index + 1} `}
          <Text style={styles.required}>*</Text>
        </Text>
        <Dropdown
          childNumber={index + 1}
          hasError={hasError && index === young.length - 1}
          onChange={value => setAge(index, value)}
          options={ages}
          // "Done" takes the age that stands marked when nobody has chosen another.
          setShowRoomsSheet={() => age === null && setAge(index, ages[0]?.value)}
          value={age}
        />
      </View>
    ))}
  </>
  )
}

const Choice = ({ text, isChosen, onPress }: { text: string; isChosen: boolean; onPress: () => void }) => (
  <Pressable aria-checked={isChosen} onPress={onPress} role="radio" style={styles.choice}>
    <Icon
      color={isChosen ? colorPalette.cyan[900] : colorPalette.black[400]}
      name={isChosen ? 'RadioChecked' : 'RadioButton'}
      size={normalize(24)}
    />
    <Text h6>{text}</Text>
  </Pressable>
)

const styles = StyleSheet.create({
  heading: { fontWeight: '700', paddingHorizontal: normalize(22), paddingVertical: normalize(12) },
  scroller: { flex: 1 },
  content: { gap: normalize(18), paddingBottom: normalize(24), paddingHorizontal: normalize(22) },
  bold: { fontWeight: '700' },
  age: { gap: normalize(6) },
  required: { color: colorPalette.error[900] },
  choice: { alignItems: 'center', flexDirection: 'row', gap: normalize(12), minHeight: normalize(44) },
})
