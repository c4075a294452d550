import type { HotelFacility } from '@/services/records/hotels'
import { Text } from '@/ui'

import { HotelInfoCard } from './HotelInfoCard'
import { hotelTimes } from './hotelTimes'

export const HotelPolicy = ({ Facilities }: { Facilities?: HotelFacility[] }) => {
  const { checkIn, checkOut } = hotelTimes(Facilities)
  return (
    <HotelInfoCard title="Policies">
      <Text h6 style={{ fontWeight: '600' }}>
        Check in/out times
      </Text>
      <Text h6_1>{checkIn}</Text>
      <Text h6_1>{checkOut}</Text>
    </HotelInfoCard>
  )
}
