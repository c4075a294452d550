/*
 * Checks and converts the bodies of hotel requests. The schemas share the fields of a stay, and
 * the number schemas for ids and coordinates also accept numeric strings. Field names, including
 * their odd spellings and capitals, are what clients send and must stay.
 */
import { z } from 'zod'

/**
 * At most nine rooms with one to nine adults each; children are given by age, up to 17.
 */
const rooms = z
  .array(
    z.object({
      AdultsCount: z.number().int().min(1).max(9),
      KidsAges: z.array(z.number().int().min(0).max(17)).max(9).optional(),
    }),
  )
  .max(9)

/**
 * Plain fields rather than a schema, so that each request can spread them into its own object.
 */
export const stay = { CheckInDate: z.string().optional(), CheckOutDate: z.string().optional(), Rooms: rooms.optional() }

const id = z.coerce.number().int()

const latitude = z.coerce.number().min(-90).max(90)
const longitude = z.coerce.number().min(-180).max(180)

/**
 * Facility ids become strings here, as hotels store them.
 */
const filter = z.object({
  hotelName: z.string().optional(),
  priceRangeFilter: z.object({ minPrice: z.number(), maxPrice: z.number() }).optional(),
  propertyCategoryFilters: z.array(z.string()).optional(),
  facilitisFilter: z.array(z.coerce.string()).optional(),
  locationIdFilter: z.array(id).optional(),
  ratingFilter: z.array(z.number()).optional(),
  trustYouFilter: z.array(z.enum(['EXCELLENT', 'GOOD', 'FAIR', 'POOR'])).optional(),
})

/**
 * Pages count from 0. A theme of null becomes undefined, so later code has one case for "no
 * theme".
 */
export const searchRequest = z.object({
  ...stay,
  page: z.number().int().min(0).default(0),
  locationPoint: z.object({ Lat: latitude, Lng: longitude }).optional(),
  Name: z.string().optional(),
  Budget: z.enum(['BUDGET', 'COMFORT', 'LUXURY']).nullish(),
  themeId: id.nullish().transform(theme => theme ?? undefined),
  cityId: id.optional(),
  destinationId: id.optional(),
  Destination: z.object({ cityId: id.optional(), text: z.string().optional() }).optional(),
  filter: filter.optional(),
  sortBy: z.enum(['price', 'rating', 'name']).optional(),
  sortOrder: z.enum(['asc', 'desc']).optional(),
})

export const areaRequest = z.object({ ...stay, Region: z.string(), themeId: id.nullish() })

export const detailsRequest = z.object({ ...stay, HotelId: id })

/**
 * Differs from `detailsRequest` only in the lower-case `hotelId`.
 */
export const oldDetailsRequest = z.object({ ...stay, hotelId: id })
