import type { PaymentComponent, PaymentProviderProps } from '@/platform/paymentTypes'

const NO_BANK_CHECK = "Your bank asks for a check that isn't available here. Please use another card."

/** For builds without the provider's SDK: only the app's own card sheet works, and only without a bank check. */
export const CardSheetPayments = ({ onError, children }: PaymentProviderProps) =>
  children({
    componentOf: closeSheet => {
      const component: PaymentComponent = {
        hide: closeSheet,
        handle: () => onError({ errorCode: '', message: NO_BANK_CHECK }, component),
      }
      return component
    },
  })
