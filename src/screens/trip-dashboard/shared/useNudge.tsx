import { useNudgeTripTravelersMutation } from '@/services/api/tripsApi'
import type { NudgeType } from '@/services/records/social'
import { useAction } from '@/ui/forms/useAction'
import { showDone } from '@/ui/toasts/showDone'

/** Reminds the other side of the trip: the planner its travellers, and a traveller the planner. */
export const useNudge = (tripId: string) => {
  const [nudgeTripTravelers] = useNudgeTripTravelersMutation()
  const { run } = useAction()
  return (nudgeType: NudgeType) =>
    void run(() => nudgeTripTravelers({ tripId, body: { nudgeType } }).unwrap(), {
      onDone: () => showDone({ text1: 'Your nudge was sent!' }),
    })
}
