import type { Context } from 'hono'

const own = /^(?:https?:\/\/[^/?#]+\/(?:photos\/)?)?((?:public\/samples|rental-logos)\/[\w-]+\.\w+)$/

const ownPicture = (address: unknown) => own.exec(String(address))?.[1] ?? ''

const pictureFields = new Set(['FullSize', 'ImageUrl', 'url', 'Logo'])

/**
 * Replaces image URLs by stored paths, which don't depend on the host, and drops external ones: all travellers load
 * them, which would reveal them to a foreign server.
 */
export const withOwnPictures = <Offer>(offer: Offer): Offer =>
  JSON.parse(
    JSON.stringify(offer, (field, value: unknown) => {
      if (field === 'hotelImages' && Array.isArray(value)) return value.map(ownPicture)
      return pictureFields.has(field) && typeof value === 'string' ? ownPicture(value) : value
    }),
  )

/** Adds image URLs for the host that the client uses. */
export const withPictures = <T>(c: Context, offers: T): T => {
  const { origin } = new URL(c.req.url)
  const text = JSON.stringify(offers)
    .replaceAll('"public/samples/', `"${origin}/photos/public/samples/`)
    .replaceAll('"rental-logos/', `"${origin}/rental-logos/`)
  return JSON.parse(text)
}
