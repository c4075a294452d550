import { useSyncExternalStore } from 'react'

import { createSignal } from '@/platform/createSignal'
import { onSignOut } from '@/platform/session'

type PaymentStage = 'sending' | 'with the bank' | 'done'

/**
 * True while no other payment may be sent. One may follow during a bank's check, which can stay open for good: the
 * provider doesn't report every bank page that the user leaves.
 */
export const blocksPayments = (stage: PaymentStage | undefined) => stage === 'sending' || stage === 'done'

// Kept outside React: a second press can arrive before the re-render, and a paid booking stays paid when it is reopened.
const stages = new Map<string, PaymentStage>()
const changes = createSignal()
onSignOut(() => stages.clear())

/** The stage of a booking's payment; undefined while none is in progress. */
export const usePaymentStage = (bookingId: string) => {
  const stageNow = () => stages.get(bookingId)
  return {
    stage: useSyncExternalStore(changes.subscribe, stageNow),
    /** The current stage between two renders. */
    stageNow,
    moveTo: (next: PaymentStage | undefined) => {
      if (next) stages.set(bookingId, next)
      else stages.delete(bookingId)
      changes.emit()
    },
  }
}
