import { useIsOpen } from '@/platform/useIsOpen'
import { useNudgeTripTravelersMutation } from '@/services/api/tripsApi'
import type { NudgeType } from '@/services/records/social'
import { showFailure } from '@/services/utils/failure'
import { showDone } from '@/ui/toasts/showDone'

/** Reminds the other side of the trip: the planner its travellers, and a traveller the planner. It tells whether it did. */
export const useNudge = (tripId: string) => {
  const isOpen = useIsOpen()
  const [nudgeTripTravelers] = useNudgeTripTravelersMutation()
  // None waits for another: people send several reminders in a row.
  return async (nudgeType: NudgeType) => {
    const { error } = await nudgeTripTravelers({ tripId, body: { nudgeType } })
    if (!isOpen()) return false
    // Nobody can look up whether a nudge without an answer has arrived.
    if (error) showFailure(error, "We can't tell whether your nudge was sent. You can send it again.")
    else showDone({ text1: 'Your nudge was sent!' })
    return !error
  }
}
