import { type ImageRequireSource, Pressable, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'

import { initialsOf } from '@/services/utils/texts'
import { Icon } from '@/ui/icon/Icon'
import { Text } from '@/ui/text/Text'
import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'

import { Avatar } from './Avatar'

type AvatarWithSubHeaderProps = {
  uri?: string | null
  localImg?: ImageRequireSource
  fullName?: string
  boldHeader?: boolean
  phoneNumber?: string | null
  subHeader?: string | null
  email?: string | null
  subHeaderColor?: StyleProp<TextStyle>
  withoutCheckbox?: boolean
  buttonType?: 'checkbox' | 'radioButton'
  isChecked?: boolean
  /** Press action of the row without `onRedirectToProfile`. */
  setSelectedContacts?: () => void
  onRedirectToProfile?: () => void
  disablePress?: boolean
}

export const AvatarWithSubHeader = ({
  uri,
  localImg,
  fullName = '',
  boldHeader = false,
  phoneNumber,
  subHeader,
  email,
  subHeaderColor,
  withoutCheckbox = false,
  buttonType = 'checkbox',
  isChecked = false,
  setSelectedContacts,
  onRedirectToProfile,
  disablePress = false,
}: AvatarWithSubHeaderProps) => {
  const onPress = onRedirectToProfile ?? (disablePress ? undefined : setSelectedContacts)
  const isCheckbox = buttonType === 'checkbox'
  const avatar = <Avatar imgAlt={initialsOf(fullName)} localImg={localImg} uri={uri} />
  const detail = subHeader ? `${subHeader}${email ? `, ${email}` : ''} ` : email
  const lines = [phoneNumber, detail].filter(Boolean)

  return (
    <Pressable
      aria-checked={withoutCheckbox ? undefined : isChecked}
      aria-label={[fullName, ...lines].join(', ').trim()}
      disabled={!onPress}
      onPress={() => onPress?.()}
      role={withoutCheckbox ? (onPress ? 'button' : undefined) : isCheckbox ? 'checkbox' : 'radio'}
      style={styles.row}
    >
      {disablePress && onRedirectToProfile ? (
        // Dims on its own; for the keyboard and screen readers the row is one control.
        <Pressable
          aria-hidden
          onPress={onRedirectToProfile}
          style={({ pressed }) => pressed && styles.pressedAvatar}
          tabIndex={-1}
        >
          {avatar}
        </Pressable>
      ) : (
        avatar
      )}
      <View style={[styles.texts, subHeader ? styles.textsWithSubHeader : undefined]}>
        <Text adjustsFontSizeToFit={false} h6_1 numberOfLines={1} style={boldHeader && styles.bold}>
          {fullName}
        </Text>
        {lines.map(line => (
          <Text adjustsFontSizeToFit={false} h6_1 key={line} numberOfLines={1} style={[styles.line, subHeaderColor]}>
            {line}
          </Text>
        ))}
      </View>
      {withoutCheckbox ? null : (
        <Icon
          color={isChecked ? colorPalette.cyan[900] : colorPalette.black[400]}
          name={isCheckbox ? (isChecked ? 'CheckboxChecked' : 'Checkbox') : isChecked ? 'RadioChecked' : 'RadioButton'}
          size={normalize(24)}
        />
      )}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', width: '100%' },
  pressedAvatar: { opacity: 0.5 },
  texts: { flex: 1, marginHorizontal: normalize(12) },
  textsWithSubHeader: { paddingTop: normalize(5) },
  bold: { fontWeight: '600' },
  line: { color: colorPalette.black[500] },
})
