import { createHash } from 'node:crypto'
import { setTimeout as wait } from 'node:timers/promises'

import type { BrowserContext, Request } from 'playwright-core'

/** From 0 to 1, and always the same for the same things. */
export const draw = (...from: (string | number)[]) =>
  createHash('sha1').update(from.join(' ')).digest().readUInt32BE() / 2 ** 32

export type Line = {
  /** The longest that a call takes on its way there and back. */
  ms: number
  seed: number
}

/**
 * Lets the calls of somebody's pages take their time, as on a phone's line, where answers overtake each other. A call
 * takes as long in every run of the same seed, whatever else is under way.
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
    // It takes effect, also when its page is left meanwhile.
    const response = await route.fetch({ maxRedirects: 0, timeout: 0 }).catch(() => undefined)
    await wait(back)
    await (response ? route.fulfill({ response }) : route.abort()).catch(() => {})
  })
}
