import { useLayoutEffect, useRef } from 'react'
import { StyleSheet } from 'react-native'

import { type Day, nearestDay, offeredBeside, toDate, toDay } from './offeredDays'
import { Wheel } from './Wheel'
import { WheelFrame } from './WheelFrame'

type InlineDatePickerProps = {
  value: Date
  /** Called for every turn. */
  onChange: (day: Date) => void
  /** Today by default. */
  maximumDate?: Date
  minimumDate?: Date
}

const monthNames = [
  'January',
  'February',
  'March',
  'April',
  'May',
  'June',
  'July',
  'August',
  'September',
  'October',
  'November',
  'December',
]

/**
 * Three wheels: the native pickers of Android and browsers only open as dialogs, and Apple's reports a turn only when it
 * has ended.
 */
export const InlineDatePicker = ({ value, onChange, maximumDate = new Date(), minimumDate }: InlineDatePickerProps) => {
  const latest = toDay(maximumDate)
  const earliest = minimumDate && toDay(minimumDate)
  const chosen = nearestDay(toDay(value), latest, earliest)
  const { years, months, days } = offeredBeside(chosen, latest, earliest)
  // Two wheels can settle before a re-render; the second must not undo the first.
  const settled = useRef(chosen)
  useLayoutEffect(() => {
    settled.current = chosen
  })
  const settleOn = (change: Partial<Day>) => {
    settled.current = nearestDay({ ...settled.current, ...change }, latest, earliest)
    onChange(toDate(settled.current))
  }

  return (
    <WheelFrame label="Date">
      <Wheel
        index={months.indexOf(chosen.month)}
        label="Month"
        onSettle={index => settleOn({ month: months[index] })}
        options={months.map(month => monthNames[month] ?? '')}
        style={styles.month}
      />
      <Wheel
        index={days.indexOf(chosen.day)}
        label="Day"
        onSettle={index => settleOn({ day: days[index] })}
        options={days.map(String)}
        style={styles.day}
      />
      <Wheel
        index={years.indexOf(chosen.year)}
        label="Year"
        onSettle={index => settleOn({ year: years[index] })}
        options={years.map(String)}
        style={styles.year}
      />
    </WheelFrame>
  )
}

const styles = StyleSheet.create({
  month: { flex: 5 },
  day: { flex: 2 },
  year: { flex: 3 },
})
