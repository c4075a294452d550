import type { ErrorCode, ResultCode } from '@adyen/react-native'
import type { ReactNode } from 'react'

// Type imports only: the SDK can't be loaded in browsers.

/** Result codes of a successful payment. */
export const PAID_RESULTS: readonly string[] = ['Authorised', 'Received', 'Pending'] satisfies `${ResultCode}`[]

export const CANCELLED_BY_SHOPPER = 'canceledByShopper' satisfies `${ErrorCode}`

/** The system closed the sheet. */
export const INTERRUPTED = 'interrupted'

/** A further step, such as a bank check, as the payment service sends it. */
export type PaymentAction = { type: string; paymentMethodType: string; [field: string]: unknown }
type SubmittedPayment = { paymentMethod: { type: string; [field: string]: unknown }; returnUrl?: string }
export type PaymentDetails = { details: object; paymentData?: string }
export type PaymentFailure = { errorCode: string; message: string }

/** The sheet in which the shopper pays: the provider's drop-in, or the app's card sheet. */
export type PaymentComponent = {
  hide: (success: boolean) => void
  /** Performs a further step, also after `hide`. */
  handle: (action: PaymentAction) => void
  /** Must stay open until the response, since only the open sheet receives the redirect from a bank's page. */
  staysOpen?: boolean
  /** Apple Pay's sheet tells the user what `hide` says, so it waits for the response. */
  showsOutcome?: boolean
}

export type Payments = {
  /** Opens the provider's sheet, and throws without payment methods. Absent in a build that has no such sheet. */
  startDropIn?: () => void
  /** Lets a sheet of the app perform the provider's further steps. */
  componentOf: (closeSheet: () => void) => PaymentComponent
}

export type PaymentProviderProps = {
  /** `value` in cents. */
  amount: { value: number; currency: string }
  countryCode: string
  /** The service's response as received. */
  paymentMethods?: object
  onSubmit: (payment: SubmittedPayment, component: PaymentComponent) => void
  onAdditionalDetails: (details: PaymentDetails, component: PaymentComponent) => void
  onComplete: (result: unknown, component: PaymentComponent) => void
  onError: (failure: PaymentFailure, component: PaymentComponent) => void
  children: (payments: Payments) => ReactNode
}

/** Closes the app's own sheet before the provider opens one. */
export const behindSheet = ({ hide, handle }: PaymentComponent, closeSheet: () => void): PaymentComponent => ({
  hide: success => {
    closeSheet()
    hide(success)
  },
  handle: action => {
    closeSheet()
    handle(action)
  },
})
