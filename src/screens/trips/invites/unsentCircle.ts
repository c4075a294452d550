import type { Circle } from '@/services/records/social'
import type { SelectedTrip } from '@/services/records/trips'

type Chosen = Pick<Circle, 'Id' | 'Name' | 'ImageUrl' | 'Members'>

/** Trip with the chosen circle, or without one. Saved only when the invitations are sent. */
export const withCircle = (trip: SelectedTrip, circle?: Chosen): SelectedTrip => ({
  ...trip,
  circleId: circle?.Id ?? null,
  circleName: circle?.Name ?? null,
  circlePhoto: circle ? circle.ImageUrl || '' : null,
  Members: circle?.Members ?? [],
})

/** True if the trip's circle hasn't been invited yet. */
export const hasUnsentCircle = ({ circleId, inviteSentToCircleAt }: SelectedTrip) =>
  Boolean(circleId) && !inviteSentToCircleAt
