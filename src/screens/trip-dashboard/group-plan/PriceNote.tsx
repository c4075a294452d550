import warning from '@assets/marks/alertRed.png'

import { Text } from '@/ui'
import { NoteBox } from '@/ui/status/NoteBox'
import { colorPalette } from '@/ui/theme'

export const PriceNote = () => (
  <NoteBox color={colorPalette.yellow[200]} picture={warning} tint={colorPalette.orange[900]}>
    <Text style={{ fontWeight: '700' }}>Please Note: </Text>
    These travel items are subject to availability and price change
  </NoteBox>
)
