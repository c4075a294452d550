import { Button } from '@/ui'

import type { usePayment } from './usePayment'

type Props = Pick<ReturnType<typeof usePayment>, 'prepare' | 'isPreparing'> & {
  /** Runs before any payment sheet opens. When it fails, none does. */
  onPay?: () => Promise<unknown>
  onFailure: (error: unknown) => void
  startDropIn: () => void
  showCreditCardModal?: () => void
  isCardPayment?: boolean
  disabled?: boolean
  /** A press does nothing while it is false. */
  isValid?: boolean
}

const tryToOpen = (openSheet?: () => void) => {
  try {
    openSheet?.()
  } catch (error) {
    console.warn('Error to start dropin', error)
  }
}

export const PayButton = ({
  prepare,
  isPreparing,
  onPay,
  onFailure,
  startDropIn,
  showCreditCardModal,
  isCardPayment = false,
  disabled = false,
  isValid = true,
}: Props) => {
  const openSheet = () => tryToOpen(isCardPayment ? showCreditCardModal : startDropIn)

  const onPayNBook = () => {
    if (isValid) void prepare(async () => onPay?.(), { onDone: openSheet, onFailure })
  }

  return (
    <Button disabled={disabled || isPreparing} fullWidth loader={isPreparing} onPress={onPayNBook} text="Book & Pay" />
  )
}
