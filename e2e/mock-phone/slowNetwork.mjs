import { createHash } from 'node:crypto'
import { setTimeout as wait } from 'node:timers/promises'

const [SHORTEST_MS, LONGEST_MS] = [200, 3000]
const CALLS = /^http:\/\/localhost:4000\/(api|identity)/

/** Delays each request by a pseudo-random time, so that responses overtake each other. */
export const slowNetwork = seed => {
  const made = new Map()
  return async (method, url, signal) => {
    if (!CALLS.test(url)) return
    const call = `${method} ${url}`
    const times = (made.get(call) ?? 0) + 1
    made.set(call, times)
    const drawn = createHash('sha256').update(`${seed} ${call} ${times}`).digest().readUInt32BE()
    await wait(SHORTEST_MS + (drawn % (LONGEST_MS - SHORTEST_MS)), undefined, { signal })
  }
}
