import type { EntityType, FlightEntity, TripEntities, TripEntity } from '@/services/records/trips'

/** An itinerary is named by its flights, one of each leg. */
const itineraryId = ({ flightsOptions }: Partial<FlightEntity>) =>
  flightsOptions?.legs.flatMap(({ selectedFlights }) => selectedFlights[0]?.flightId || []).join('_') || undefined

const ids: { [Type in EntityType]: (entity: Partial<TripEntities[Type]>) => string | number | undefined } = {
  stays: ({ ID }) => ID,
  flight: itineraryId,
  activity: ({ productCode }) => productCode,
  car: ({ Id }) => Id,
}

/** The id under which trips hold an offer. An offer of another kind has none. */
export const getEntityId = (entity: Partial<TripEntity>, entityType: EntityType) =>
  (ids[entityType] as ((entity: Partial<TripEntity>) => string | number | undefined) | undefined)?.(entity)
