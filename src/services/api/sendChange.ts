import type { FetchArgs } from '@reduxjs/toolkit/query/react'

import { askPatiently, isUnanswered } from '@/services/utils/failure'

import type { Question, ServiceError } from './queryFrame'

type Reply = { data?: unknown; error?: ServiceError }
type Call = (question: string | Question) => Reply | PromiseLike<Reply>

/** What stands at an address, or nothing when nobody can tell. */
export const readPatiently = (call: Call, address: string | Question) =>
  askPatiently(async () => {
    const { data, error } = await call(address)
    if (error) throw error as unknown
    return data
  }).catch(() => undefined)

/**
 * Sends a change. When its answer is lost, what stands at `address` tells whether it has arrived: nobody hears that
 * something failed which is done.
 */
export const sendChange = async <Read>(
  call: Call,
  request: FetchArgs,
  address: string | Question,
  isDone: (read: Read) => boolean,
): Promise<{ data: null } | { error: ServiceError }> => {
  const { error } = await call(request)
  if (!error) return { data: null }
  // Whoever deletes once more finds nothing left.
  if (!isUnanswered(error) && error.status !== 404) return { error }
  const read = await readPatiently(call, address)
  return read && isDone(read as Read) ? { data: null } : { error }
}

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
