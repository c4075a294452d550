import { useEffect, useState } from 'react'
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native'

import { CodeField } from '@/ui/fields/CodeField'
import { Text } from '@/ui/text/Text'
import { colorPalette, normalize } from '@/ui/theme'

import { Question } from './Question'
import { useAction } from './useAction'

const SECONDS_BETWEEN_CODES = 30

type Props = {
  code: string
  header?: string
  subHeader?: string
  errorMessage?: string
  isRunning?: boolean
  onCodeChange: (code: string) => void
  /** Called once for each complete code. */
  onSubmit: (code: string) => void
  onResend: () => Promise<void>
  /** Sign-up codes have 6 digits, sign-in codes 8. */
  isSignUp?: boolean
}

/** Entry of a code sent by the identity service. The caller holds the code and its error. */
export const CodeVerificationForm = ({
  code,
  header,
  subHeader,
  errorMessage,
  isRunning = false,
  onCodeChange,
  onSubmit,
  onResend,
  isSignUp = true,
}: Props) => {
  const cellCount = isSignUp ? 6 : 8
  const [secondsLeft, setSecondsLeft] = useState(SECONDS_BETWEEN_CODES)
  const [round, setRound] = useState(0)
  const sending = useAction()
  // Either submit or resend: a new code invalidates the old one.
  const isClosed = isRunning || sending.isRunning

  useEffect(() => {
    if (secondsLeft === 0) return
    const timer = setTimeout(() => setSecondsLeft(secondsLeft - 1), 1000)
    return () => clearTimeout(timer)
  }, [secondsLeft])

  const change = (next: string) => {
    if (next === code) return
    onCodeChange(next)
    if (next.length === cellCount) onSubmit(next)
  }

  const resend = () =>
    sending.run(onResend, {
      onDone: () => {
        setSecondsLeft(SECONDS_BETWEEN_CODES)
        setRound(round + 1)
      },
    })

  return (
    <View>
      <Question text={header} description={subHeader} />
      <View style={styles.cells}>
        <CodeField
          // Remounts the field after a resend, which focuses it.
          key={round}
          autoFocus
          value={code}
          onChangeText={change}
          cellCount={cellCount}
          editable={!isClosed}
          isIncorrect={Boolean(errorMessage)}
        />
      </View>
      {errorMessage ? (
        <Text aria-live="polite" body_2 role="alert" style={styles.error}>
          {errorMessage}
        </Text>
      ) : null}
      <Pressable role="button" disabled={isClosed || secondsLeft > 0} onPress={resend} style={styles.resend}>
        <Text h6 style={styles.resendText}>
          {'Resend code '}
          {secondsLeft > 0 ? <Text h6 style={styles.countdown}>{` in ${secondsLeft} seconds.`}</Text> : null}
        </Text>
      </Pressable>
      {isClosed && (
        <ActivityIndicator aria-label="Please wait" color={colorPalette.cyan[900]} size="large" style={styles.mark} />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  cells: {
    flexDirection: 'row',
  },
  error: {
    marginTop: normalize(8),
    color: colorPalette.error[900],
  },
  resend: {
    alignSelf: 'flex-start',
    marginTop: normalize(24),
  },
  resendText: {
    fontWeight: 'bold',
    color: colorPalette.cyan[900],
  },
  countdown: {
    fontWeight: 'bold',
    color: colorPalette.black[500],
  },
  mark: {
    marginTop: normalize(24),
  },
})
