import { z } from 'zod'

import type { EntityType, Place, TripEntities } from '@/services/records/trips'

import { withOwnPictures } from './withPictures'

const words = z.string().nullish()

// Offers and places are kept as they come. But everybody on the trip draws them, so no text of theirs may be anything else.

const offerOf = (texts: z.ZodRawShape) => z.looseObject(texts, 'Please choose an offer.').transform(withOwnPictures)

const city = { CityName: words, CountryName: words, CountryCode: words }
const offers: Record<EntityType, z.ZodType> = {
  stays: offerOf({ DisplayName: words, Address: words, PropertyCategory: words, ...city }),
  flight: offerOf({}),
  activity: offerOf({ productCode: words, title: words }),
  car: offerOf({ Name: words, Class: words, Operator: z.looseObject({ Name: words, Logo: words }).nullish() }),
}

export const sentOffer = <Type extends EntityType>(type: Type) => offers[type] as z.ZodType<TripEntities[Type]>

const component = z.looseObject({ long_name: words, short_name: words, types: z.array(z.string()).nullish() })

export const sentPlace = z.looseObject({
  place_id: words,
  name: words,
  formatted_address: words,
  vicinity: words,
  address_components: z.array(component).nullish(),
}) as unknown as z.ZodType<Place>
