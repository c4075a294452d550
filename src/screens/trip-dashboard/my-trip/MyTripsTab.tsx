import { View } from 'react-native'

import { Text } from '@/ui'

export const MyTripsTab = ({ tripId }: { tripId: string }) => (
  <View key={tripId}>
    <Text h5>My Trip</Text>
  </View>
)
