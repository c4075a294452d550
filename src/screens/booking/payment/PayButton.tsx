import { StyleSheet } from 'react-native'

import { Button, Text } from '@/ui'
import { normalize } from '@/ui/theme'

import { checkoutStyles } from '../checkoutStyles'
import type { usePayment } from './usePayment'

type Props = Pick<ReturnType<typeof usePayment>, 'prepare' | 'isPreparing'> & {
  /** Runs before a payment sheet opens; none opens when it fails. */
  onPay?: () => Promise<unknown>
  onFailure: (error: unknown) => void
  /** Absent in a build without the provider's sheet. */
  startDropIn?: () => void
  showCreditCardModal?: () => void
  isCardPayment?: boolean
  disabled?: boolean
  /** A press has no effect while false. */
  isValid?: boolean
}

const tryToOpen = (openSheet: () => void) => {
  try {
    openSheet()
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
  const openSheet = isCardPayment ? showCreditCardModal : startDropIn
  const onPayNBook = () => {
    if (isValid && openSheet) void prepare(async () => onPay?.(), { onDone: () => tryToOpen(openSheet), onFailure })
  }

  return (
    <>
      <Button
        disabled={disabled || isPreparing || !openSheet}
        fullWidth
        loader={isPreparing}
        onPress={onPayNBook}
        text="Book & Pay"
      />
      {openSheet ? null : (
        <Text body_2 style={[checkoutStyles.required, styles.unavailable]}>
          Payments aren&apos;t available in this build.
        </Text>
      )}
    </>
  )
}

// Wraps under the button, so that the price keeps its line.
const styles = StyleSheet.create({ unavailable: { maxWidth: normalize(130), textAlign: 'center' } })
