import { memo } from 'react'
import { StyleSheet, View } from 'react-native'

import { formatCalendarDate } from '@/services/utils/dates'
import { Text } from '@/ui'
import { normalize } from '@/ui/theme'

import { CalendarDay, DAY_HEIGHT, type DayMark } from './CalendarDay'
import { weeksOf } from './calendarMonths'

type Props = {
  /** "yyyy-MM" */
  month: string
  /** "yyyy-MM-dd", or "" for none. */
  start: string
  end: string
  today: string
  firstDay: string
  lastDay: string
  /** The day that the Tab key focuses. */
  tabStop: string
  onPressDay: (day: string) => void
}

const TITLE_HEIGHT = normalize(54)

export const monthHeight = (month: string) => TITLE_HEIGHT + weeksOf(month).length * DAY_HEIGHT

/** Vertical position of a day in its month. */
export const dayTop = (day: string) =>
  TITLE_HEIGHT + weeksOf(day.slice(0, 7)).findIndex(week => week.includes(day)) * DAY_HEIGHT

const markOf = (day: string, start: string, end: string): DayMark | undefined => {
  if (!start || day < start || day > (end || start)) return undefined
  if (!end || end === start) return 'only'
  return day === start ? 'start' : day === end ? 'end' : 'inside'
}

/** Memoised, so that a press re-renders the affected months only. */
export const CalendarMonth = memo(function CalendarMonth(props: Props) {
  const { month, start, end, today, firstDay, lastDay, tabStop, onPressDay } = props
  const name = formatCalendarDate(`${month}-01`, 'MMMM yyyy')
  return (
    <View>
      <View style={styles.title}>
        <Text h6_1 role="heading" style={styles.name}>
          {name}
        </Text>
      </View>
      <View aria-label={name} role="grid">
        {weeksOf(month).map((week, row) => (
          <View key={row} role="row" style={styles.week}>
            {week.map((day, column) =>
              day ? (
                <CalendarDay
                  day={day}
                  isFirst={!week[column - 1]}
                  isLast={!week[column + 1]}
                  isOut={day < firstDay || day > lastDay}
                  isTabStop={day === tabStop}
                  isToday={day === today}
                  key={column}
                  mark={markOf(day, start, end)}
                  onPress={onPressDay}
                />
              ) : (
                <View key={column} style={styles.gap} />
              ),
            )}
          </View>
        ))}
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  title: {
    height: TITLE_HEIGHT,
    justifyContent: 'flex-end',
    paddingBottom: normalize(10),
    paddingHorizontal: normalize(4),
  },
  name: { fontWeight: '700' },
  week: { flexDirection: 'row', height: DAY_HEIGHT },
  gap: { flex: 1 },
})
