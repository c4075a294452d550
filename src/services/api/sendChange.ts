import type { FetchArgs } from '@reduxjs/toolkit/query/react'

import { retryWhileOffline, runQueued, sendWithCheck } from '@/services/utils/changes'
import { isOutcomeUnknown } from '@/services/utils/failure'

import type { ServiceError, ServiceRequest } from './serviceBaseQuery'

type Reply = { data?: unknown; error?: ServiceError }
type Call = (request: string | ServiceRequest) => Reply | PromiseLike<Reply>

const dataOf = async (call: Call, request: string | ServiceRequest) => {
  const { data, error } = await call(request)
  if (error) throw error as unknown
  return data
}

/** Repeats a read while offline; undefined if it fails. */
export const readWithRetry = (call: Call, address: string | ServiceRequest) =>
  retryWhileOffline(() => dataOf(call, address)).catch(() => undefined)

/** Queues a change of a record. After a lost response, `isDone` checks the record at `address` for the change. */
export const sendChange = <Read>(
  call: Call,
  record: string,
  request: FetchArgs,
  address: string | ServiceRequest,
  isDone: (read: Read) => boolean,
): Promise<{ data: null } | { error: ServiceError }> =>
  runQueued(record, () =>
    sendWithCheck(
      () => dataOf(call, request),
      async () => isDone((await dataOf(call, address)) as Read),
    ),
  ).then(
    () => ({ data: null }),
    (error: ServiceError) => ({ error }),
  )

/** Retries an idempotent request once after a lost response. A 404 counts as success of a deletion. */
export const sendWithRetry = async <Result = null>(
  call: Call,
  request: FetchArgs,
): Promise<{ data: Result } | { error: ServiceError }> => {
  const first = await call(request)
  const { data, error } = isOutcomeUnknown(first.error) ? await call(request) : first
  if (!error || (request.method === 'DELETE' && error.status === 404)) return { data: (data ?? null) as Result }
  return { error }
}
