import { useNudgeTripTravelersMutation } from '@/services/api/tripsApi'
import type { NudgeType } from '@/services/records/social'
import { showFailure } from '@/services/utils/failure'
import { useSave } from '@/ui/forms/useAction'
import { showDone } from '@/ui/toasts/showDone'

/** Sends a nudge: from the planner to the travellers, or from a traveller to the planner. */
export const useNudge = (tripId: string) => {
  const { save } = useSave()
  const [nudgeTripTravelers] = useNudgeTripTravelersMutation()
  return (nudgeType: NudgeType) =>
    save(() => nudgeTripTravelers({ tripId, body: { nudgeType } }).unwrap(), {
      onDone: () => showDone({ text1: 'Your nudge was sent!' }),
      // The service has no request that tells whether a nudge was sent.
      onFailure: error => showFailure(error, "We can't tell whether your nudge was sent. You can send it again."),
    })
}

export type HandleNudge = ReturnType<typeof useNudge>
