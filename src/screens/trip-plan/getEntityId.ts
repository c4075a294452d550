import type { EntityType, FlightEntity, TripEntities, TripEntity } from '@/services/records/trips'

/** The ids of the first chosen flight of each leg, joined by "_". */
const itineraryId = ({ flightsOptions }: Partial<FlightEntity>) =>
  flightsOptions?.legs.flatMap(({ selectedFlights }) => selectedFlights[0]?.flightId || []).join('_') || undefined

const ids: { [Type in EntityType]: (entity: Partial<TripEntities[Type]>) => string | number | undefined } = {
  stays: ({ ID }) => ID,
  flight: itineraryId,
  activity: ({ productCode }) => productCode,
  car: ({ Id }) => Id,
}

/** The id under which trips save an offer; undefined for other entity types. */
export const getEntityId = (entity: Partial<TripEntity>, entityType: EntityType) =>
  (ids[entityType] as ((entity: Partial<TripEntity>) => string | number | undefined) | undefined)?.(entity)
