import { useState } from 'react'

import { showAlert } from '@/platform/alert'
import { nameOf } from '@/services/utils/failure'

import { useAction } from './useAction'

type Options<Result> = {
  /** Sends the complete code to the identity service. */
  confirm: (code: string) => Promise<Result>
  onDone?: (result: Result) => void
  resend: () => Promise<void>
  /** Returns to the screen that requested the code. */
  startAgain: () => void
}

/** State of a code entry. Spread the result into `CodeVerificationForm`. */
export const useCodeEntry = <Result>({ confirm, onDone, resend, startAgain }: Options<Result>) => {
  const [code, setCode] = useState('')
  const [errorMessage, setErrorMessage] = useState('')
  const { run, isRunning, cancel } = useAction()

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
      // Drop a pending response for the old code.
      cancel()
      setCode('')
      setErrorMessage('')
      await resend()
    },
  }
}
