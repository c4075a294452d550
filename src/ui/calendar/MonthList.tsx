import { useLayoutEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { SheetFlatList, type SheetListRef } from '@/platform/sheet'
import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { DAY_HEIGHT } from './CalendarDay'
import { CalendarMonth, dayTop, monthHeight } from './CalendarMonth'
import { monthsFrom } from './calendarMonths'
import { type DayRange, today } from './dayRange'
import { useDayKeys } from './useDayKeys'

export type MonthListProps = DayRange & {
  /** The first month is that of this day. */
  since?: string
  /** Number of months after the first one. */
  furtherMonths: number
  /** Days outside the limits are faded, but still report presses. */
  firstDay: string
  lastDay: string
  /** The calendar opens at the month of this day. */
  opensAt: string
  onPressDay: (day: string) => void
}

const weekdays = ['S', 'M', 'T', 'W', 'T', 'F', 'S']

export const MonthList = (props: MonthListProps) => {
  const { start, end, firstDay, lastDay, furtherMonths, opensAt, onPressDay } = props
  const [now] = useState(today)
  const months = monthsFrom(props.since ?? now, furtherMonths + 1)
  const list = useRef<SheetListRef>(null)

  // A stable reference keeps the memoised months from re-rendering.
  const latest = useRef(onPressDay)
  useLayoutEffect(() => {
    latest.current = onPressDay
  })
  const [press] = useState(() => (day: string) => latest.current(day))

  const scrollToMonth = (month: string) =>
    list.current?.scrollToIndex({ animated: false, index: months.indexOf(month) })

  const area = useRef<View>(null)
  const lastListed = `${months.at(-1)}-31`
  const tabStop = useDayKeys(area, {
    startAt: start || firstDay,
    press,
    isListed: day => day >= `${months[0]}-01` && day <= lastListed,
    showMonth: scrollToMonth,
  })

  /** In landscape, the selected day can be below the visible part of its month. */
  const showChosen = (height: number) => {
    const index = months.indexOf(opensAt.slice(0, 7))
    const top = dayTop(opensAt)
    if (index >= 0 && top + DAY_HEIGHT > height) {
      list.current?.scrollToIndex({ animated: false, index, viewOffset: -top })
    }
  }

  const heights = months.map(monthHeight)
  const offsetOf = (index: number) => heights.slice(0, index).reduce((sum, height) => sum + height, 0)

  return (
    <View ref={area} style={styles.calendar}>
      <View aria-hidden style={styles.weekdays}>
        {weekdays.map((letter, index) => (
          <Text body_2 key={index} style={styles.weekday}>
            {letter}
          </Text>
        ))}
      </View>
      <SheetFlatList
        contentContainerStyle={styles.months}
        data={months}
        extraData={[start, end, firstDay, lastDay, tabStop]}
        getItemLayout={(_, index) => ({ index, length: heights[index] ?? 0, offset: offsetOf(index) })}
        initialNumToRender={2}
        initialScrollIndex={Math.max(0, months.indexOf(opensAt.slice(0, 7)))}
        keyExtractor={month => month}
        // Rendering several months at once makes scrolling stutter.
        maxToRenderPerBatch={1}
        onLayout={({ nativeEvent }) => showChosen(nativeEvent.layout.height)}
        ref={list}
        renderItem={({ item: month }) => {
          const isTouched = start.slice(0, 7) <= month && (end || start).slice(0, 7) >= month
          return (
            <CalendarMonth
              end={isTouched ? end : ''}
              firstDay={firstDay}
              lastDay={lastDay}
              month={month}
              onPressDay={press}
              start={isTouched ? start : ''}
              tabStop={tabStop.startsWith(month) ? tabStop : ''}
              today={now}
            />
          )
        }}
        style={styles.list}
        windowSize={5}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  calendar: { flex: 1, minHeight: 0 },
  weekdays: {
    borderBottomColor: colorPalette.gray[400],
    borderBottomWidth: 1,
    flexDirection: 'row',
    paddingBottom: normalize(8),
    paddingHorizontal: normalize(12),
  },
  weekday: { color: colorPalette.black[500], flex: 1, textAlign: 'center' },
  list: { flex: 1 },
  months: { paddingBottom: normalize(16), paddingHorizontal: normalize(12) },
})
