import { openScreen } from '@/platform/navigation'

export const openCircle = (circleId: string) =>
  openScreen('CirclesStack', { screen: 'CircleDetails', params: { circleId } })
