import type { Context, Hono, MiddlewareHandler } from 'hono'
import { HTTPException } from 'hono/http-exception'
import type { ContentfulStatusCode } from 'hono/utils/http-status'
import { z } from 'zod'

import { HOUR } from '@/services/utils/durations'

import type { Person, SamplePeople } from './samplePeople'

export type { Person } from './samplePeople'

/**
 * The backend's data: named collections, each a plain map from id to record. Records are changed in place or replaced;
 * the response to a request that isn't a GET leaves after its changes are on disk. Everything must survive JSON.
 * Search results and other data that may be lost belong in memory.
 */
export interface Database {
  collection: <T>(name: string) => Record<string, T>
}

export interface Message {
  /** An e-mail address or a telephone number. */
  to: string
  /** What the message is about, such as "circle-invite". */
  kind: string
  text?: string
  code?: string
}

export interface Push {
  body: string
  deeplinkUrl?: string
}

/** What the frame hands to every service. */
export interface Backend {
  db: Database
  now: () => Date
  /** Puts an e-mail or text message into the outbox (`/dev/outbox`) once the request's changes are on disk. */
  sendMessage: (message: Message) => void
  /** Sends a push message to the open apps of a person. */
  push: (userId: string, message: Push) => void
  /** Finds an account by user id, e-mail address or telephone number (compared by digits). */
  findPerson: (idOrAddress: string) => Person | undefined
  /** The person whose ID token this is, or undefined when it is forged, expired or signed out. */
  personOfToken: (idToken: string) => Person | undefined
  /** Names the sign-in on one device that an ID token belongs to. */
  sessionOfToken: (idToken: string) => string | undefined
  /** Tells of each sign-in that ends: by signing out, a new password or time. */
  onSessionEnd: (listener: (session: string) => void) => void
  /** True for the session token of living guest credentials, or of a signed-in person's. */
  isSessionToken: (sessionToken: string) => boolean
}

export type Service = (backend: Backend) => Hono

/** Fills a service's collections with sample data: in a new data file and after a reset. */
export type Seed = (db: Database, people: SamplePeople) => void

/** Ends the request with a JSON error: `refuse(404, 'This trip no longer exists.')`. */
export const refuse: (status: ContentfulStatusCode, message: string) => never = (status, message) => {
  throw new HTTPException(status, { message })
}

export const bearerToken = (c: Context) => /^Bearer\s+(\S+)$/i.exec(c.req.header('authorization') ?? '')?.[1] ?? ''

/** The signed-in person, from the ID token that the app sends. Without a valid one the request ends with 401. */
export const currentUser = (c: Context): Person => {
  const backend: Backend = c.get('backend')
  return backend.personOfToken(bearerToken(c)) ?? refuse(401, 'Please sign in again.')
}

/** For services whose calls are all for signed-in people. */
export const onlySignedIn: MiddlewareHandler = async (c, next) => {
  currentUser(c)
  await next()
}

/** Whether a text begins with a day of the calendar, "yyyy-MM-dd". A time behind it means nothing. */
export const isDay = (text: string) => z.iso.date().safeParse(text.slice(0, 10)).success

/** The day that a text begins with. */
export const calendarDay = z
  .string()
  .refine(isDay, 'Please choose your dates again.')
  .transform(text => text.slice(0, 10))

/** What people may leave out; "" then. */
export const optionalText = (longest: number) =>
  z
    .string()
    .trim()
    .max(longest)
    .nullish()
    .transform(text => text ?? '')

/** "id,id,id" */
export const idList = z.string().transform(ids => ids.split(',').filter(Boolean))

/** A day may have ended here, but not yet at the place that it is about. */
export const isPast = (day: string, now: Date) => day < new Date(now.getTime() - 12 * HOUR).toISOString().slice(0, 10)

/** Ends the request for a day that is over. */
export const refusePast = (day: string, now: Date) => {
  if (isPast(day, now)) refuse(400, 'This day has passed. Please choose a later one.')
}

/** A value in the form that a schema gives it; one that doesn't fit ends the request with 400. */
export const checked = <S extends z.ZodType>(value: unknown, schema: S): z.output<S> => {
  const result = schema.safeParse(value)
  if (result.success) return result.data
  const [issue] = result.error.issues
  const message = issue?.message ?? 'The request is not valid.'
  // Our own sentences are for people. The validator's need the place that they are about.
  const isTechnical = /^(Invalid|Too|Unrecognized) /.test(message)
  return refuse(400, isTechnical && issue?.path.length ? `${issue.path.join('.')}: ${message}` : message)
}

/** Far more than any offer needs. What lies much deeper can be read, but neither checked nor written again. */
const DEEPEST = 50

const isTooDeep = (value: unknown) => {
  let level = [value]
  for (let depth = 0; level.length > 0; depth++) {
    if (depth > DEEPEST) return true
    level = level.flatMap(one => (one && typeof one === 'object' ? Object.values(one) : []))
  }
  return false
}

/** The request's JSON body as it came. An absent one counts as `{}`. */
export const json = async (c: Context): Promise<unknown> => {
  const text = await c.req.text()
  let value: unknown
  try {
    value = text ? JSON.parse(text) : {}
  } catch {
    refuse(400, 'The request is not valid JSON.')
  }
  if (isTooDeep(value)) refuse(400, 'The request is nested too deeply.')
  return value
}

/** The request's JSON body, checked. An absent body counts as `{}`. */
export const body = async <S extends z.ZodType>(c: Context, schema: S): Promise<z.output<S>> =>
  checked(await json(c), schema)

/** The request's query parameters, checked. All of them are texts: use `z.coerce` for numbers. */
export const query = <S extends z.ZodType>(c: Context, schema: S): z.output<S> => checked(c.req.query(), schema)

/** The answer of calls that have nothing to say. */
export const done = (c: Context) => c.json({})
