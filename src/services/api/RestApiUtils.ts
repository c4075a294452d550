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

/** A request and the parser of its response. */
type Question<Reply> = RestRequest & { read?: Reader<Reply> }

const SESSION_HEADER = 'search-session-id'

type Headers = Record<string, string>

const SIGNED_OUT = 401
let lastRenewal = 0
let isRenewed: Promise<boolean> = Promise.resolve(false)

/**
 * Call before sending a request. The result takes the response's status and resolves with whether to retry: after a 401
 * with a renewed token of the same session, at most once a minute, since a service may reject new tokens too.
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

/** Sends a request with the user's token. */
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

// The REST client sends each field as one query parameter, lists joined by commas.
const asQuery = (data: object | undefined) =>
  data &&
  Object.fromEntries(
    Object.entries(data)
      .filter(([, value]) => value !== undefined && value !== null)
      .map(([name, value]) => [name, String(value)]),
  )

/** The body has a timeout of its own, since it can stall after the headers. */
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

/** REST requests with the user's token. */
export class RestApiUtils {
  static async getAuthorizationHeader(include: boolean, searchSessionId?: string): Promise<Headers> {
    if (!include) return {}
    // Renewing an expired session has no timeout in the identity client.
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
