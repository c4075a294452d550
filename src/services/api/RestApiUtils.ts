import { del, get, post, put } from '@aws-amplify/api-rest'

import { idToken, renewSession } from '@/platform/identity'
import { captureSession } from '@/platform/session'
import { type Call, withTimeout } from '@/platform/withTimeout'
import { type Reader, readResponse } from '@/services/records/reader'
import { MINUTE } from '@/services/utils/durations'
import { statusOf } from '@/services/utils/failure'

export type RestRequest = {
  apiName: string
  path: string
  data?: object
  options?: { headers?: Record<string, string | undefined> }
}

/** A request whose answer counts: `read` brings it into the form that the app relies on. */
type Question<Reply> = RestRequest & { read?: Reader<Reply> }

const SESSION_HEADER = 'search-session-id'

type Headers = Record<string, string>

const SIGNED_OUT = 401
let lastRenewal = 0
let isRenewed: Promise<boolean> = Promise.resolve(false)

/**
 * To be called before a call is sent. What it gives tells of the answer's status whether the same may be sent once more:
 * a service has refused the token, and there is a new one of the same person by now. A service that goes on refusing new
 * tokens must not be asked in circles.
 */
export const prepareAuthRetry = () => {
  const isSameSession = captureSession()
  return async (status: unknown) => {
    if (status !== SIGNED_OUT || !isSameSession()) return false
    if (Date.now() - lastRenewal >= MINUTE) {
      lastRenewal = Date.now()
      isRenewed = withTimeout({ response: renewSession() }).catch(() => false)
    }
    return (await isRenewed) && isSameSession()
  }
}

/** Sends a call with the signed-in user's credentials. */
const ask = async <Reply>(send: (headers: Headers) => Call<Reply>, searchSessionId?: string) => {
  const isWorthAnotherTry = prepareAuthRetry()
  const attempt = async () => withTimeout(send(await RestApiUtils.getAuthorizationHeader(true, searchSessionId)))
  try {
    return await attempt()
  } catch (error) {
    if (await isWorthAnotherTry(statusOf(error))) return attempt()
    throw error
  }
}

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
  { body }: { body: { text: () => Promise<string> } },
  read: Reader<Reply> | undefined,
): Promise<Reply> => {
  const text = await withTimeout({ response: body.text() })
  const sent: unknown = text ? JSON.parse(text) : undefined
  if (!read) return sent as Reply
  const reply = readResponse(read, sent)
  if (reply === undefined) throw new SyntaxError('The service answered with something else.')
  return reply
}

/** The one place where requests to the named services get the signed-in user's credentials. */
export class RestApiUtils {
  static async getAuthorizationHeader(include: boolean, searchSessionId?: string): Promise<Headers> {
    if (!include) return {}
    // An old session is renewed first, and the identity client itself would wait for ever.
    const token = await withTimeout({ response: idToken() })
    const headers: Headers = { Authorization: `Bearer ${token ?? ''}` }
    if (searchSessionId) headers[SESSION_HEADER] = searchSessionId
    return headers
  }

  static async getJson<Reply>({ apiName, path, data, options, read }: Question<Reply>): Promise<Reply> {
    const send = (headers: Headers) => get({ apiName, path, options: { headers, queryParams: asQuery(data) } })
    return readJson(await ask(send, options?.headers?.[SESSION_HEADER]), read)
  }

  static async post({ apiName, path, data, options }: RestRequest) {
    const send = (headers: Headers) => post({ apiName, path, options: { headers, body: data as never } })
    return ask(send, options?.headers?.[SESSION_HEADER])
  }

  static async postJson<Reply>(request: Question<Reply>): Promise<Reply> {
    return readJson(await RestApiUtils.post(request), request.read)
  }

  static async put({ apiName, path, data }: RestRequest) {
    return ask(headers => put({ apiName, path, options: { headers, body: data as never } }))
  }

  static async putJson<Reply>(request: Question<Reply>): Promise<Reply> {
    return readJson(await RestApiUtils.put(request), request.read)
  }

  static async delete({ apiName, path, data }: RestRequest): Promise<void> {
    await ask(headers => del({ apiName, path, options: { headers, queryParams: asQuery(data) } }))
  }
}
