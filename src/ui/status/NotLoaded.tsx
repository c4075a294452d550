import { StyleSheet, View } from 'react-native'

import { failureText } from '@/services/utils/failure'
import { Button } from '@/ui/button/Button'
import { LoadingSpinner } from '@/ui/button/LoadingSpinner'
import { Icon } from '@/ui/icon/Icon'
import { Text } from '@/ui/text/Text'
import { colorPalette, normalize } from '@/ui/theme'

type Props = {
  isFetching: boolean
  title: string
  error: unknown
  onRetry: () => void
  /** Replaces "Try again" where a retry can't help. */
  buttonText?: string
  /** Makes the title the screen's heading. */
  isTitle?: boolean
}

/** Replaces content while it loads (`isFetching`) or after it failed to load. */
export const NotLoaded = ({ isFetching, title, error, onRetry, buttonText = 'Try again', isTitle }: Props) => (
  <View style={styles.view}>
    {isFetching ? (
      <LoadingSpinner color={colorPalette.cyan[900]} />
    ) : (
      <>
        <Icon color={colorPalette.error[900]} name="AlertCircle" size={normalize(48)} />
        <Text aria-level={isTitle ? 1 : undefined} h5 role="heading" style={styles.title}>
          {title}
        </Text>
        <Text h6_1 style={styles.text}>
          {failureText(error)}
        </Text>
        <Button onPress={onRetry} style={styles.button} text={buttonText} />
      </>
    )}
  </View>
)

const styles = StyleSheet.create({
  view: { alignItems: 'center', flex: 1, justifyContent: 'center', padding: normalize(24) },
  title: { fontWeight: '700', marginTop: normalize(16), textAlign: 'center' },
  text: { color: colorPalette.black[500], marginTop: normalize(8), textAlign: 'center' },
  button: { alignSelf: 'center', marginTop: normalize(20) },
})
