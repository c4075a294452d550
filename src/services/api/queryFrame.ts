import { fetchBaseQuery, type BaseQueryFn, type FetchArgs } from '@reduxjs/toolkit/query/react'

import { SOMETHING_WENT_WRONG } from '@/services/utils/failure'

import { LONGEST_WAIT_MS, RestApiUtils } from './RestApiUtils'

/** What a failed call leaves in a query's `error`; `data` always carries words for people. */
export type ServiceError = {
  status: number | 'FETCH_ERROR' | 'PARSING_ERROR' | 'TIMEOUT_ERROR' | 'CUSTOM_ERROR'
  data: { message: string; error: { message: string }; [field: string]: unknown }
}

const encode = (value: string | number) => {
  const text = String(value)
  if (text === '.' || text === '..') throw new Error('Not a valid address.')
  // Blanks and commas stay: the client escapes the blank, and services read lists by their commas.
  return encodeURIComponent(text).replaceAll('%20', ' ').replaceAll('%2C', ',')
}

/** Writes an address in which no inserted value can open a further path, query or fragment: path`/trips/${id}`. */
export const path = (texts: TemplateStringsArray, ...values: (string | number)[]) =>
  texts.reduce((address, part, index) => address + encode(values[index - 1] ?? '') + part)

const withMessage = (data: unknown): ServiceError['data'] => {
  const body = data && typeof data === 'object' ? (data as Record<string, unknown>) : {}
  const inner = body.error && typeof body.error === 'object' ? (body.error as Record<string, unknown>) : {}
  const message = [body.message, inner.message].find(text => typeof text === 'string' && text) ?? SOMETHING_WENT_WRONG
  return { ...body, message: message as string, error: { ...inner, message: message as string } }
}

/** The frame of every cached query API: one base address, the signed-in user's token, failures with a message. */
export const serviceBaseQuery = (baseUrl: string): BaseQueryFn<string | FetchArgs, unknown, ServiceError> => {
  const query = fetchBaseQuery({
    baseUrl,
    timeout: LONGEST_WAIT_MS,
    prepareHeaders: async headers => {
      const { Authorization } = await RestApiUtils.getAuthorizationHeader(true)
      if (Authorization) headers.set('Authorization', Authorization)
      return headers
    },
  })
  return async (args, api, options) => {
    try {
      const { data, error, meta } = await query(args, api, options)
      if (!error) return { data, meta }
      const { status } = error as Pick<ServiceError, 'status'>
      return { error: { status, data: withMessage(error.data) }, meta }
    } catch {
      // Without a connection the session can't be renewed, and nothing is sent.
      return { error: { status: 'FETCH_ERROR', data: withMessage(undefined) } }
    }
  }
}
