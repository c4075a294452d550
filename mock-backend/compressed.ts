import { promisify } from 'node:util'
import { gzip } from 'node:zlib'

import type { MiddlewareHandler } from 'hono'

/** Less than this goes out in one packet anyway. */
const SHORTEST = 1400

/** Sends long answers in the one packed form that all browsers and phones take: lists shrink to a tenth or less. */
export const compressed: MiddlewareHandler = async (c, next) => {
  await next()
  const { status, headers } = c.res
  if (!c.req.header('accept-encoding')?.includes('gzip') || !headers.get('content-type')?.includes('json')) return
  const plain = new Uint8Array(await c.res.arrayBuffer())
  const isLong = plain.length >= SHORTEST
  if (isLong) headers.set('content-encoding', 'gzip')
  headers.append('vary', 'accept-encoding')
  // An answer that is there already would be copied with all that it holds.
  c.res = undefined
  c.res = new Response(isLong ? new Uint8Array(await promisify(gzip)(plain)) : plain, { status, headers })
}
