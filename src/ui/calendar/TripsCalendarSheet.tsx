import { addMonths } from 'date-fns'

import { dayText } from '@/services/utils/dates'

import { LONGEST_RANGE } from './dayRange'
import { PeriodCalendarSheet, type PeriodCalendarSheetProps } from './PeriodCalendarSheet'

export const TripsCalendarSheet = (props: PeriodCalendarSheetProps) => (
  <PeriodCalendarSheet
    {...props}
    rules={{
      title: 'Select dates',
      buttonText: 'Done',
      lastDay: dayText(addMonths(new Date(), 14)),
      furtherMonths: 14,
      longestGiven: LONGEST_RANGE,
      longestPicked: LONGEST_RANGE,
      tooLong: 'Max 3 months can be selected.',
      needsBoth: true,
    }}
  />
)
