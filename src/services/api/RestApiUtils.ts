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
type ParsedRequest<Reply> = RestRequest & { read?: Reader<Reply> }

const SESSION_HEADER = 'search-session-id'

type Headers = Record<string, string>

const UNAUTHORIZED = 401
let lastRenewal = 0
let isRenewed: Promise<boolean> = Promise.resolve(false)

/**
 * Call before sending a request. The result takes the response's status and resolves with whether to retry: after a 401
 * with a renewed token of the same session, at most once a minute, since a service may reject new tokens too.
 */
export const prepareAuthRetry = () => {
  const isSameSession = captureSession()
  return async (status: unknown) => {
    if (status !== UNAUTHORIZED || !isSameSession()) return false
    if (Date.now() - lastRenewal >= MINUTE) {
      lastRenewal = Date.now()
      isRenewed = withTimeout({ response: renewSession() }).catch(() => false)
    }
    return (await isRenewed) && isSameSession()
  }
}

/** Sends a request with the user's token. */
const sendSigned = async <Reply>(send: (headers: Headers) => Call<Reply>, searchSessionId?: string) => {
  const canRetry = prepareAuthRetry()
  const attempt = async () => withTimeout(send(await RestApiUtils.getAuthorizationHeader(true, searchSessionId)))
  try {
    return await attempt()
  } catch (error) {
    if (await canRetry(statusOf(error))) return attempt()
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
  const received: unknown = text ? JSON.parse(text) : undefined
  if (!read) return received as Reply
  const reply = readResponse(read, received)
  if (reply === undefined) throw new SyntaxError('Unexpected response.')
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

  static async getJson<Reply>({ apiName, path, data, options, read }: ParsedRequest<Reply>): Promise<Reply> {
    const send = (headers: Headers) => get({ apiName, path, options: { headers, queryParams: asQuery(data) } })
    return readJson(await sendSigned(send, options?.headers?.[SESSION_HEADER]), read)
  }

  static async post({ apiName, path, data, options }: RestRequest) {
    const send = (headers: Headers) => post({ apiName, path, options: { headers, body: data as never } })
    return sendSigned(send, options?.headers?.[SESSION_HEADER])
  }

  static async postJson<Reply>(request: ParsedRequest<Reply>): Promise<Reply> {
    return readJson(await RestApiUtils.post(request), request.read)
  }

  static async put({ apiName, path, data }: RestRequest) {
    return sendSigned(headers => put({ apiName, path, options: { headers, body: data as never } }))
  }

  static async putJson<Reply>(request: ParsedRequest<Reply>): Promise<Reply> {
    return readJson(await RestApiUtils.put(request), request.read)
  }

  static async delete({ apiName, path, data }: RestRequest): Promise<void> {
    await sendSigned(headers => del({ apiName, path, options: { headers, queryParams: asQuery(data) } }))
  }
}
