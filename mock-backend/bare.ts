import type { MiddlewareHandler } from 'hono'

/** Fields that a response may lack, each with the field that holds its record where the name alone is ambiguous. */
const OPTIONAL = new Set([
  ...['profileInfo', 'circlePhoto', 'isFromCircle', 'Invitations.Email', 'Invitations.ImageUrl', 'ActiveTrips', 'Deal'],
  ...['avatarUrl', 'joinedAt', 'birthdate', 'CreatedByName', 'TotalRecords'],
  ...[
    'Reviews',
    'TripAdvisor',
    'hotelImages',
    'PropertyCategory',
    'PointOfInterests',
    'Facilities',
    'State',
    'ZipCode',
  ],
  ...['SupplierName', 'RoomBasis', 'BedType', 'Amenities', 'Descriptions', 'geoLocationInfo', 'radiusInMeters'],
  ...['layoverDescription', 'airlinesWithLowestPrice', 'lowestPriceByStops', 'legDetails', 'baggages'],
  ...['carSpecs', 'SippOptions', 'BasicList', 'InclusiveList', 'Policies', 'Restrictions'],
  ...['flags', 'tagDetails', 'inclusions', 'exclusions', 'additionalInfo', 'supplier', 'ticketInfo'],
  ...['startAge', 'endAge', 'languageGuides.type', 'filters.pricing'],
  'cancelDetails',
])

/** Without these, null and absent differ. */
const NULLABLE = new Set(['ChildrenCount', 'IsGoing', 'IsOwnerGoing'])

/** Values that the documentation allows but this backend doesn't use otherwise. */
const changed: Partial<Record<string, (value: unknown) => unknown>> = {
  BookingStatus: status => (status === 'PENDING' ? 'PROCESSING' : status),
  RelationshipType: level => (level === 'high' ? undefined : level),
  facilityId: Number,
  'pricingInfo.allSegments': segments => JSON.stringify(segments),
}

const isEmpty = (value: unknown) =>
  value === undefined ||
  value === null ||
  value === '' ||
  (typeof value === 'object' && Object.keys(value).length === 0)

const reduce = (value: unknown, holder = ''): unknown => {
  if (Array.isArray(value)) return value.map(entry => reduce(entry, holder))
  if (typeof value !== 'object' || value === null) return value
  const fields = Object.entries(value)
    .filter(([name]) => !OPTIONAL.has(name) && !OPTIONAL.has(`${holder}.${name}`))
    .map(([name, inner]) => {
      const change = changed[name] ?? changed[`${holder}.${name}`]
      return [name, reduce(change ? change(inner) : inner, name)] as const
    })
  return Object.fromEntries(fields.filter(([name, inner]) => NULLABLE.has(name) || !isEmpty(inner)))
}

/** Reduces each response to its required fields; an empty result becomes an empty body. */
export const bareResponses: MiddlewareHandler = async (c, next) => {
  await next()
  const { status, headers } = c.res
  if (!c.res.ok || !headers.get('content-type')?.includes('json')) return
  const bare = reduce(await c.res.json())
  c.res = undefined
  c.res = new Response(isEmpty(bare) ? '' : JSON.stringify(bare), { status, headers })
}
