import { StyleSheet } from 'react-native'

import { has24Hours } from '@/platform/clock'

import { Wheel } from './Wheel'
import { WheelFrame } from './WheelFrame'

export type TimeWheelProps = {
  value: Date
  /** Called with the same day at each time on which the wheel comes to rest. */
  onChange: (time: Date) => void
}

const numbers = (count: number, first = 0) =>
  Array.from({ length: count }, (_, index) => String(first + index).padStart(2, '0'))

const MINUTES = numbers(60)

/** Hours and minutes, by the 12 or 24 hours of this device's clock. */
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
        // The twelve hours of a half run from 12 over 1 to 11, and the wheel from 1 to 12.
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
