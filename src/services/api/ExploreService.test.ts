import { ExploreService } from './ExploreService'

jest.mock('@/platform/identity', () => ({ idToken: async () => 'token' }))

test.each([
  ['a hotel’s rooms', () => ExploreService.getHotelPackages(7, 'session'), 'session'],
  ['rooms of a hotel without a session', () => ExploreService.getHotelPackages(7, ''), ''],
  ['cities', () => ExploreService.getCities('Rome'), null],
])('requests %s in their search session', async (_, send, session) => {
  const sent = jest.spyOn(globalThis, 'fetch').mockResolvedValue(Response.json([]))
  await send()
  expect((sent.mock.calls[0]![0] as Request).headers.get('search-session-id')).toBe(session)
  sent.mockRestore()
})
