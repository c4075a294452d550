import { createHash } from 'node:crypto'
import { setTimeout as wait } from 'node:timers/promises'

import type { BrowserContext, Request } from 'playwright-core'

/** A deterministic random number between 0 and 1. */
export const draw = (...from: (string | number)[]) =>
  createHash('sha1').update(from.join(' ')).digest().readUInt32BE() / 2 ** 32

export type Line = {
  /** Longest round trip of a request. */
  ms: number
  seed: number
}

/**
 * Delays the requests of a user's pages, so that responses overtake each other. With the same seed, a request takes
 * equally long in every run.
 */
export const slowDown = async (context: BrowserContext, { ms, seed }: Line, person: number) => {
  const counts = new Map<string, number>()
  const timesOf = (call: Request) => {
    const name = [call.method(), new URL(call.url()).pathname, call.headers()['x-amz-target']].join(' ')
    const count = (counts.get(name) ?? 0) + 1
    counts.set(name, count)
    return ['there', 'back'].map(way => (draw(seed, person, name, count, way) * ms) / 2)
  }
  await context.route(/^[^?]*\/(api|identity)\b/, async route => {
    const [there, back] = timesOf(route.request())
    await wait(there)
    // The request takes effect even if its page is closed meanwhile.
    const response = await route.fetch({ maxRedirects: 0, timeout: 0 }).catch(() => undefined)
    await wait(back)
    await (response ? route.fulfill({ response }) : route.abort()).catch(() => {})
  })
}
