import type { ScreenOf } from '@/platform/screenOf'
import { HotelInfoPage } from '@/screens/stays'
import { Text } from '@/ui'

export const AboutTour: ScreenOf<{ data?: string } | undefined> = ({ route: { params } }) => (
  <HotelInfoPage title="About this tour">
    <Text body_1>{params?.data}</Text>
  </HotelInfoPage>
)
