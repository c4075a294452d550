import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import type { CarSearchForm } from '@/services/records/cars'
import { setIsBetweenAgeRange } from '@/services/store/carsSlice'
import { useAppDispatch, useAppSelector } from '@/services/store/hooks'
import { formatSearchDates } from '@/services/utils/dates'
import { Checkbox, Input, Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { isTooYoung, readAge } from './carForm'

type Props = {
  form: CarSearchForm
  /** The places, which differ by where the car goes back. */
  places: ReactNode
  onDatesPress: () => void
  onStartTimePress: () => void
  onEndTimePress: () => void
  onAgeChange: (age: number | '') => void
}

/** When a car is needed, and how old its driver is. */
export const CarFields = ({ form, places, onDatesPress, onStartTimePress, onEndTimePress, onAgeChange }: Props) => {
  const dispatch = useAppDispatch()
  const isOfUsualAge = useAppSelector(({ cars }) => cars.isBetweenAgeRange)
  const { date, time, age } = form

  return (
    <View style={styles.fields}>
      {places}
      <Input
        editable={false}
        icon="Calendar"
        onInputPress={onDatesPress}
        placeholder="Select Dates"
        value={date ? formatSearchDates(date.from, date.to) : ''}
      />
      <View style={styles.times}>
        <View aria-label="Pick-up time" role="group" style={styles.time}>
          <Input editable={false} icon="Timer" onInputPress={onStartTimePress} placeholder="Time" value={time.startTime} />
        </View>
        <View aria-label="Drop-off time" role="group" style={styles.time}>
          <Input editable={false} icon="Timer" onInputPress={onEndTimePress} placeholder="Time" value={time.endTime} />
        </View>
      </View>
      <Checkbox
        checked={isOfUsualAge}
        label="Driver Age 25-69"
        onPress={() => dispatch(setIsBetweenAgeRange(!isOfUsualAge))}
      />
      {isOfUsualAge ? null : (
        <View style={styles.age}>
          <Input
            error={isTooYoung(age)}
            errorText="Value must be greater than or equal to 19."
            keyboardType="number-pad"
            onChange={text => {
              const typed = readAge(text)
              if (typed !== undefined) onAgeChange(typed)
            }}
            placeholder="Driver’s age"
            value={age ? String(age) : ''}
          />
          <Text body_2 style={styles.note}>
            Additional Fees may apply for drivers under 25 and 70+ at the time of rental. Please see the Terms and
            Conditions for further details.
          </Text>
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  fields: { gap: normalize(14) },
  times: { flexDirection: 'row', gap: normalize(12) },
  time: { flex: 1 },
  age: { gap: normalize(8) },
  note: { color: colorPalette.black[500] },
})
