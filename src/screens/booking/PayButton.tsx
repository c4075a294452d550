import { Button } from '@/ui'
import { useAction } from '@/ui/forms/useAction'
import { normalize } from '@/ui/theme'

type Props = {
  /** Runs before any payment sheet opens. When it fails, none does. */
  onPay?: () => Promise<unknown>
  onFailure: (error: unknown) => void
  /** Opens the provider's own sheet. */
  startDropIn: () => void
  showCreditCardModal?: () => void
  isCardPayment?: boolean
  disabled?: boolean
  /** Called by a press on the disabled button: tells what is missing. */
  onRefusedPress?: () => void
  /** A press does nothing while it is false. */
  isValid?: boolean
}

export const PayButton = ({
  onPay,
  onFailure,
  startDropIn,
  showCreditCardModal,
  isCardPayment = false,
  disabled = false,
  onRefusedPress,
  isValid = true,
}: Props) => {
  const { run, isRunning } = useAction()

  const openSheet = () => {
    try {
      if (isCardPayment) showCreditCardModal?.()
      else startDropIn()
    } catch (error) {
      console.warn('Error to start dropin', error)
    }
  }

  const onPayNBook = () => {
    if (isValid) void run(async () => onPay?.(), { onDone: openSheet, onFailure })
  }

  return (
    <Button
      disabled={disabled || isRunning}
      loader={isRunning}
      onPress={onPayNBook}
      onRefusedPress={isRunning ? undefined : onRefusedPress}
      // A spinner alone would leave it smaller.
      style={{ minWidth: normalize(130) }}
      text="Book & Pay"
    />
  )
}
