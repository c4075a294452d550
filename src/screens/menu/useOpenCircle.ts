import { openScreen } from '@/platform/navigation'
import { useCircleContext } from '@/services/contexts/CircleContext'

export const useOpenCircle = () => {
  const { circles, setCurrentCircleDetails } = useCircleContext()
  return (circleId: string) => {
    const circle = circles?.Records.find(({ Id }) => Id === circleId)
    if (circle) setCurrentCircleDetails(circle)
    openScreen('CirclesStack', { screen: 'CircleDetails', params: { circleId } })
  }
}
