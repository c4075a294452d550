import { z } from 'zod'

import type { EntityType, Place, TripEntities } from '@/services/records/trips'

import { isDrawable } from './drawable'
import { withOwnPictures } from './withPictures'

const words = z.string().nullish()

// Offers and places are stored as sent, but their texts must be texts, since all travellers render them.

export const sentOffer = <Type extends EntityType>(type: Type) =>
  z
    .looseObject({}, 'Please choose an offer.')
    .refine(offer => isDrawable(type, offer), 'Please choose an offer.')
    .transform(withOwnPictures) as unknown as z.ZodType<TripEntities[Type]>

const component = z.looseObject({ long_name: words, short_name: words, types: z.array(z.string()).nullish() })

export const sentPlace = z.looseObject({
  place_id: words,
  name: words,
  formatted_address: words,
  vicinity: words,
  address_components: z.array(component).nullish(),
}) as unknown as z.ZodType<Place>
