import { useCircleContext } from '@/services/contexts/CircleContext'

/** The circle that the invitations are for: the one being made, or the one whose page they were started from. */
export const useInvitedCircle = (duringCircleCreation: boolean | undefined) => {
  const { newCircle, currentCircleDetails } = useCircleContext()
  return (duringCircleCreation ? newCircle : currentCircleDetails) ?? undefined
}
