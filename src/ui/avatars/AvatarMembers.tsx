import { StyleSheet, View } from 'react-native'

import { Text } from '@/ui/text/Text'
import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'

import { Avatar } from './Avatar'

type AvatarMembersProps = {
  members: { uri?: string | null; imgAlt?: string }[]
  /** Replaces the count. */
  text?: string
}

export const AvatarMembers = ({ members, text }: AvatarMembersProps) => (
  <View style={styles.row}>
    {members.slice(0, 3).map(({ uri, imgAlt }, index) => (
      <View key={index} style={[styles.member, index > 0 && styles.overlapping]}>
        <Avatar imgAlt={imgAlt} size={normalize(30) - 2} uri={uri} />
      </View>
    ))}
    <Text body_2 style={[styles.text, text ? styles.grey : undefined]}>
      {text || `${members.length} member${members.length > 1 ? 's' : ''}`}
    </Text>
  </View>
)

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row' },
  member: { borderColor: colorPalette.white, borderRadius: normalize(30) / 2, borderWidth: 1 },
  overlapping: { marginLeft: -18 },
  text: { marginLeft: 5 },
  grey: { color: colorPalette.black[500] },
})
