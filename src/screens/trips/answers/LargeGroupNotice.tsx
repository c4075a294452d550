import { openAddress } from '@/platform/openAddress'
import { settings } from '@/platform/settings'
import { Text } from '@/ui'
import { colorPalette } from '@/ui/theme'

import { RedNotice } from './RedNotice'

const NO_BREAK = '\u00a0'

/** Large groups that one person pays for are booked by an agent. */
export const LargeGroupNotice = () => (
  <RedNotice>
    Uh Oh! The party size your booking for is over 9 people, please contact a Wenlow agent at{' '}
    <Text
      body_1
      onPress={() => openAddress(`tel:${settings.supportPhone.replaceAll(' ', '')}`)}
      role="link"
      style={{ color: colorPalette.cyan[1000], fontWeight: '700' }}
    >
      {settings.supportPhone.replaceAll(' ', NO_BREAK)}
    </Text>
    , or adjust your group size.
  </RedNotice>
)
