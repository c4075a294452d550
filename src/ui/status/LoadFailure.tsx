import { StyleSheet, View } from 'react-native'

import { failureText } from '@/services/utils/failure'
import { Button } from '@/ui/button/Button'
import { Icon } from '@/ui/icon/Icon'
import { Text } from '@/ui/text/Text'
import { colorPalette, normalize } from '@/ui/theme'

type Props = { title: string; error: unknown; onRetry: () => void }

/** Stands where something should be that couldn't be loaded. */
export const LoadFailure = ({ title, error, onRetry }: Props) => (
  <View style={styles.view}>
    <Icon color={colorPalette.error[900]} name="AlertCircle" size={normalize(48)} />
    <Text h5 role="heading" style={styles.title}>
      {title}
    </Text>
    <Text h6_1 style={styles.text}>
      {failureText(error)}
    </Text>
    <Button onPress={onRetry} style={styles.button} text="Try again" />
  </View>
)

const styles = StyleSheet.create({
  view: { alignItems: 'center', flex: 1, justifyContent: 'center', padding: normalize(24) },
  title: { fontWeight: '700', marginTop: normalize(16), textAlign: 'center' },
  text: { color: colorPalette.black[500], marginTop: normalize(8), textAlign: 'center' },
  button: { alignSelf: 'center', marginTop: normalize(20) },
})
