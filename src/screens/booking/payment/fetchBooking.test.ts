import { pollUntilFinal } from './fetchBooking'

jest.mock('@/platform/identity', () => ({ idToken: async () => 'token' }))

test('polling ends in time although a request hangs', async () => {
  jest.useFakeTimers()
  jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => undefined))
  const onEnd = jest.fn()
  void pollUntilFinal(20, 'paid').then(onEnd)
  await jest.advanceTimersByTimeAsync(30_000)
  expect(onEnd).toHaveBeenCalledWith(undefined)
})
