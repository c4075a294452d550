import { StyleSheet } from 'react-native'

import { has24Hours } from '@/platform/clock'

import { Wheel } from './Wheel'
import { WheelFrame } from './WheelFrame'

export type TimeWheelProps = {
  value: Date
  /** Called for every turn, with the date of `value`. */
  onChange: (time: Date) => void
}

const numbers = (count: number, first = 0) =>
  Array.from({ length: count }, (_, index) => String(first + index).padStart(2, '0'))

const MINUTES = numbers(60)

/** Follows the device's 12- or 24-hour clock. */
export const TimeWheel = ({ value, onChange }: TimeWheelProps) => {
  const hasAll = has24Hours()
  const hour = value.getHours()
  const minute = value.getMinutes()
  const turnTo = (hours: number, minutes: number) => {
    const time = new Date(value)
    time.setHours(hours, minutes, 0, 0)
    onChange(time)
  }

  return (
    <WheelFrame label="Time">
      <Wheel
        // The wheel's rows are 1 to 12, and 12 AM is hour 0.
        index={hasAll ? hour : (hour + 11) % 12}
        label="Hour"
        onSettle={row => turnTo(hasAll ? row : ((row + 1) % 12) + (hour < 12 ? 0 : 12), minute)}
        options={hasAll ? numbers(24) : numbers(12, 1)}
        style={styles.wheel}
      />
      <Wheel index={minute} label="Minute" onSettle={row => turnTo(hour, row)} options={MINUTES} style={styles.wheel} />
      {hasAll ? null : (
        <Wheel
          index={hour < 12 ? 0 : 1}
          label="Half of the day"
          onSettle={row => turnTo((hour % 12) + row * 12, minute)}
          options={['AM', 'PM']}
          style={styles.wheel}
        />
      )}
    </WheelFrame>
  )
}

const styles = StyleSheet.create({ wheel: { flex: 1 } })
