import bulb from '@assets/marks/bulpYellow.png'

import { Text } from '@/ui'
import { NoteBox } from '@/ui/status/NoteBox'
import { colorPalette } from '@/ui/theme'

export const PaymentTip = () => (
  <NoteBox color={colorPalette.yellow[200]} picture={bulb}>
    <Text body_1 style={{ fontWeight: '600' }}>
      Tired of paying for everyone? Did you know...
    </Text>
    {'\n'}
    Wenlow specializes in allowing members of a group to purchase their own bookings on the same group plan.
  </NoteBox>
)
