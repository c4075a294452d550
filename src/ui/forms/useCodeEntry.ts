import { useEffect, useRef, useState } from 'react'

import { showAlert } from '@/platform/alert'
import { isUnanswered, nameOf, SOMETHING_WENT_WRONG } from '@/services/utils/failure'

type Options = {
  /** Hands the complete code to the identity service. It stays busy after success, until another screen takes over. */
  confirm: (code: string) => Promise<void>
  /** Has a new code sent. */
  resend: () => Promise<void>
  /** Leads back to where the code was asked for. */
  startAgain: () => void
}

/** Holds a code while it is typed, and says what was wrong with it. The result's `form` goes to the code form. */
export const useCodeEntry = ({ confirm, resend, startAgain }: Options) => {
  const [code, setCode] = useState('')
  const [errorMessage, setErrorMessage] = useState('')
  const [isBusy, setBusy] = useState(false)
  // Counts the attempts; leaving the screen ends the last one.
  const newest = useRef(0)
  useEffect(
    () => () => {
      newest.current = Infinity
    },
    [],
  )

  const submit = async (typed: string) => {
    const attempt = ++newest.current
    setErrorMessage('')
    setBusy(true)
    try {
      await confirm(typed)
    } catch (error) {
      if (attempt !== newest.current) return
      setBusy(false)
      if (nameOf(error) === 'CodeMismatchException') {
        setErrorMessage('Incorrect code.')
      } else if (isUnanswered(error)) {
        // The code may be right, so it stays and can be sent again as it is.
        showAlert('Error', SOMETHING_WENT_WRONG, [
          { text: 'Cancel', style: 'cancel' },
          { text: 'Try again', onPress: () => submit(typed) },
        ])
      } else {
        showAlert(
          'Code Verification Failed',
          'There was a problem in code verification. Please start again the verification process.',
          [{ text: 'Ok', onPress: startAgain }],
        )
      }
    }
  }

  return {
    isBusy,
    form: {
      code,
      errorMessage,
      onCodeChange: (typed: string) => {
        setCode(typed)
        setErrorMessage('')
      },
      onSubmit: submit,
      onResend: async () => {
        // What is still said about the old code belongs to nothing that can be seen.
        newest.current++
        setBusy(false)
        setCode('')
        setErrorMessage('')
        await resend()
      },
    },
  }
}
