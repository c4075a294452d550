import { useState } from 'react'

import { onSignOut } from '@/platform/session'

type PaymentStage = 'sending' | 'with the bank' | 'done'

// Kept outside React: a second press can arrive before the re-render, and a paid booking stays paid when it is reopened.
const stages = new Map<string, PaymentStage>()
onSignOut(() => stages.clear())

/** The stage of a booking's payment; undefined while none is in progress. */
export const usePaymentStage = (bookingId: string) => {
  const [stage, setStage] = useState(() => {
    // The checkout that opened the bank's page was left, and nothing ends this stage any longer.
    if (stages.get(bookingId) === 'with the bank') stages.delete(bookingId)
    return stages.get(bookingId)
  })
  return {
    stage,
    /** The current stage between two renders. */
    stageNow: () => stages.get(bookingId),
    moveTo: (next: PaymentStage | undefined) => {
      if (next) stages.set(bookingId, next)
      else stages.delete(bookingId)
      setStage(next)
    },
  }
}
