import type { ErrorCode, ResultCode } from '@adyen/react-native'
import type { ReactNode } from 'react'

// Types alone come from the payment SDK: a browser can't load it.

/** Answers of the payment service after which the money is on its way. */
export const PAID_RESULTS: readonly string[] = ['Authorised', 'Received', 'Pending'] satisfies `${ResultCode}`[]

/** Error code of a payment that the shopper broke off. */
export const CANCELLED_BY_SHOPPER = 'canceledByShopper' satisfies `${ErrorCode}`

/** A step that the bank asks for, as the payment service sends it. */
export type PaymentAction = { type: string; paymentMethodType: string; [field: string]: unknown }
type SubmittedPayment = { paymentMethod: { type: string; [field: string]: unknown }; returnUrl?: string }
export type PaymentDetails = { details: object; paymentData?: string }
export type PaymentFailure = { errorCode: string; message: string }

/** What shows the payment to the shopper: the provider's own sheet, or one of the app. */
export type PaymentComponent = {
  hide: (success: boolean) => void
  /** Carries out a step that the bank asks for, even when the component is hidden by then. */
  handle: (action: PaymentAction) => void
  /** It has to wait for the answer itself, and says so: only it can take the way back from a bank's page. */
  staysOpen?: boolean
}

export type Payments = {
  /** Opens the provider's sheet, and throws without payment methods. Absent in a build that has no such sheet. */
  startDropIn?: () => void
  /** Gives a sheet of the app's own what the provider's can do. */
  componentOf: (closeSheet: () => void) => PaymentComponent
}

export type PaymentProviderProps = {
  /** `value` in cents. */
  amount: { value: number; currency: string }
  countryCode: string
  /** The service's answer as it comes. */
  paymentMethods?: object
  onSubmit: (payment: SubmittedPayment, component: PaymentComponent) => void
  onAdditionalDetails: (details: PaymentDetails, component: PaymentComponent) => void
  onComplete: (result: unknown, component: PaymentComponent) => void
  onError: (failure: PaymentFailure, component: PaymentComponent) => void
  children: (payments: Payments) => ReactNode
}

/** A component whose sheet is the app's own: it closes before the provider does anything. */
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
