import { StyleSheet, View } from 'react-native'

import { Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

export const NoAlerts = ({ title }: { title: string }) => (
  <View style={styles.view}>
    <View style={styles.disc}>
      <Icon color={colorPalette.cyan[900]} name="Alert" size={normalize(44)} />
    </View>
    <Text h5 role="heading" style={styles.title}>
      {title}
    </Text>
    <Text h6_1 style={styles.text}>
      News about your Circles and trips will show here.
    </Text>
  </View>
)

const styles = StyleSheet.create({
  view: { alignItems: 'center', flex: 1, justifyContent: 'center', padding: normalize(24) },
  disc: { backgroundColor: colorPalette.cyan[100], borderRadius: 100, padding: normalize(22) },
  title: { fontWeight: '700', marginTop: normalize(16), textAlign: 'center' },
  text: { color: colorPalette.black[500], marginTop: normalize(6), maxWidth: normalize(260), textAlign: 'center' },
})
