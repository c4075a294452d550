import { pollUntilFinal } from './fetchBooking'
import { RestApiUtils } from './RestApiUtils'

test('polling ends in time although a request hangs', async () => {
  jest.useFakeTimers()
  jest.spyOn(RestApiUtils, 'getAuthorizationHeader').mockResolvedValue({ Authorization: 'Bearer token' })
  jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => undefined))
  const onEnd = jest.fn()
  void pollUntilFinal(20, 'paid').then(onEnd)
  await jest.advanceTimersByTimeAsync(30_000)
  expect(onEnd).toHaveBeenCalledWith(undefined)
})
