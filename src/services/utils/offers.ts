import flightPicture from '@assets/pictures/FlightBooked.webp'
import type { ImageSourcePropType } from 'react-native'

import type { EntityType, TripEntities, TripEntity, TripPlanItem, WishlistItem } from '@/services/records/trips'

import { flightRoute } from './flightRoute'

type Offer = {
  kind: 'Stay' | 'Flight' | 'Activity' | 'Car'
  name: string
  picture?: ImageSourcePropType | string
  from?: string | null
  to?: string | null
  /** In US dollars: the total for stays and cars, per person for others. */
  price: number
}

const offers: { [Type in EntityType]: (entity: TripEntities[Type]) => Offer } = {
  stays: ({ DisplayName, DefaultImage, LowestPackagePrice, searchRequest }) => ({
    kind: 'Stay',
    name: DisplayName,
    picture: DefaultImage?.FullSize,
    from: searchRequest?.CheckInDate,
    to: searchRequest?.CheckOutDate,
    price: LowestPackagePrice,
  }),
  flight: ({ flightsOptions: { allSegments, legs }, pricingInfo }) => ({
    kind: 'Flight',
    name: flightRoute(allSegments),
    picture: flightPicture,
    from: legs[0]?.departureDatetime,
    to: legs.length > 1 ? legs.at(-1)?.departureDatetime : undefined,
    price: pricingInfo.farePerPerson,
  }),
  activity: ({ title, images, searchRequest, pricing }) => ({
    kind: 'Activity',
    name: title,
    picture: images[0]?.variants[0]?.url,
    from: searchRequest.startDate,
    to: searchRequest.endDate,
    price: pricing.summary.fromPrice,
  }),
  car: ({ Name, Logo, Rates, searchRequest }) => {
    const { from, to } = searchRequest.date || {}
    return { kind: 'Car', name: Name, picture: Logo, from, to, price: Rates[0]?.Total ?? 0 }
  },
}

export const offerOf = ({ EntityType, EntityInfo }: WishlistItem | TripPlanItem) =>
  (offers[EntityType] as (entity: TripEntity) => Offer)(EntityInfo)
