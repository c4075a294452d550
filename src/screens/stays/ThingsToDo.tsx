import { View } from 'react-native'

import type { ScreenOf } from '@/platform/screenOf'
import type { PointOfInterest } from '@/services/records/hotels'

import type { HotelPosition } from './distances'
import { HotelInfoPage } from './HotelInfoPage'
import { ThingsToDoList } from './ThingsToDoList'

type Params = { data: PointOfInterest[]; coordinates: HotelPosition }

export const ThingsToDo: ScreenOf<Params> = ({ route: { params } }) => (
  <HotelInfoPage edge="shadow" title="Things to do in this area">
    <View>
      <ThingsToDoList coordinates={params.coordinates} data={params.data} />
    </View>
  </HotelInfoPage>
)
