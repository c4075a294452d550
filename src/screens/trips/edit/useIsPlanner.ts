import { useAuthContext } from '@/services/contexts/AuthContext'
import { useAppSelector } from '@/services/store/hooks'

export const useIsPlanner = () => {
  const userId = useAuthContext().auth.user?.userId
  const plannerId = useAppSelector(({ trips }) => trips.selectedTrip.planner?.plannerId)
  return Boolean(userId) && userId === plannerId
}
