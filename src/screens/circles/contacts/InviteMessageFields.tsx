import { StyleSheet } from 'react-native'

import { KeyboardScrollView } from '@/platform/keyboardScroll'
import { Input, Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { inviteScreenStyles } from './inviteScreenStyles'

type Props = {
  title: string
  description: string
  message: string
  setMessage: (message: string) => void
  editable: boolean
  /** Least height of the message, in design units. */
  minHeight: number
}

/** Shared by the invitations to circles and trips. */
export const InviteMessageFields = ({ title, description, message, setMessage, editable, minHeight }: Props) => (
  <KeyboardScrollView contentContainerStyle={styles.content}>
    <Text aria-level={1} h5 role="heading" style={inviteScreenStyles.heading}>
      {title}
    </Text>
    <Text body_2 style={inviteScreenStyles.description}>
      {description}
    </Text>
    <Text body_3 style={styles.label}>
      Included personal message, feel free to modify!
    </Text>
    <Input
      editable={editable}
      multiline
      numberOfLines={11}
      onChange={setMessage}
      selectTextOnFocus={false}
      style={[styles.message, { minHeight: normalize(minHeight) }]}
      value={message}
    />
  </KeyboardScrollView>
)

const styles = StyleSheet.create({
  content: { paddingBottom: normalize(18), paddingHorizontal: normalize(16) },
  label: { color: colorPalette.black[500], marginBottom: normalize(8), marginTop: normalize(24), textAlign: 'center' },
  message: { fontSize: normalize(16), lineHeight: normalize(24), textAlignVertical: 'top' },
})
