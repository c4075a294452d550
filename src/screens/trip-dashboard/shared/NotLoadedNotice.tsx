import { StyleSheet, View } from 'react-native'

import { Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { LiveText } from '@/ui/text/LiveText'
import { colorPalette, normalize } from '@/ui/theme'

export const NotLoadedNotice = ({ text, onRetry }: { text: string; onRetry: () => void }) => (
  <View aria-live="polite" style={styles.box}>
    <LiveText isAlert>{text}</LiveText>
    <Icon color={colorPalette.error[900]} name="AlertCircle" size={20} />
    <Text body_1 style={styles.text}>
      {text}
    </Text>
    <Text body_1 onPress={onRetry} style={styles.link}>
      Try again
    </Text>
  </View>
)

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    borderColor: colorPalette.error[300],
    borderRadius: 10,
    borderWidth: 1,
    flexDirection: 'row',
    gap: normalize(10),
    padding: normalize(12),
  },
  text: { flex: 1 },
  link: { color: colorPalette.cyan[900], fontWeight: '700' },
})
