import closeCircle from '@assets/marks/close-circle-bold.png'
import { Image, StyleSheet, View } from 'react-native'

import { initialsOf } from '@/services/utils/texts'
import { Icon } from '@/ui/icon/Icon'
import { Text } from '@/ui/text/Text'
import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'

import { Avatar } from './Avatar'

type AvatarWithNameProps = {
  uri?: string | null
  name?: string
  /** "Pending", "Removable" and "Checked" show a badge. */
  status?: string
  /** Replaces the name. */
  subName?: string
  role?: string
}

const badges: Record<string, React.ReactNode> = {
  Pending: <Icon color={colorPalette.info[900]} name="Send" size={normalize(14)} />,
  Removable: <Image source={closeCircle} style={{ height: normalize(14), width: normalize(14) }} />,
  Checked: <Icon color={colorPalette.success[900]} name="RadioChecked" size={normalize(14)} />,
}

export const AvatarWithName = ({ uri, name = '', status = '', subName, role }: AvatarWithNameProps) => {
  const badge = badges[status]
  return (
    <View style={styles.column}>
      <View>
        <Avatar imgAlt={initialsOf(name)} uri={uri} />
        {badge ? <View style={styles.badge}>{badge}</View> : null}
      </View>
      <Text numberOfLines={2} style={styles.name}>
        {subName || name}
      </Text>
      {role ? (
        <Text numberOfLines={1} style={[styles.name, styles.role]}>
          {role}
        </Text>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', marginVertical: normalize(5), paddingTop: normalize(8), width: normalize(80) },
  badge: {
    alignItems: 'center',
    backgroundColor: colorPalette.white,
    borderRadius: normalize(23) / 2,
    height: normalize(23),
    justifyContent: 'center',
    position: 'absolute',
    right: -normalize(6),
    top: -normalize(6),
    width: normalize(23),
  },
  name: { fontSize: normalize(11), lineHeight: normalize(14), marginTop: normalize(3), textAlign: 'center' },
  role: { color: colorPalette.cyan[900] },
})
