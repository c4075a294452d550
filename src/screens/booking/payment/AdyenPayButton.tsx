import { useRef } from 'react'

import { defaultPaymentConfiguration } from '@/services/utils/payments'
import { PaymentProvider } from '@/ui/payment/PaymentProvider'
import type { SheetRef } from '@/ui/sheets/BottomSheetModal'

import { CreditCardModal } from '../card/CreditCardModal'
import { cardPaymentOf } from '../card/cardPayment'
import { BookingModal } from './BookingModal'
import { PayButton } from './PayButton'
import { amountInCents } from './payableAmount'
import type { usePayment } from './usePayment'

type Payment = ReturnType<typeof usePayment>

type Props = Pick<
  Payment,
  | 'paymentMethods'
  | 'prepare'
  | 'isPreparing'
  | 'didOpen'
  | 'didSubmit'
  | 'didProvide'
  | 'didComplete'
  | 'didFail'
  | 'isLoadingPaymentMethods'
> &
  Partial<Pick<Payment, 'isLoading' | 'isModalVisible' | 'isErrorModalVisible' | 'didShowError'>> & {
    booking: Payment['bookingData']
    payButtonDisabled?: boolean
    /** A press has no effect while false. */
    isValid?: boolean
    /** Opens the app's own card sheet instead of the provider's drop-in. */
    isCardPayment?: boolean
    /** Runs before a payment sheet opens; none opens when it fails. */
    beforePayTrigger?: () => Promise<unknown>
  }

/** The "Book & Pay" button with its sheets and modals. */
export const AdyenPayButton = ({
  booking,
  paymentMethods,
  prepare,
  isPreparing,
  didOpen,
  didSubmit,
  didProvide,
  didComplete,
  didFail,
  isLoadingPaymentMethods,
  isLoading = false,
  isModalVisible,
  isErrorModalVisible,
  didShowError,
  payButtonDisabled = false,
  isValid = true,
  isCardPayment = false,
  beforePayTrigger,
}: Props) => {
  const cardSheet = useRef<SheetRef>(null)
  const disabled = isLoadingPaymentMethods || isLoading || payButtonDisabled

  return (
    <>
      <PaymentProvider
        amount={amountInCents(booking)}
        countryCode={defaultPaymentConfiguration.countryCode}
        onAdditionalDetails={didProvide}
        onComplete={didComplete}
        onError={didFail}
        onSubmit={didSubmit}
        paymentMethods={paymentMethods.paymentMethods}
      >
        {payments => {
          const component = payments.componentOf(() => cardSheet.current?.close())
          const opening = (openSheet: () => void) => () => {
            didOpen(component)
            openSheet()
          }
          return (
            <>
              <PayButton
                disabled={disabled}
                isCardPayment={isCardPayment}
                isPreparing={isPreparing}
                isValid={isValid}
                onFailure={error => didFail(error as object)}
                onPay={beforePayTrigger}
                prepare={prepare}
                showCreditCardModal={opening(() => cardSheet.current?.present())}
                startDropIn={payments.startDropIn && opening(payments.startDropIn)}
              />
              <CreditCardModal
                disabled={disabled}
                onPay={card => didSubmit(cardPaymentOf(card), component)}
                ref={cardSheet}
              />
            </>
          )
        }}
      </PaymentProvider>
      <BookingModal
        didShowError={didShowError}
        isErrorModalVisible={isErrorModalVisible}
        isModalVisible={isModalVisible}
      />
    </>
  )
}
