import { useState } from 'react'

import { onSignOut } from '@/platform/session'

type PaymentStage = 'sending' | 'with the bank' | 'paid'

// It stands outside of the screens: a second press can come before the next drawing, and a paid booking stays paid
// whatever is opened again.
const stages = new Map<string, PaymentStage>()
onSignOut(() => stages.clear())

/** How far the payment of a booking is; nothing while there is none. */
export const usePaymentStage = (bookingId: string) => {
  const [stage, setStage] = useState(() => stages.get(bookingId))
  return {
    stage,
    /** The same for what happens between two drawings. */
    stageNow: () => stages.get(bookingId),
    moveTo: (next: PaymentStage | undefined) => {
      if (next) stages.set(bookingId, next)
      else stages.delete(bookingId)
      setStage(next)
    },
  }
}
