import { REQUEST_TIMEOUT_MS } from '@/platform/withTimeout'

import { checkEmailOrPhoneAvailbility } from './accountAvailability'

jest.mock('@/platform/identity', () => ({ guestToken: async () => 'guest' }))

const realFetch = globalThis.fetch
afterEach(() => {
  globalThis.fetch = realFetch
  jest.useRealTimers()
})

test.each([
  [429, ''],
  [502, '{"message": "Internal server error"}'],
  [503, ''],
  [502, '<html>Bad gateway</html>'],
])('status %s with the body “%s” tells nothing about an account', async (status, body) => {
  globalThis.fetch = jest.fn(async () => new Response(body, { status }))
  await expect(checkEmailOrPhoneAvailbility({ Email: 'a@example.com', Phone: '' })).rejects.toThrow()
})

test('a service that never answers does not hold up the sign-up, nor does it say that the account exists', async () => {
  const silence = (_: string, { signal }: RequestInit) =>
    new Promise((_answer, refuse) => signal?.addEventListener('abort', () => refuse(signal.reason)))
  globalThis.fetch = jest.fn(silence) as unknown as typeof fetch
  jest.useFakeTimers()
  const outcome = checkEmailOrPhoneAvailbility({ Email: 'a@example.com', Phone: '' }).catch(() => 'failed')
  await jest.advanceTimersByTimeAsync(REQUEST_TIMEOUT_MS)
  expect(await outcome).toBe('failed')
  expect(globalThis.fetch).toHaveBeenCalledTimes(1)
})
