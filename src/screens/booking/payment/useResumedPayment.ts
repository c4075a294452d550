import { useEffect, useState } from 'react'

import { pushScreen } from '@/platform/navigation'
import { useOpenWhenIdle } from '@/platform/openWhenIdle'
import { useRefreshSignal } from '@/platform/useRefresh'

import { reportSettledPayments } from './reportSettledPayments'
import { setPaymentStatus, type UnsettledPayment, unsettledPayments } from './unsettledPayments'

/**
 * Reopens the screen that waited for a payment's outcome when the app was closed, and reports the outcome of earlier
 * payments, also on each return to the app.
 */
export const useResumedPayment = (userId: string | undefined) => {
  const [awaited, setAwaited] = useState<UnsettledPayment>()
  useEffect(() => {
    if (!userId) return
    let isOpen = true
    const resume = async () => {
      const payments = await unsettledPayments(userId)
      if (!isOpen) return
      const waiting = payments.filter(({ status }) => status === 'sent' || status === 'paid')
      setAwaited(waiting.pop())
      // No screen is reopened for the others, so alerts report them.
      for (const { bookingId, status } of waiting)
        await setPaymentStatus(userId, bookingId, status === 'sent' ? 'unknown' : 'left')
      await reportSettledPayments(userId)
    }
    void resume()
    return () => {
      isOpen = false
    }
  }, [userId])

  useRefreshSignal(() => {
    if (userId) void reportSettledPayments(userId)
  })

  useOpenWhenIdle(awaited !== undefined, () => {
    if (awaited) {
      const { status, bookingId, checkout, confirmation } = awaited
      const screen = status === 'paid' ? confirmation : checkout
      pushScreen('ExploreStack', { screen, params: { BookingId: bookingId } })
    }
    setAwaited(undefined)
  })
}
