import { StyleSheet, View } from 'react-native'

import { Button, LoadingSpinner } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

export type SubmitButton = {
  text?: string
  disabled: boolean
  isRunning?: boolean
  /** Done: the navigator is about to replace this screen. */
  isDone?: boolean
  onPress: () => void
}

export const NextButton = ({ text = 'Next', disabled, isRunning = false, isDone = false, onPress }: SubmitButton) => (
  <View style={styles.button}>
    <Button text={text} fullWidth disabled={disabled} loader={isRunning && !isDone} onPress={onPress} />
    {isDone && (
      <View style={styles.spinner}>
        <LoadingSpinner color={colorPalette.cyan[900]} />
      </View>
    )}
  </View>
)

const styles = StyleSheet.create({
  button: {
    marginTop: normalize(24),
  },
  spinner: {
    alignSelf: 'center',
    marginTop: normalize(24),
  },
})
