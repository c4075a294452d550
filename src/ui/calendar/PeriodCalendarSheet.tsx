import { type Ref, useEffect, useEffectEvent, useState } from 'react'

import { showAlert } from '@/platform/alert'
import type { SheetRef, SnapPoint } from '@/platform/sheet'
import { useClockValue } from '@/platform/useClockValue'
import { dayText, formatCalendarDate } from '@/services/utils/dates'

import { CalendarSheet } from './CalendarSheet'
import { daysBetween, type GivenRange, today } from './dayRange'

export type PeriodCalendarSheetProps = {
  ref?: Ref<SheetRef>
  snapPoints?: SnapPoint[]
  dateRange?: GivenRange
  /** Receives picked days as "yyyy-MM-dd", unchanged days in their given form, or "". */
  onDateSelection: (startDate: string, endDate: string) => void
  handleCloseModal: () => void
}

type Rules = {
  title: string
  buttonText: string
  lastDay: string
  furtherMonths: number
  /** Maximum length of the initial range, in days. */
  longestGiven: number
  tooLong: string
  /** Maximum length of a picked range; unlimited if absent. */
  longestPicked?: number
  /** A second press on the start makes a one-day range. */
  canBeOneDay?: boolean
  needsBoth?: boolean
  footerText?: string
}

const PROMPT = 'Select departure date'
const write = (day: string) => formatCalendarDate(day, 'EEE, MMM d')

/** Picks a range by its two ends, in any order. */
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
      footerText={rules.footerText ?? (last ? `${write(period.start)} - ${write(period.end)}` : PROMPT)}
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
