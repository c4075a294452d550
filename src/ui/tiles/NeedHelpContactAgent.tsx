import callCalling from '@assets/marks/call-calling.png'
import { Image, type ImageStyle, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'

import { SupportPhone } from '@/ui/links/SupportPhone'
import { Text } from '@/ui/text/Text'
import { colorPalette } from '@/ui/theme/colorPalette'

type NeedHelpContactAgentProps = {
  /** A single sentence without a heading. */
  compact?: boolean
  containerStyle?: StyleProp<ViewStyle>
  titleStyle?: StyleProp<TextStyle>
  bodyStyle?: StyleProp<TextStyle>
  phoneLinkStyle?: StyleProp<TextStyle>
  iconStyle?: StyleProp<ImageStyle>
}

export const NeedHelpContactAgent = ({
  compact = false,
  containerStyle,
  titleStyle,
  bodyStyle,
  phoneLinkStyle,
  iconStyle,
}: NeedHelpContactAgentProps) => {
  const phone = <SupportPhone body_1={!compact} isInline={compact} style={[styles.phone, phoneLinkStyle]} />
  return (
    <View style={[styles.row, containerStyle]}>
      {compact ? (
        <Text body_1 style={[styles.texts, bodyStyle]}>
          Need help? Contact an Agent – {phone}
        </Text>
      ) : (
        <View style={styles.texts}>
          <Text h4 style={[styles.title, titleStyle]}>
            Need help?
          </Text>
          <View style={styles.line}>
            <Text body_1 style={bodyStyle}>
              {'Contact an Agent – '}
            </Text>
            {phone}
          </View>
        </View>
      )}
      <Image source={callCalling} style={[styles.picture, iconStyle]} />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: 12, justifyContent: 'space-between' },
  texts: { flexShrink: 1 },
  title: { fontWeight: '700' },
  line: { flexDirection: 'row', flexWrap: 'wrap' },
  phone: { color: colorPalette.cyan[900], fontWeight: '700' },
  picture: { height: 42, width: 42 },
})
