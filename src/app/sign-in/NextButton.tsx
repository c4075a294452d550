import { StyleSheet, View } from 'react-native'

import { Button } from '@/ui'
import { normalize } from '@/ui/theme'

type Props = {
  text?: string
  disabled: boolean
  isRunning?: boolean
  onPress: () => void
}

/** The one way on from a sign-in form. */
export const NextButton = ({ text = 'Next', disabled, isRunning = false, onPress }: Props) => (
  <View style={styles.button}>
    <Button text={text} fullWidth disabled={disabled} loader={isRunning} onPress={onPress} />
  </View>
)

const styles = StyleSheet.create({
  button: {
    marginTop: normalize(24),
  },
})
