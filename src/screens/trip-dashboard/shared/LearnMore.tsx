import infoCircle from '@assets/marks/infoCircle.png'

import { Text } from '@/ui'
import { NoteBox } from '@/ui/status/NoteBox'
import { colorPalette } from '@/ui/theme'

/** Offers the explanation of something that people may see for the first time. */
export const LearnMore = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <NoteBox color={colorPalette.info[300]} picture={infoCircle} tint={colorPalette.info[900]}>
    {`${text}\n`}
    <Text onPress={onPress} style={{ color: colorPalette.info[900], fontWeight: '700' }}>
      Read more
    </Text>
  </NoteBox>
)
