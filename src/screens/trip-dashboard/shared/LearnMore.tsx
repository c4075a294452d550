import infoCircle from '@assets/marks/infoCircle.png'
import type { StyleProp, ViewStyle } from 'react-native'

import { Text } from '@/ui'
import { NoteBox } from '@/ui/status/NoteBox'
import { colorPalette } from '@/ui/theme'

type Props = { text: string; onPress: () => void; style?: StyleProp<ViewStyle> }

export const LearnMore = ({ text, onPress, style }: Props) => (
  <NoteBox color={colorPalette.info[300]} picture={infoCircle} style={style} tint={colorPalette.info[900]}>
    {`${text}\n`}
    {/* TalkBack can press nested texts only as links. */}
    <Text onPress={onPress} role="link" style={{ color: colorPalette.info[900], fontWeight: '700' }}>
      Read more
    </Text>
  </NoteBox>
)
