import type { FetchArgs } from '@reduxjs/toolkit/query/react'

import { askPatiently, doOnce, inTurn } from '@/services/utils/changes'
import { isUnanswered } from '@/services/utils/failure'

import type { Question, ServiceError } from './queryFrame'

type Reply = { data?: unknown; error?: ServiceError }
type Call = (question: string | Question) => Reply | PromiseLike<Reply>

const answerOf = async (call: Call, question: string | Question) => {
  const { data, error } = await call(question)
  if (error) throw error as unknown
  return data
}

/** What stands at an address, or nothing when nobody can tell. */
export const readPatiently = (call: Call, address: string | Question) =>
  askPatiently(() => answerOf(call, address)).catch(() => undefined)

/**
 * Sends a change of a record, after those that are still on their way. When its answer is lost, what stands at
 * `address` tells whether it has arrived.
 */
export const sendChange = <Read>(
  call: Call,
  record: string,
  request: FetchArgs,
  address: string | Question,
  isDone: (read: Read) => boolean,
): Promise<{ data: null } | { error: ServiceError }> =>
  inTurn(record, () =>
    doOnce(
      () => answerOf(call, request),
      async () => isDone((await answerOf(call, address)) as Read),
    ),
  ).then(
    () => ({ data: null }),
    (error: ServiceError) => ({ error }),
  )

/**
 * Sends what may arrive twice without harm: once more when its answer was lost. What somebody wants deleted and nobody
 * finds any longer is deleted.
 */
export const sendSurely = async <Answer = null>(
  call: Call,
  request: FetchArgs,
): Promise<{ data: Answer } | { error: ServiceError }> => {
  const first = await call(request)
  const { data, error } = isUnanswered(first.error) ? await call(request) : first
  if (!error || (request.method === 'DELETE' && error.status === 404)) return { data: (data ?? null) as Answer }
  return { error }
}
