/*
 * Follows the error text of a code entry through a refusal, an edit, a second attempt and a
 * resend. `refuse` holds the reject function of the latest attempt, so the test decides when the
 * answer arrives.
 */
import { act, renderHook } from '@testing-library/react-native'

import { useCodeEntry } from './useCodeEntry'

/**
 * The name selects the inline message; any other name would lead to the alert.
 */
const mismatch = Object.assign(new Error('No'), { name: 'CodeMismatchException' })

test('an error stays until the next attempt or a new code', async () => {
  let refuse: (error: Error) => void = () => undefined
  const confirm = () => new Promise<void>((_, reject) => (refuse = reject))
  const { result } = renderHook(() =>
    useCodeEntry({ confirm, resend: async () => undefined, startAgain: () => undefined }),
  )
  const form = () => result.current

  act(() => void form().onSubmit('111111'))
  await act(async () => refuse(mismatch))
  expect(form().errorMessage).toBe('Incorrect code.')
  act(() => form().onCodeChange(''))
  expect(form().errorMessage).toBe('Incorrect code.')

  // The response for the old code arrives after a new one was requested.
  act(() => void form().onSubmit('222222'))
  await act(() => form().onResend())
  await act(async () => refuse(mismatch))
  expect(form().errorMessage).toBe('')
  expect(form().isRunning).toBe(false)
})
