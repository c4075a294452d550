import type { PropsWithChildren } from 'react'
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
  onPickUpPress: () => void
  onDatesPress: () => void
  onStartTimePress: () => void
  onEndTimePress: () => void
  onAgeChange: (age: number | '') => void
}

type PlaceProps = { placeholder: string; value?: string; onPress: () => void }

/** Read-only during a group plan's checkout, where the saved car fixes the locations. */
const PlaceField = ({ placeholder, value, onPress }: PlaceProps) => {
  const isInCheckout = useAppSelector(({ bulkBooking }) => bulkBooking.isBulkBookingActive)
  return (
    <Input
      disabled={isInCheckout}
      editable={false}
      icon="Explore"
      onInputPress={isInCheckout ? undefined : onPress}
      placeholder={placeholder}
      value={value}
    />
  )
}

export const SameDropOffView = ({ onPickUpPress, ...props }: Props) => (
  <CarFields {...props}>
    <PlaceField onPress={onPickUpPress} placeholder="Pick-up" value={props.form.pickUp} />
  </CarFields>
)

export const DifferentDropOffView = ({
  onPickUpPress,
  onDropOffPress,
  ...props
}: Props & { onDropOffPress: () => void }) => (
  <CarFields {...props}>
    <PlaceField onPress={onPickUpPress} placeholder="Pick-up" value={props.form.pickUp} />
    <PlaceField onPress={onDropOffPress} placeholder="Drop-off" value={props.form.dropOff} />
  </CarFields>
)

type FieldsProps = PropsWithChildren<Omit<Props, 'onPickUpPress'>>

const CarFields = ({ form, onDatesPress, onStartTimePress, onEndTimePress, onAgeChange, children }: FieldsProps) => {
  const dispatch = useAppDispatch()
  const isAgeInRange = useAppSelector(({ cars }) => cars.isBetweenAgeRange)
  const { date, time, age } = form

  return (
    <View style={styles.fields}>
      {children}
      <Input
        editable={false}
        icon="Calendar"
        onInputPress={onDatesPress}
        placeholder="Select Dates"
        value={date ? formatSearchDates(date.from, date.to) : ''}
      />
      <View style={styles.times}>
        <View aria-label="Pick-up time" role="group" style={styles.time}>
          <Input
            editable={false}
            icon="Timer"
            onInputPress={onStartTimePress}
            placeholder="Time"
            value={time.startTime}
          />
        </View>
        <View aria-label="Drop-off time" role="group" style={styles.time}>
          <Input editable={false} icon="Timer" onInputPress={onEndTimePress} placeholder="Time" value={time.endTime} />
        </View>
      </View>
      <Checkbox
        checked={isAgeInRange}
        label="Driver Age 25-69"
        onPress={() => dispatch(setIsBetweenAgeRange(!isAgeInRange))}
      />
      {isAgeInRange ? null : (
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
  times: { flexDirection: 'row', flexWrap: 'wrap', gap: normalize(12) },
  // Two rows in a page zoomed on a phone: side by side, AM or PM would be cut off.
  time: { flexBasis: normalize(135), flexGrow: 1 },
  age: { gap: normalize(8) },
  note: { color: colorPalette.black[500] },
})
