import type { Context } from 'hono'

/**
 * Saved offers hold whole addresses of their pictures. Those of the sample data can't: they were written before
 * anybody knew under which address the backend would run.
 */
export const withPictures = <T>(c: Context, offers: T): T => {
  const { origin } = new URL(c.req.url)
  const text = JSON.stringify(offers)
    .replaceAll('"public/samples/', `"${origin}/photos/public/samples/`)
    .replaceAll('"rental-logos/', `"${origin}/rental-logos/`)
  return JSON.parse(text)
}
