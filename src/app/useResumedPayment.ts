import { useEffect, useState } from 'react'

import { pushScreen } from '@/platform/navigation'
import { useOwnTurn } from '@/platform/ownTurn'
import { tellLatePayments } from '@/services/api/tellLatePayments'
import { type UnsettledPayment, unsettledPayments } from '@/services/storage/paymentBook'

/**
 * Opens the checkout again that was closed before its payment's answer came, and tells people what became of earlier
 * payments.
 */
export const useResumedPayment = (userId: string | undefined) => {
  const [awaited, setAwaited] = useState<UnsettledPayment>()
  useEffect(() => {
    if (!userId) return
    let isOpen = true
    void unsettledPayments(userId).then(payments => {
      if (isOpen) setAwaited(payments.findLast(({ isTold }) => !isTold))
    })
    void tellLatePayments(userId)
    return () => {
      isOpen = false
    }
  }, [userId])

  useOwnTurn(awaited !== undefined, () => {
    if (awaited) pushScreen('ExploreStack', { screen: awaited.screen, params: { BookingId: awaited.bookingId } })
    setAwaited(undefined)
  })
}
