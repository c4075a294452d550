import { act, renderHook } from '@testing-library/react-native'

import { useCodeEntry } from './useCodeEntry'

const mismatch = Object.assign(new Error('No'), { name: 'CodeMismatchException' })

test('what was wrong with a code goes with it', async () => {
  let refuse: (error: Error) => void = () => undefined
  const confirm = () => new Promise<void>((_, reject) => (refuse = reject))
  const { result } = renderHook(() =>
    useCodeEntry({ confirm, resend: async () => undefined, startAgain: () => undefined }),
  )
  const form = () => result.current

  act(() => void form().onSubmit('111111'))
  await act(async () => refuse(mismatch))
  expect(form().errorMessage).toBe('Incorrect code.')
  act(() => form().onCodeChange('11111'))
  expect(form().errorMessage).toBe('Incorrect code.')
  act(() => form().onCodeChange(''))
  expect(form().errorMessage).toBe('')

  // The answer about the old code comes after a new one has been asked for.
  act(() => void form().onSubmit('222222'))
  await act(() => form().onResend())
  await act(async () => refuse(mismatch))
  expect(form().errorMessage).toBe('')
  expect(form().isRunning).toBe(false)
})
