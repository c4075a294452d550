import type { ScreenOf } from '@/platform/screenOf'

import { AmenitiesList, type Amenity } from './AmenitiesList'
import { HotelInfoPage } from './HotelInfoPage'

/** Of a hotel or of one of its rooms. */
export const Amenities: ScreenOf<{ data: Amenity[] }> = ({ route: { params } }) => (
  <HotelInfoPage title="Amenities">
    <AmenitiesList data={params.data} />
  </HotelInfoPage>
)
