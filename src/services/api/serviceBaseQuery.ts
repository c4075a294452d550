import { type BaseQueryFn, type FetchArgs, fetchBaseQuery } from '@reduxjs/toolkit/query/react'

import { fetchCache } from '@/platform/fetchCache'
import { isWebPage } from '@/platform/isWebPage'
import { onEachRefreshSignal } from '@/platform/refreshSignal'
import { REQUEST_TIMEOUT_MS } from '@/platform/withTimeout'
import { type Reader, readResponse } from '@/services/records/reader'
import { serviceWords } from '@/services/utils/failure'

import { getAuthorizationHeader, prepareAuthRetry } from './authorization'

/**
 * Error of a failed request. The service's message is in each of the three places that screens read, and absent without
 * one.
 */
export type ServiceError = {
  status: number | 'FETCH_ERROR' | 'PARSING_ERROR' | 'TIMEOUT_ERROR' | 'CUSTOM_ERROR'
  message?: string
  data: { message?: string; error: { message?: string }; [field: string]: unknown }
}

const encode = (value: string | number) => {
  const text = String(value)
  if (text === '.' || text === '..') throw new Error('Not a valid address.')
  // Services split lists at commas.
  return encodeURIComponent(text).replaceAll('%2C', ',')
}

/** Escapes inserted values, so that they can't add a path, query or fragment: path`/trips/${id}`. */
export const path = (texts: TemplateStringsArray, ...values: (string | number)[]) =>
  texts.reduce((address, part, index) => address + encode(values[index - 1] ?? '') + part)

const fieldsOf = (value: unknown) => (value && typeof value === 'object' ? value : {}) as Record<string, unknown>

type Result = { data?: unknown; error?: ServiceError }

const failed = (status: ServiceError['status'], response?: unknown): { error: ServiceError } => {
  const message = serviceWords(response)
  const body = fieldsOf(response)
  return { error: { status, message, data: { ...body, message, error: { ...fieldsOf(body.error), message } } } }
}

/** Status of a response that isn't JSON. */
const statusOfText = ({ originalStatus, data }: { originalStatus: number; data: string }) => {
  const isSuccess = originalStatus < 300
  // A proxy's page tells nothing about the record, nor whether the request has reached the service.
  if ((isSuccess || [403, 404, 502].includes(originalStatus)) && isWebPage(data)) return 'FETCH_ERROR'
  return isSuccess ? 'PARSING_ERROR' : originalStatus
}

/** A request and the parser of its response. */
export type ServiceRequest = FetchArgs & {
  read?: Reader<unknown>
  /** An absent response fails; otherwise it counts as empty. */
  needsBody?: boolean
}

type ServiceOptions = {
  /**
   * Repeats a query whose request was sent before a mutation had ended, a push arrived or the app returned to the
   * foreground: its response may lack the change, and a refetch is ignored while the query runs.
   */
  keepsChanges?: boolean
  /** Sends a guest's token instead of the user's. */
  isForGuests?: boolean
}

const isConnectionLost = ({ status }: Pick<ServiceError, 'status'>) =>
  status === 'FETCH_ERROR' || status === 'TIMEOUT_ERROR'

/**
 * Base query of all APIs: base URL, the user's token and one form of error. It returns no `meta`, which would put the
 * request, and with it card data, into the store's actions.
 */
export const serviceBaseQuery = (
  baseUrl: string,
  { keepsChanges = false, isForGuests = false }: ServiceOptions = {},
): BaseQueryFn<string | ServiceRequest, unknown, ServiceError> => {
  const query = fetchBaseQuery({
    baseUrl,
    timeout: REQUEST_TIMEOUT_MS,
    cache: fetchCache,
    prepareHeaders: async headers => {
      headers.set('Authorization', await getAuthorizationHeader(isForGuests))
    },
  })
  let changes = 0
  onEachRefreshSignal(() => (changes += 1))
  return async (request, api, options) => {
    const { read, needsBody, ...args }: ServiceRequest = typeof request === 'string' ? { url: request } : request
    const isMutation = api.type === 'mutation'
    const canRetry = prepareAuthRetry()
    const sendOnce = async (): Promise<Result> => {
      try {
        const { data, error } = await query(args, api, options)
        if (!error) return { data }
        return failed(error.status === 'PARSING_ERROR' ? statusOfText(error) : error.status, error.data)
      } catch {
        // Offline, an expired session can't be renewed, and nothing is sent.
        return failed('FETCH_ERROR')
      }
    }
    const send = async (): Promise<Result> => {
      const before = changes
      const result = await sendOnce()
      // A connection can end in the background, and the refetch on the return was ignored while the query ran.
      const isOutdated = result.error ? isConnectionLost(result.error) : keepsChanges
      return !isMutation && isOutdated && changes !== before ? send() : result
    }
    const first = await send()
    const { data, error } = !isForGuests && (await canRetry(first.error?.status)) ? await send() : first
    if (isMutation) changes += 1
    if (error) return { error }
    if (!read) return { data }
    const response = needsBody ? read(data) : readResponse(read, data)
    return response === undefined ? failed('PARSING_ERROR') : { data: response }
  }
}
