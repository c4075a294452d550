import { type Ref, useEffect, useEffectEvent, useState } from 'react'

import { showAlert } from '@/platform/alert'
import type { SheetRef, SnapPoint } from '@/platform/sheet'
import { useClockValue } from '@/platform/useClockValue'
import { dayText, formatCalendarDate } from '@/services/utils/dates'

import { CalendarSheet } from './CalendarSheet'
import { daysBetween, type GivenRange, today } from './dayRange'

export type PeriodCalendarSheetProps = {
  /** Opens and closes the sheet. */
  ref?: Ref<SheetRef>
  snapPoints?: SnapPoint[]
  dateRange?: GivenRange
  /** Receives the picked days as "yyyy-MM-dd", a given text as it came, or "". */
  onDateSelection: (startDate: string, endDate: string) => void
  handleCloseModal: () => void
}

type Rules = {
  title: string
  buttonText: string
  lastDay: string
  furtherMonths: number
  /** Most days from the start to the end of a given period. */
  longestGiven: number
  tooLong: string
  /** Picked periods may be of any length without it. */
  longestPicked?: number
  /** The start pressed again makes a period of that one day. */
  canBeOneDay?: boolean
  needsBoth?: boolean
  footText?: string
}

const PROMPT = 'Select departure date'
const write = (day: string) => formatCalendarDate(day, 'EEE, MMM d')

/** Picks a period by its two ends, in whatever order they are pressed. */
export const PeriodCalendarSheet = ({
  ref,
  snapPoints,
  dateRange,
  onDateSelection,
  handleCloseModal,
  rules,
}: PeriodCalendarSheetProps & { rules: Rules }) => {
  const firstDay = useClockValue(today)
  const [period, setPeriod] = useState({ start: '', end: '' })
  const startDate = dateRange?.startDate ?? ''
  const endDate = dateRange?.endDate ?? ''

  const take = useEffectEvent(() => {
    if (!startDate || !endDate) return
    const isTooLong = daysBetween(dayText(startDate), dayText(endDate)) > rules.longestGiven
    setPeriod({ start: startDate, end: isTooLong ? '' : endDate })
    if (isTooLong) showAlert('Alert', rules.tooLong)
  })
  useEffect(() => take(), [startDate, endDate])

  const days = [dayText(period.start), dayText(period.end)].filter(Boolean).sort()
  const [first = '', last = ''] = days

  const press = (day: string) => {
    if (day < firstDay || day > rules.lastDay) return
    const isStart = day === dayText(period.start)
    if (isStart && !rules.canBeOneDay) return
    if (!period.start || period.end) return setPeriod({ start: day, end: '' })
    const [start = '', end = ''] = [first, day].sort()
    if (rules.longestPicked && daysBetween(start, end) > rules.longestPicked) return showAlert('Alert', rules.tooLong)
    setPeriod({ start, end })
  }

  return (
    <CalendarSheet
      buttonText={rules.buttonText}
      end={last}
      firstDay={firstDay}
      footText={rules.footText ?? (last ? `${write(period.start)} - ${write(period.end)}` : PROMPT)}
      furtherMonths={rules.furtherMonths}
      isComplete={!rules.needsBoth || Boolean(period.start && period.end)}
      lastDay={rules.lastDay}
      onClose={handleCloseModal}
      onConfirm={() => onDateSelection(period.start, period.end)}
      onPressDay={press}
      opensAt={first || firstDay}
      ref={ref}
      since={dayText(startDate) || undefined}
      snapPoints={snapPoints}
      start={first}
      title={rules.title}
    />
  )
}
