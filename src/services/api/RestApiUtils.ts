import { del, get, post, put } from '@aws-amplify/api-rest'

import { idToken, renewSession } from '@/platform/identity'
import { type Call, inTime } from '@/platform/inTime'
import type { Reader } from '@/services/records/reader'
import { statusOf } from '@/services/utils/failure'
import { MINUTE } from '@/services/utils/spans'

import { noteOwnChange } from './recent'

export type RestRequest = {
  apiName: string
  path: string
  data?: object
  options?: { headers?: Record<string, string | undefined> }
  /** What lists have loaded before still holds after this post: it is a search. */
  leavesLists?: boolean
}

/** A request whose answer counts: `read` brings it into the form that the app relies on. */
type Question<Reply> = RestRequest & { read?: Reader<Reply> }

const SESSION_HEADER = 'search-session-id'

type Headers = Record<string, string>

const SIGNED_OUT = 401
let lastRenewal = 0

/** A service that goes on refusing new tokens must not be asked in circles. */
export const noteRefusal = (status: unknown) => {
  if (status !== SIGNED_OUT || Date.now() - lastRenewal < MINUTE) return
  lastRenewal = Date.now()
  renewSession()
}

const replyTo = async <Reply>(call: Call<Reply>) => {
  try {
    return await inTime(call)
  } catch (error) {
    noteRefusal(statusOf(error))
    throw error
  }
}

const replyToChange = <Reply>(call: Call<Reply>) => replyTo(call).finally(noteOwnChange)

// The REST client turns each field into one query parameter; lists become comma-joined texts.
const asQuery = (data: object | undefined) =>
  data &&
  Object.fromEntries(
    Object.entries(data)
      .filter(([, value]) => value !== undefined && value !== null)
      .map(([name, value]) => [name, String(value)]),
  )

/** A reply that has begun may still never end. */
const readJson = async <Reply>(
  { body }: { body: { json: () => Promise<unknown> } },
  read: Reader<Reply> = sent => sent as Reply,
) => {
  const sent = await inTime({ response: body.json() })
  const reply = read(sent)
  if (reply === undefined) throw new SyntaxError('The service answered with something else.')
  return reply
}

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

  static async getJson<Reply>(request: Question<Reply>): Promise<Reply> {
    const headers = await RestApiUtils.getAuthorizationHeader(true, request.options?.headers?.[SESSION_HEADER])
    const { apiName, path } = request
    const reply = await replyTo(get({ apiName, path, options: { headers, queryParams: asQuery(request.data) } }))
    return readJson(reply, request.read)
  }

  static async post(request: RestRequest) {
    const headers = await RestApiUtils.getAuthorizationHeader(true, request.options?.headers?.[SESSION_HEADER])
    const { apiName, path } = request
    const call = post({ apiName, path, options: { headers, body: request.data as never } })
    return request.leavesLists ? replyTo(call) : replyToChange(call)
  }

  static async postJson<Reply>(request: Question<Reply>): Promise<Reply> {
    return readJson(await RestApiUtils.post(request), request.read)
  }

  static async put(request: RestRequest) {
    const headers = await RestApiUtils.getAuthorizationHeader(true)
    const { apiName, path } = request
    return replyToChange(put({ apiName, path, options: { headers, body: request.data as never } }))
  }

  static async putJson<Reply>(request: Question<Reply>): Promise<Reply> {
    return readJson(await RestApiUtils.put(request), request.read)
  }

  static async delete(request: RestRequest): Promise<void> {
    const headers = await RestApiUtils.getAuthorizationHeader(true)
    const { apiName, path } = request
    await replyToChange(del({ apiName, path, options: { headers, queryParams: asQuery(request.data) } }))
  }
}
