import { useCircleContext } from '@/services/contexts/CircleContext'

/** The new circle during its creation, else the one whose page is open. */
export const useInvitedCircle = (duringCircleCreation: boolean | undefined) => {
  const { newCircle, currentCircleDetails } = useCircleContext()
  return (duringCircleCreation ? newCircle : currentCircleDetails) ?? undefined
}
