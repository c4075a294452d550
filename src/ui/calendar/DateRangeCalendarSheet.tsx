import { addMonths, differenceInCalendarMonths } from 'date-fns'
import { type Ref, useState } from 'react'

import { showAlert } from '@/platform/alert'
import type { SheetRef, SnapPoint } from '@/platform/sheet'
import { useClockValue } from '@/platform/useClockValue'
import { dayText, formatCalendarDate, readDay } from '@/services/utils/dates'

import { CalendarSheet } from './CalendarSheet'
import { daysAfter, daysBetween, defaultFirstDay, type GivenRange, pickDay, startingRange, today } from './dayRange'

type Props = {
  ref?: Ref<SheetRef>
  title?: string
  /** Called by the close button, which only shows with it. */
  onClose?: () => void
  buttonText?: string
  /** The initial range; a change of its texts resets the selection. */
  dateRange?: GivenRange
  startDateText?: string
  endDateText?: string
  /** Format of the dates in the footer. */
  dateDisplayFormat?: string
  displayDurationInNight?: boolean
  /** Picks a single day. */
  singleDate?: boolean
  /** The day after tomorrow by default. */
  minDate?: string
  /** 14 months from today by default. */
  maxDate?: string | null
  futureScrollRange?: number
  snapPoints?: SnapPoint[]
  /** Receives "yyyy-MM-dd 00:00:00" texts, or "". */
  onDateSelection: (startDate: string, endDate: string) => void
}

const MIDNIGHT = ' 00:00:00'
const withTime = (day: string) => day && day + MIDNIGHT

const nights = (count: number) => ` (${count} night${count > 1 ? 's' : ''})`

const lastDayOf = (maxDate: string | null | undefined, now: string) => {
  if (maxDate === undefined) return dayText(addMonths(readDay(now), 14))
  return dayText(maxDate) || daysAfter(now, 360)
}

const monthsSince = (day: string, now: string) => Math.max(0, differenceInCalendarMonths(readDay(now), readDay(day)))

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
}: Props) => {
  const now = useClockValue(today)
  const firstDay = dayText(minDate) || defaultFirstDay(now)
  const lastDay = lastDayOf(maxDate, now)
  const earlierMonths = monthsSince(firstDay, now)

  // Compared by value: callers may pass a new object on every render.
  const given = [dateRange?.startDate, dateRange?.endDate, firstDay].join()
  const [selection, setSelection] = useState(() => ({ given, ...startingRange(dateRange, firstDay, singleDate) }))
  if (selection.given !== given) setSelection({ given, ...startingRange(dateRange, firstDay, singleDate) })
  const { start } = selection
  const end = singleDate ? '' : selection.end

  const handleDayPress = (day: string) => {
    const name = (limit: string) => formatCalendarDate(limit, 'MMM d, yyyy')
    if (day < firstDay)
      return showAlert('Invalid Selection', `You can only select dates from ${name(firstDay)} onwards.`)
    if (day > lastDay) return showAlert('Invalid Selection', `You cannot select a date beyond ${name(lastDay)}.`)
    const picked = pickDay(selection, day, singleDate)
    if (picked) setSelection({ given, ...picked })
    else showAlert('Alert', 'Max 3 months can be selected.')
  }

  const write = (day: string) => formatCalendarDate(day, dateDisplayFormat)
  const footerText = () => {
    if (!start) return startDateText ?? ''
    if (singleDate) return write(start)
    if (!end) return endDateText ?? write(start)
    return `${write(start)} - ${write(end)}${displayDurationInNight ? nights(daysBetween(start, end)) : ''}`
  }

  return (
    <CalendarSheet
      buttonText={buttonText}
      end={end}
      firstDay={firstDay}
      footerText={footerText()}
      furtherMonths={futureScrollRange + earlierMonths}
      isComplete={Boolean(start && (singleDate || end))}
      lastDay={lastDay}
      onClose={onClose}
      onConfirm={() => onDateSelection(withTime(start), withTime(end))}
      onPressDay={handleDayPress}
      opensAt={start}
      ref={ref}
      since={earlierMonths ? firstDay : undefined}
      snapPoints={snapPoints}
      start={start}
      title={title}
    />
  )
}
