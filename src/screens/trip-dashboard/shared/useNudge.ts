import { useNudgeTripTravelersMutation } from '@/services/api/tripsApi'
import type { NudgeType } from '@/services/records/social'
import { showFailure } from '@/services/utils/failure'
import { useSave } from '@/ui/forms/useAction'
import { showDone } from '@/ui/toasts/showDone'

/** Reminds the other side of the trip: the planner its travellers, and a traveller the planner. */
export const useNudge = (tripId: string) => {
  const { save } = useSave()
  const [nudgeTripTravelers] = useNudgeTripTravelersMutation()
  return (nudgeType: NudgeType) =>
    save(() => nudgeTripTravelers({ tripId, body: { nudgeType } }).unwrap(), {
      onDone: () => showDone({ text1: 'Your nudge was sent!' }),
      // Nobody can look up whether a nudge without an answer has arrived.
      onFailure: error => showFailure(error, "We can't tell whether your nudge was sent. You can send it again."),
    })
}

export type HandleNudge = ReturnType<typeof useNudge>
