import type { ScreenOf } from '@/platform/screenOf'

import { AmenitiesList, type Amenity } from './AmenitiesList'
import { HotelInfoPage } from './HotelInfoPage'

/** Amenities of a hotel or of a room. */
export const Amenities: ScreenOf<{ data: Amenity[] }> = ({ route: { params } }) => (
  <HotelInfoPage title="Amenities">
    <AmenitiesList data={params.data} />
  </HotelInfoPage>
)
