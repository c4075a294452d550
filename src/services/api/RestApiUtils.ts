import { del, get, post, put } from '@aws-amplify/api-rest'

import { idToken } from '@/platform/identity'

export type RestRequest = {
  apiName: string
  path: string
  data?: object
  options?: { headers?: Record<string, string | undefined> }
}

const SESSION_HEADER = 'search-session-id'

/** After this time nobody waits any more; the call fails and can be repeated. */
export const LONGEST_WAIT_MS = 30_000

type Operation<Reply> = { response: Promise<Reply>; cancel?: () => void }

class LateReply extends Error {
  name = 'CanceledError'
  message = 'The service takes too long to answer.'
}

/** The reply to a call, or its failure once nobody waits any more. */
export const inTime = async <Reply>({ response, cancel }: Operation<Reply>) => {
  let timer: ReturnType<typeof setTimeout> | undefined
  const late = new Promise<never>((_, refuse) => {
    timer = setTimeout(() => {
      refuse(new LateReply())
      cancel?.()
    }, LONGEST_WAIT_MS)
  })
  try {
    return await Promise.race([response, late])
  } finally {
    clearTimeout(timer)
  }
}

type Headers = Record<string, string>

// The REST client turns each field into one query parameter; lists become comma-joined texts.
const asQuery = (data: object | undefined) =>
  data &&
  Object.fromEntries(
    Object.entries(data)
      .filter(([, value]) => value !== undefined && value !== null)
      .map(([name, value]) => [name, String(value)]),
  )

/** The one place where requests to the named services get the signed-in user's credentials. */
export class RestApiUtils {
  static async getAuthorizationHeader(include: boolean, searchSessionId?: string): Promise<Headers> {
    if (!include) return {}
    // An old session is renewed first, and the identity client itself would wait for ever.
    const token = await inTime({ response: idToken() })
    const headers: Headers = { Authorization: `Bearer ${token ?? ''}` }
    if (searchSessionId) headers[SESSION_HEADER] = searchSessionId
    return headers
  }

  static async getJson<Reply>(request: RestRequest): Promise<Reply> {
    const headers = await RestApiUtils.getAuthorizationHeader(true, request.options?.headers?.[SESSION_HEADER])
    const { apiName, path } = request
    const { body } = await inTime(get({ apiName, path, options: { headers, queryParams: asQuery(request.data) } }))
    return (await body.json()) as Reply
  }

  static async post(request: RestRequest) {
    const headers = await RestApiUtils.getAuthorizationHeader(true, request.options?.headers?.[SESSION_HEADER])
    const { apiName, path } = request
    return inTime(post({ apiName, path, options: { headers, body: request.data as never } }))
  }

  static async postJson<Reply>(request: RestRequest): Promise<Reply> {
    return (await (await RestApiUtils.post(request)).body.json()) as Reply
  }

  static async put(request: RestRequest) {
    const headers = await RestApiUtils.getAuthorizationHeader(true)
    const { apiName, path } = request
    return inTime(put({ apiName, path, options: { headers, body: request.data as never } }))
  }

  static async putJson<Reply>(request: RestRequest): Promise<Reply> {
    return (await (await RestApiUtils.put(request)).body.json()) as Reply
  }

  static async delete(request: RestRequest): Promise<void> {
    const headers = await RestApiUtils.getAuthorizationHeader(true)
    const { apiName, path } = request
    await inTime(del({ apiName, path, options: { headers, queryParams: asQuery(request.data) } }))
  }
}
