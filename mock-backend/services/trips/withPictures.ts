import type { Context } from 'hono'

const own = /^(?:https?:\/\/[^/?#]+\/(?:photos\/)?)?((?:public\/samples|rental-logos)\/[\w-]+\.\w+)$/

const ownPicture = (address: unknown) => own.exec(String(address))?.[1] ?? ''

const pictureFields = new Set(['FullSize', 'ImageUrl', 'url', 'Logo'])

/**
 * An offer as it is kept: with the paths of our own pictures, whatever address the backend has by then, and without
 * others. Everybody on the trip loads them, which would tell a stranger's server who looks at it.
 */
export const withOwnPictures = <Offer>(offer: Offer): Offer =>
  JSON.parse(
    JSON.stringify(offer, (field, value: unknown) => {
      if (field === 'hotelImages' && Array.isArray(value)) return value.map(ownPicture)
      return pictureFields.has(field) && typeof value === 'string' ? ownPicture(value) : value
    }),
  )

/** Kept offers with the addresses under which whoever asks can open their pictures. */
export const withPictures = <T>(c: Context, offers: T): T => {
  const { origin } = new URL(c.req.url)
  const text = JSON.stringify(offers)
    .replaceAll('"public/samples/', `"${origin}/photos/public/samples/`)
    .replaceAll('"rental-logos/', `"${origin}/rental-logos/`)
  return JSON.parse(text)
}
