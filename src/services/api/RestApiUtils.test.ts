import { statusOf } from '@/services/utils/failure'

import { RestApiUtils } from './RestApiUtils'

jest.mock('@/platform/identity', () => ({ idToken: async () => 'token' }))

const realFetch = globalThis.fetch
afterEach(() => {
  globalThis.fetch = realFetch
})

const request = { apiName: 'WenlowSocialApi', path: '/circles' } as const

test.each<[string, status: number, body: string, send: () => Promise<unknown>, outcome: unknown]>([
  ['an unread response needn’t be JSON', 201, 'Created', () => RestApiUtils.post(request), { statusCode: 201 }],
  ['but a proxy’s page is no response', 200, '<html>Log in</html>', () => RestApiUtils.post(request), 'FETCH_ERROR'],
  ['a read response must be JSON', 200, 'Created', () => RestApiUtils.postJson(request), 'PARSING_ERROR'],
  ['the status of an error page counts', 503, '<html>Unavailable</html>', () => RestApiUtils.getJson(request), 503],
  ['so does that of an empty error', 409, '', () => RestApiUtils.post(request), 409],
  ['but a missing page is no missing record', 404, '<html>', () => RestApiUtils.getJson(request), 'FETCH_ERROR'],
])('%s', async (_, status, body, send, outcome) => {
  globalThis.fetch = jest.fn(async () => new Response(body, { status }))
  expect(await send().catch(statusOf)).toEqual(outcome)
})

test('sends lists as one parameter, no body without data, and a search session with POST but not with PUT', async () => {
  const sent: Request[] = []
  globalThis.fetch = jest.fn(async (one: Request) => {
    sent.push(one)
    return new Response()
  }) as unknown as typeof fetch
  await RestApiUtils.delete({ ...request, data: { ids: ['a', 'b'] } })
  const options = { headers: { 'search-session-id': '7' } }
  await RestApiUtils.post({ ...request, options })
  await RestApiUtils.put({ ...request, options })
  expect(sent.map(({ url }) => new URL(url).search)).toEqual(['?ids=a%2Cb', '', ''])
  expect(sent[1]!.headers.get('content-type')).toBeNull()
  expect(sent.map(({ headers }) => headers.get('search-session-id'))).toEqual([null, '7', null])
})
