import { useLayoutEffect, useRef } from 'react'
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
  // Two wheels can settle before a re-render; the second must not undo the first.
  const settled = useRef(value)
  useLayoutEffect(() => {
    settled.current = value
  })
  const turnTo = (change: (hours: number, minutes: number) => [hours: number, minutes: number]) => {
    const time = new Date(settled.current)
    time.setHours(...change(time.getHours(), time.getMinutes()), 0, 0)
    settled.current = time
    onChange(time)
  }

  return (
    <WheelFrame label="Time">
      <Wheel
        // The wheel's rows are 1 to 12, and 12 AM is hour 0.
        index={hasAll ? hour : (hour + 11) % 12}
        label="Hour"
        onSettle={row => turnTo((hours, minutes) => [hasAll ? row : ((row + 1) % 12) + (hours < 12 ? 0 : 12), minutes])}
        options={hasAll ? numbers(24) : numbers(12, 1)}
        style={styles.wheel}
      />
      <Wheel
        index={minute}
        label="Minute"
        onSettle={row => turnTo(hours => [hours, row])}
        options={MINUTES}
        style={styles.wheel}
      />
      {hasAll ? null : (
        <Wheel
          index={hour < 12 ? 0 : 1}
          label="Half of the day"
          onSettle={row => turnTo((hours, minutes) => [(hours % 12) + row * 12, minutes])}
          options={['AM', 'PM']}
          style={styles.wheel}
        />
      )}
    </WheelFrame>
  )
}

const styles = StyleSheet.create({ wheel: { flex: 1 } })
