import { addYears } from 'date-fns'

import { dayText } from '@/services/utils/dates'

import { PeriodCalendarSheet, type PeriodCalendarSheetProps } from './PeriodCalendarSheet'

type Props = PeriodCalendarSheetProps & {
  /** Uses the texts for a single date. */
  singleDate?: boolean
}

export const ActivitiesCalendarSheet = ({ singleDate = false, ...props }: Props) => (
  <PeriodCalendarSheet
    {...props}
    rules={{
      title: 'When ?',
      buttonText: singleDate ? 'Done' : 'Select date',
      footerText: singleDate ? 'Select departure date' : undefined,
      lastDay: dayText(addYears(new Date(), 1)),
      furtherMonths: 12,
      longestGiven: 30,
      tooLong: 'Max a month can be selected.',
      canBeOneDay: true,
    }}
  />
)
