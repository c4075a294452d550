import { addDays, addMonths } from 'date-fns'
import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { showAlert } from '@/platform/alert'
import type { SheetRef, SnapPoint } from '@/platform/sheet'
import { dayText, formatCalendarDate } from '@/services/utils/dates'
import { Button, Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { BottomSheetModal } from '@/ui/sheets/BottomSheetModal'
import { colorPalette, normalize } from '@/ui/theme'

import { daysAfter, daysBetween, type GivenRange, pickDay, startingRange, today } from './dayRange'
import { MonthList } from './MonthList'

export type DateRangeCalendarSheetProps = {
  /** Opens and closes the sheet. */
  ref?: Ref<SheetRef>
  title?: string
  /** Shows a close control, which calls it. */
  onClose?: () => void
  buttonText?: string
  /** The range to show first, and again whenever its texts change. */
  dateRange?: GivenRange
  startDateText?: string
  endDateText?: string
  /** How the days are written at the foot. */
  dateDisplayFormat?: string
  displayDurationInNight?: boolean
  /** One day is picked, and no end. */
  singleDate?: boolean
  /** The day after tomorrow if it isn't given. */
  minDate?: string
  /** 14 months from today if it isn't given. */
  maxDate?: string | null
  futureScrollRange?: number
  snapPoints?: SnapPoint[]
  /** Receives "yyyy-MM-dd 00:00:00" texts, or "". */
  onDateSelection: (startDate: string, endDate: string) => void
}

const MIDNIGHT = ' 00:00:00'
const withTime = (day: string) => day && day + MIDNIGHT

const nights = (count: number) => ` (${count} night${count > 1 ? 's' : ''})`

const lastDayOf = (maxDate: string | null | undefined) => {
  if (maxDate === undefined) return dayText(addMonths(new Date(), 14))
  return dayText(maxDate) || dayText(addDays(new Date(), 360))
}

/** Picks the days of a stay, a flight or a trip on a calendar that scrolls by months. */
export const DateRangeCalendarSheet = ({
  ref,
  title,
  onClose,
  buttonText = 'Done',
  dateRange,
  startDateText,
  endDateText,
  dateDisplayFormat = 'EEE, MMM d',
  displayDurationInNight = false,
  singleDate = false,
  minDate,
  maxDate,
  futureScrollRange = 14,
  snapPoints,
  onDateSelection,
}: DateRangeCalendarSheetProps) => {
  const { bottom } = useSafeAreaInsets()
  const sheet = useRef<SheetRef>(null)
  useImperativeHandle(ref, () => sheet.current as SheetRef, [])

  const [usualFirstDay] = useState(() => daysAfter(today(), 2))
  const firstDay = dayText(minDate) || usualFirstDay
  const lastDay = lastDayOf(maxDate)

  // Compared by its texts: a holder may write the same range anew each time it is drawn.
  const given = [dateRange?.startDate, dateRange?.endDate, firstDay].join()
  const [choice, setChoice] = useState(() => ({ given, ...startingRange(dateRange, firstDay, singleDate) }))
  if (choice.given !== given) setChoice({ given, ...startingRange(dateRange, firstDay, singleDate) })
  const { start } = choice
  const end = singleDate ? '' : choice.end

  const press = (day: string) => {
    const name = (limit: string) => formatCalendarDate(limit, 'MMM d, yyyy')
    if (day < firstDay) return showAlert('Invalid Selection', `You can only select dates from ${name(firstDay)} onwards.`)
    if (day > lastDay) return showAlert('Invalid Selection', `You cannot select a date beyond ${name(lastDay)}.`)
    const picked = pickDay(choice, day, singleDate)
    if (picked) setChoice({ given, ...picked })
    else showAlert('Alert', 'Max 3 months can be selected.')
  }

  const write = (day: string) => formatCalendarDate(day, dateDisplayFormat)
  const footText = () => {
    if (!start) return startDateText ?? ''
    if (singleDate) return write(start)
    if (!end) return endDateText ?? write(start)
    return `${write(start)} - ${write(end)}${displayDurationInNight ? nights(daysBetween(start, end)) : ''}`
  }

  return (
    <BottomSheetModal accessibilityLabel={title ?? 'Calendar'} ref={sheet} snapPoints={snapPoints}>
      {title || onClose ? (
        <View style={styles.heading}>
          <Text h5 role="heading" style={styles.title}>
            {title}
          </Text>
          {onClose ? <Icon accessibilityLabel="Close" name="Close" onPress={onClose} size={normalize(24)} /> : null}
        </View>
      ) : null}
      <MonthList
        end={end}
        firstDay={firstDay}
        furtherMonths={futureScrollRange}
        lastDay={lastDay}
        onPressDay={press}
        opensAt={start}
        start={start}
      />
      <View style={[styles.foot, { paddingBottom: bottom + normalize(10) }]}>
        <Text aria-live="polite" body_1 style={styles.choice}>
          {footText()}
        </Text>
        <Button
          disabled={!start || (!singleDate && !end)}
          fullWidth
          onPress={() => {
            onDateSelection(withTime(start), withTime(end))
            sheet.current?.close()
          }}
          text={buttonText}
          type="primary"
        />
      </View>
    </BottomSheetModal>
  )
}

const styles = StyleSheet.create({
  heading: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingBottom: normalize(14),
    paddingHorizontal: normalize(18),
    paddingTop: normalize(4),
  },
  title: { flex: 1, fontWeight: '700' },
  foot: {
    borderTopColor: colorPalette.gray[400],
    borderTopWidth: 1,
    paddingHorizontal: normalize(18),
    paddingTop: normalize(12),
  },
  choice: { fontWeight: '600', marginBottom: normalize(6), textAlign: 'center' },
})
