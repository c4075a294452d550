import { StyleSheet, View } from 'react-native'

import { goBack } from '@/platform/navigation'
import { Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { normalize } from '@/ui/theme'

type Props = {
  title: string
  onBack?: () => void
}

/** The header row of every sign-in screen. */
export const AuthHeader = ({ title, onBack = goBack }: Props) => (
  <View style={styles.header}>
    <Icon name="ArrowLeft" size={30} onPress={onBack} accessibilityLabel="Back" />
    <Text style={styles.title}>{title}</Text>
    <View style={styles.slot} />
  </View>
)

const styles = StyleSheet.create({
  header: {
    width: '100%',
    height: normalize(56, 'height'),
    flexDirection: 'row',
    alignItems: 'center',
  },
  title: {
    flex: 1,
    textAlign: 'center',
    fontSize: normalize(16),
    lineHeight: normalize(24),
  },
  slot: {
    width: 30,
  },
})
