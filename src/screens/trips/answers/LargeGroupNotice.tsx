import { SupportPhone } from '@/ui/links/SupportPhone'
import { colorPalette } from '@/ui/theme'

import { RedNotice } from './RedNotice'

/** Groups of 10 and more with one payer are booked by an agent. */
export const LargeGroupNotice = () => (
  <RedNotice>
    Uh Oh! The party size your booking for is over 9 people, please contact a Wenlow agent at{' '}
    <SupportPhone body_1 isInline style={{ color: colorPalette.cyan[1000], fontWeight: '700' }} />, or adjust your group
    size.
  </RedNotice>
)
