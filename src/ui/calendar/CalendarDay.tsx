import { memo } from 'react'
import { Pressable, type Role, StyleSheet, View } from 'react-native'

import { formatCalendarDate } from '@/services/utils/dates'
import { Text } from '@/ui'
import { refusal } from '@/ui/button/refusal'
import { colorPalette, normalize } from '@/ui/theme'

/** Position in the selected range. */
export type DayMark = 'only' | 'start' | 'end' | 'inside'

type Props = {
  /** "yyyy-MM-dd" */
  day: string
  mark?: DayMark
  isToday: boolean
  /** Can't be selected; a press explains why. */
  isOut: boolean
  isTabStop: boolean
  /** First or last day of the month in its week. */
  isFirst: boolean
  isLast: boolean
  onPress: (day: string) => void
}

/** Memoised, as a calendar has hundreds of days. */
export const CalendarDay = memo(function CalendarDay(props: Props) {
  const { day, mark, isToday, isOut, isTabStop, isFirst, isLast, onPress } = props
  const isEnd = mark && mark !== 'inside'
  return (
    <Pressable
      {...refusal(isOut)}
      aria-label={formatCalendarDate(day, 'EEEE, MMMM d, yyyy')}
      aria-selected={Boolean(mark)}
      onPress={() => onPress(day)}
      role={'gridcell' as Role}
      style={styles.day}
      tabIndex={isTabStop ? 0 : -1}
      testID={day}
    >
      {mark && mark !== 'only' ? (
        <View
          style={[
            styles.band,
            mark === 'start' ? styles.fromMiddle : isFirst && styles.roundLeft,
            mark === 'end' ? styles.toMiddle : isLast && styles.roundRight,
          ]}
        />
      ) : null}
      {isEnd || isToday ? <View style={[styles.circle, isEnd ? styles.chosen : !mark && styles.today]} /> : null}
      <Text
        style={[
          styles.number,
          isOut && styles.out,
          isToday && (mark ? styles.todayNumber : styles.muted),
          isEnd && styles.chosenNumber,
        ]}
      >
        {Number(day.slice(8))}
      </Text>
    </Pressable>
  )
})

export const DAY_HEIGHT = normalize(46)
const CIRCLE = normalize(40)
const TOP = (DAY_HEIGHT - CIRCLE) / 2

const styles = StyleSheet.create({
  day: { alignItems: 'center', borderRadius: normalize(10), flex: 1, justifyContent: 'center' },
  band: { backgroundColor: colorPalette.cyan[100], height: CIRCLE, left: 0, position: 'absolute', right: 0, top: TOP },
  fromMiddle: { left: '50%' },
  toMiddle: { right: '50%' },
  roundLeft: { borderBottomLeftRadius: CIRCLE / 2, borderTopLeftRadius: CIRCLE / 2 },
  roundRight: { borderBottomRightRadius: CIRCLE / 2, borderTopRightRadius: CIRCLE / 2 },
  circle: {
    borderRadius: CIRCLE / 2,
    height: CIRCLE,
    left: '50%',
    marginLeft: -CIRCLE / 2,
    position: 'absolute',
    top: TOP,
    width: CIRCLE,
  },
  today: { borderColor: colorPalette.orange[900], borderWidth: 1.5 },
  chosen: { backgroundColor: colorPalette.cyan[900] },
  number: { fontSize: normalize(16), lineHeight: normalize(20) },
  out: { color: colorPalette.black[300] },
  muted: { color: colorPalette.black[400] },
  todayNumber: { color: colorPalette.orange[900] },
  chosenNumber: { color: colorPalette.white, fontWeight: '700' },
})
