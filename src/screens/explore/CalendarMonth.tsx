import { memo } from 'react'
import { Pressable, type Role, StyleSheet, View } from 'react-native'

import { formatCalendarDate } from '@/services/utils/dates'
import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { weeksOf } from './calendarMonths'

export type CalendarMonthProps = {
  /** "yyyy-MM" */
  month: string
  /** The chosen days; "" for none. */
  start: string
  end: string
  today: string
  firstDay: string
  lastDay: string
  /** The one day of the calendar that the Tab key reaches. */
  tabStop: string
  onPressDay: (day: string) => void
}

const DAY_HEIGHT = normalize(46)
const TITLE_HEIGHT = normalize(54)

export const monthHeight = (month: string) => TITLE_HEIGHT + weeksOf(month).length * DAY_HEIGHT

type Mark = 'only' | 'start' | 'end' | 'inside'

const markOf = (day: string, start: string, end: string): Mark | undefined => {
  if (!start || day < start || day > (end || start)) return undefined
  if (!end || end === start) return 'only'
  return day === start ? 'start' : day === end ? 'end' : 'inside'
}

/** Only the months that a press changes are drawn again. */
export const CalendarMonth = memo(function CalendarMonth(props: CalendarMonthProps) {
  const { month, start, end, today, firstDay, lastDay, tabStop, onPressDay } = props
  const name = formatCalendarDate(`${month}-01`, 'MMMM yyyy')
  return (
    <View aria-label={name} role="grid">
      <View style={styles.title}>
        <Text h6_1 role="heading" style={styles.name}>
          {name}
        </Text>
      </View>
      {weeksOf(month).map((week, row) => (
        <View key={row} role="row" style={styles.week}>
          {week.map((day, column) => {
            if (!day) return <View key={column} style={styles.day} />
            const mark = markOf(day, start, end)
            const isOut = day < firstDay || day > lastDay
            const isEnd = mark && mark !== 'inside'
            return (
              <Pressable
                // A day that can't be chosen still says why when it is pressed.
                aria-disabled={isOut}
                aria-label={formatCalendarDate(day, 'EEEE, MMMM d, yyyy')}
                aria-selected={Boolean(mark)}
                key={column}
                onPress={() => onPressDay(day)}
                role={'gridcell' as Role}
                style={styles.day}
                tabIndex={day === tabStop ? 0 : -1}
                testID={day}
              >
                {mark && mark !== 'only' ? (
                  <View
                    style={[
                      styles.band,
                      mark === 'start' && styles.fromMiddle,
                      mark === 'end' && styles.toMiddle,
                      mark !== 'start' && !week[column - 1] && styles.roundLeft,
                      mark !== 'end' && !week[column + 1] && styles.roundRight,
                    ]}
                  />
                ) : null}
                <View style={[styles.circle, day === today && !mark && styles.today, isEnd && styles.chosen]}>
                  <Text
                    style={[
                      styles.number,
                      isOut && styles.out,
                      day === today && (mark ? styles.todayNumber : styles.muted),
                      isEnd && styles.chosenNumber,
                    ]}
                  >
                    {Number(day.slice(8))}
                  </Text>
                </View>
              </Pressable>
            )
          })}
        </View>
      ))}
    </View>
  )
})

const CIRCLE = normalize(40)

const styles = StyleSheet.create({
  title: { height: TITLE_HEIGHT, justifyContent: 'flex-end', paddingBottom: normalize(10), paddingHorizontal: normalize(14) },
  name: { fontWeight: '700' },
  week: { flexDirection: 'row', height: DAY_HEIGHT },
  day: { alignItems: 'center', borderRadius: normalize(10), flex: 1, justifyContent: 'center' },
  band: {
    backgroundColor: colorPalette.cyan[100],
    height: CIRCLE,
    left: 0,
    position: 'absolute',
    right: 0,
    top: (DAY_HEIGHT - CIRCLE) / 2,
  },
  fromMiddle: { left: '50%' },
  toMiddle: { right: '50%' },
  roundLeft: { borderBottomLeftRadius: CIRCLE / 2, borderTopLeftRadius: CIRCLE / 2 },
  roundRight: { borderBottomRightRadius: CIRCLE / 2, borderTopRightRadius: CIRCLE / 2 },
  circle: { alignItems: 'center', borderRadius: CIRCLE / 2, height: CIRCLE, justifyContent: 'center', width: CIRCLE },
  today: { borderColor: colorPalette.orange[900], borderWidth: 1.5 },
  chosen: { backgroundColor: colorPalette.cyan[900] },
  number: { fontSize: normalize(16), lineHeight: normalize(20) },
  out: { color: colorPalette.black[300] },
  muted: { color: colorPalette.black[400] },
  todayNumber: { color: colorPalette.orange[900] },
  chosenNumber: { color: colorPalette.white, fontWeight: '700' },
})
