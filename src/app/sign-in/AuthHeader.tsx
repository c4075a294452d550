import { StyleSheet, View } from 'react-native'

import { goBack } from '@/platform/navigation'
import { Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

type Props = {
  title: string
  onBack?: () => void
}

const ARROW = normalize(30)

export const AuthHeader = ({ title, onBack = goBack }: Props) => (
  <View style={authHeaderStyles.header}>
    <Icon name="ArrowLeft" size={ARROW} onPress={onBack} accessibilityLabel="Back" />
    <Text aria-level={1} role="heading" numberOfLines={1} style={authHeaderStyles.title}>
      {title}
    </Text>
    <View style={authHeaderStyles.slot} />
  </View>
)

const authHeaderStyles = StyleSheet.create({
  header: {
    height: normalize(56, 'height'),
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: normalize(20),
  },
  title: {
    flex: 1,
    textAlign: 'center',
    fontSize: normalize(16),
    lineHeight: normalize(24),
    fontWeight: '600',
    color: colorPalette.black[900],
  },
  slot: {
    width: ARROW,
  },
})
