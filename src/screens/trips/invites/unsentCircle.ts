import type { Circle } from '@/services/records/social'
import type { SelectedTrip } from '@/services/records/trips'

type Chosen = Pick<Circle, 'Id' | 'Name' | 'ImageUrl' | 'Members'>

/** The trip with a circle that its planner is about to invite, or with none. Only sending it makes it the trip's. */
export const withCircle = (trip: SelectedTrip, circle?: Chosen): SelectedTrip => ({
  ...trip,
  circleId: circle?.Id ?? null,
  circleName: circle?.Name ?? null,
  circlePhoto: circle ? circle.ImageUrl || '' : null,
  Members: circle?.Members ?? [],
})

/** The trip has a circle that still waits for its invitation. */
export const hasUnsentCircle = ({ circleId, inviteSentToCircleAt }: SelectedTrip) =>
  Boolean(circleId) && !inviteSentToCircleAt
