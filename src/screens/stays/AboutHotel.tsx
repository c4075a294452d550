import type { ScreenOf } from '@/platform/screenOf'
import type { HotelDescription } from '@/services/records/hotels'

import { AboutHotelList } from './AboutHotelList'
import { HotelInfoPage } from './HotelInfoPage'

export const AboutHotel: ScreenOf<{ data: HotelDescription[] }> = ({ route: { params } }) => (
  <HotelInfoPage title="About this hotel">
    <AboutHotelList data={params.data} />
  </HotelInfoPage>
)
