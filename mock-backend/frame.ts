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

/** Passed to every service. */
export interface Backend {
  db: Database
  now: () => Date
  /** Puts an e-mail or text message into the outbox (`/dev/outbox`) once the request's changes are on disk. */
  sendMessage: (message: Message) => void
  /** Sends a push notification to a user's open apps. */
  push: (userId: string, message: Push) => void
  /** Finds an account by user id, e-mail address or telephone number (compared by digits). */
  findPerson: (idOrAddress: string) => Person | undefined
  /** The user of an ID token; undefined if it is forged, expired or signed out. */
  personOfToken: (idToken: string) => Person | undefined
  /** Id of the session that an ID token belongs to. */
  sessionOfToken: (idToken: string) => string | undefined
  /** Reports each session that ends: by signing out, a new password or expiry. */
  onSessionEnd: (listener: (session: string) => void) => void
  /** True for a valid session token of a guest or a signed-in user. */
  isSessionToken: (sessionToken: string) => boolean
}

export type Service = (backend: Backend) => Hono

/** Fills a service's collections with sample data when the data file is new or reset. */
export type Seed = (db: Database, people: SamplePeople) => void

/** Ends the request with a JSON error: `refuse(404, 'This trip no longer exists.')`. */
export const refuse: (status: ContentfulStatusCode, message: string) => never = (status, message) => {
  throw new HTTPException(status, { message })
}

export const bearerToken = (c: Context) => /^Bearer\s+(\S+)$/i.exec(c.req.header('authorization') ?? '')?.[1] ?? ''

/** The signed-in user by the ID token of the request; responds 401 without a valid one. */
export const currentUser = (c: Context): Person => {
  const backend: Backend = c.get('backend')
  return backend.personOfToken(bearerToken(c)) ?? refuse(401, 'Please sign in again.')
}

export const onlySignedIn: MiddlewareHandler = async (c, next) => {
  currentUser(c)
  await next()
}

/** Whether a text begins with a date, "yyyy-MM-dd". A time after it is ignored. */
export const isDay = (text: string) => z.iso.date().safeParse(text.slice(0, 10)).success

/** Reads the date at the start of a text. */
export const calendarDay = z
  .string()
  .refine(isDay, 'Please choose your dates again.')
  .transform(text => text.slice(0, 10))

/** Absent, null and blank texts become "". */
export const optionalText = (longest: number) =>
  z
    .string()
    .trim()
    .max(longest)
    .nullish()
    .transform(text => text ?? '')

/** "id,id,id" */
export const idList = z.string().transform(ids => ids.split(',').filter(Boolean))

/** Allows 12 hours for destinations where the day hasn't ended yet. */
export const isPast = (day: string, now: Date) => day < new Date(now.getTime() - 12 * HOUR).toISOString().slice(0, 10)

/** Responds 400 for a past date. */
export const refusePast = (day: string, now: Date) => {
  if (isPast(day, now)) refuse(400, 'This day has passed. Please choose a later one.')
}

/** Parses a value by a schema; responds 400 if it doesn't fit. */
export const checked = <S extends z.ZodType>(value: unknown, schema: S): z.output<S> => {
  const result = schema.safeParse(value)
  if (result.success) return result.data
  const [issue] = result.error.issues
  const message = issue?.message ?? 'The request is not valid.'
  // Messages of the validator itself need the path of the value.
  const isTechnical = /^(Invalid|Too|Unrecognized) /.test(message)
  return refuse(400, isTechnical && issue?.path.length ? `${issue.path.join('.')}: ${message}` : message)
}

/** Deeper JSON parses, but would overflow the stack when it is validated or serialised. */
const DEEPEST = 50

const isTooDeep = (value: unknown) => {
  let level = [value]
  for (let depth = 0; level.length > 0; depth++) {
    if (depth > DEEPEST) return true
    level = level.flatMap(one => (one && typeof one === 'object' ? Object.values(one) : []))
  }
  return false
}

/** The request's JSON body, unchecked. An absent one counts as `{}`. */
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

/** Response without content. */
export const done = (c: Context) => c.json({})
