import { useState } from 'react'

import { showAlert } from '@/platform/alert'
import { nameOf } from '@/services/utils/failure'

import { useAction } from './useAction'

type Options<Result> = {
  /** Hands the complete code to the identity service. */
  confirm: (code: string) => Promise<Result>
  /** Goes on after a right code. */
  onDone?: (result: Result) => void
  resend: () => Promise<void>
  /** Leads back to where the code was asked for. */
  startAgain: () => void
}

/** Holds a code while it is typed, and says what was wrong with it. The result goes to `CodeVerificationForm`. */
export const useCodeEntry = <Result>({ confirm, onDone, resend, startAgain }: Options<Result>) => {
  const [code, setCode] = useState('')
  const [errorMessage, setErrorMessage] = useState('')
  const { run, isRunning, forget } = useAction()

  const submit = (typed: string) => {
    setErrorMessage('')
    const onFailure = (error: unknown) => {
      if (nameOf(error) === 'CodeMismatchException') {
        setErrorMessage('Incorrect code.')
      } else {
        showAlert(
          'Code Verification Failed',
          'There was a problem in code verification. Please start again the verification process.',
          [{ text: 'Ok', onPress: startAgain }],
        )
      }
    }
    void run(() => confirm(typed), { onDone, onFailure })
  }

  return {
    code,
    errorMessage,
    isRunning,
    onCodeChange: setCode,
    onSubmit: submit,
    onResend: async () => {
      // What is still said of the old code isn't true of the new one.
      forget()
      setCode('')
      setErrorMessage('')
      await resend()
    },
  }
}
