import { View } from 'react-native'

import type { Circle } from '@/services/records/social'
import type { TripPlannerProfile, TripTraveller } from '@/services/records/trips'
import { Text } from '@/ui'

type Props = {
  travelers?: TripTraveller[]
  circleDetail?: Circle
  IsOwner: boolean
  refetch: () => void
  /** Invitations were just sent, and nobody has been told yet. */
  inviteCompleted: boolean
  onInvitesTold: () => void
  plannerProfileInfo?: TripPlannerProfile
}

export const TravelersTab = ({ travelers = [] }: Props) => (
  <View>
    <Text h5>{`Travelers (${travelers.length})`}</Text>
  </View>
)
