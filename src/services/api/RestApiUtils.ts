import type { BaseQueryApi } from '@reduxjs/toolkit/query/react'

import { isWebPage } from '@/platform/isWebPage'
import { settings } from '@/platform/settings'
import type { Reader } from '@/services/records/reader'

import { type ServiceRequest, serviceBaseQuery } from './serviceBaseQuery'

const apis = {
  Wenlow: serviceBaseQuery(settings.services.availability, { isForGuests: true }),
  WenlowSocialApi: serviceBaseQuery(settings.services.social),
  WenlowHotelAPI: serviceBaseQuery(settings.services.hotels),
  WenlowFlightsAPI: serviceBaseQuery(settings.services.flights),
}

export type RestRequest = {
  apiName: keyof typeof apis
  path: string
  /** Query parameters of GET and DELETE, body of POST and PUT. */
  data?: object
  /** Sent with GET and POST only. */
  options?: { headers?: Record<string, string | undefined> }
}

/** A request and the parser of its response. */
type ParsedRequest<Reply> = RestRequest & { read?: Reader<Reply> }

/** Resolves with the response, or throws the error that a query would return. */
const send = async <Reply>(apiName: RestRequest['apiName'], request: ServiceRequest): Promise<Reply> => {
  // A lost query would be repeated on the return to the app, when callers send a new one themselves.
  const api = { signal: new AbortController().signal, type: 'mutation' } as BaseQueryApi
  const { data, error } = await apis[apiName](request, api, {})
  if (error) throw Object.assign(new Error(), error)
  return data as Reply
}

const withBody = ({ path, data, options }: RestRequest) => ({
  url: path,
  body: data,
  headers: { 'Content-Type': data && 'application/json; charset=UTF-8', ...options?.headers },
})

/** For responses whose body isn't read: only an error's body has a meaning. */
const readStatus = async (response: Response): Promise<unknown> => {
  if (!response.ok) return response.json()
  if (isWebPage(await response.text())) throw new Error('The request did not reach the service.')
  return { statusCode: response.status }
}

/** Requests for data outside the query caches. */
export class RestApiUtils {
  static getJson<Reply>({ apiName, path, data, options, read }: ParsedRequest<Reply>) {
    return send<Reply>(apiName, { url: path, params: data, headers: options?.headers, read })
  }

  static post(request: RestRequest) {
    return send<{ statusCode: number }>(request.apiName, {
      ...withBody(request),
      method: 'POST',
      responseHandler: readStatus,
    })
  }

  static postJson<Reply>({ read, ...request }: ParsedRequest<Reply>) {
    return send<Reply>(request.apiName, { ...withBody(request), method: 'POST', read })
  }

  static put({ apiName, path, data }: RestRequest) {
    return send<{ statusCode: number }>(apiName, {
      ...withBody({ apiName, path, data }),
      method: 'PUT',
      responseHandler: readStatus,
    })
  }

  static putJson<Reply>({ apiName, path, data, read }: ParsedRequest<Reply>) {
    return send<Reply>(apiName, { ...withBody({ apiName, path, data }), method: 'PUT', read })
  }

  static async delete({ apiName, path, data }: RestRequest): Promise<void> {
    await send(apiName, { url: path, method: 'DELETE', params: data, responseHandler: readStatus })
  }
}
