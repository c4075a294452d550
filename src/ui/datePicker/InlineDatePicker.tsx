import { StyleSheet, View } from 'react-native'

import { colorPalette } from '@/ui/theme/colorPalette'

import { type Day, nearestDay, offeredBeside, toDate, toDay } from './offeredDays'
import { ROW_HEIGHT, VISIBLE_ROWS, Wheel } from './Wheel'

export type InlineDatePickerProps = {
  value: Date
  /** Called with each day on which the picker comes to rest. */
  onChange: (day: Date) => void
  /** The latest day that can be chosen; today when absent. */
  maximumDate?: Date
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

/** Three wheels that are always there. Android's own picker and the browser's only open in a window of their own. */
export const InlineDatePicker = ({ value, onChange, maximumDate = new Date() }: InlineDatePickerProps) => {
  const latest = toDay(maximumDate)
  const chosen = nearestDay(toDay(value), latest)
  const { years, months, days } = offeredBeside(chosen, latest)
  const settleOn = (change: Partial<Day>) => onChange(toDate(nearestDay({ ...chosen, ...change }, latest)))

  return (
    <View aria-label="Date" role="group" style={styles.wheels}>
      <View style={styles.band} />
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
      <View style={[styles.fade, styles.above]} />
      <View style={[styles.fade, styles.below]} />
    </View>
  )
}

const beside = Math.floor(VISIBLE_ROWS / 2) * ROW_HEIGHT

const styles = StyleSheet.create({
  wheels: { flexDirection: 'row', height: ROW_HEIGHT * VISIBLE_ROWS },
  band: {
    backgroundColor: colorPalette.black[200],
    borderRadius: 10,
    height: ROW_HEIGHT,
    left: 0,
    position: 'absolute',
    right: 0,
    top: beside,
  },
  month: { flex: 5 },
  day: { flex: 2 },
  year: { flex: 3 },
  fade: {
    backgroundColor: 'rgba(255, 255, 255, 0.45)',
    height: ROW_HEIGHT,
    left: 0,
    pointerEvents: 'none',
    position: 'absolute',
    right: 0,
  },
  above: { top: 0 },
  below: { bottom: 0 },
})
