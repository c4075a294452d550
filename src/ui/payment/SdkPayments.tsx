import {
  AdyenAction,
  AdyenCheckout,
  AdyenDropIn,
  type Configuration,
  type PaymentMethodsResponse,
  useAdyenCheckout,
} from '@adyen/react-native'
import { type RefObject, useLayoutEffect, useRef } from 'react'
import { AppRegistry, Platform } from 'react-native'

import {
  behindSheet,
  INTERRUPTED,
  type PaymentComponent,
  type PaymentDetails,
  type PaymentProviderProps,
} from '@/platform/paymentTypes'
import { waitForForeground } from '@/platform/waitForForeground'
import { defaultPaymentConfiguration, ENVIRONMENT } from '@/services/utils/payments'

const isAndroid = Platform.OS === 'android'

// Android pauses timers, and with them request timeouts, while the provider's activity covers the app, unless a headless
// task runs. The SDK starts and ends this one together with its sheet.
if (isAndroid) AppRegistry.registerHeadlessTask('ADYEN_DROPIN_TASK', () => () => new Promise(() => undefined))

/** The message of Android's sheet when the user returns by the app's icon, which closes it. */
const NO_RESULT = 'DropIn result is null'

/** What a checkout shows natively. */
type Shown = RefObject<'drop-in' | 'action' | undefined>

/** Of the checkout that showed something last: all mounted checkouts share one native sheet and receive its events. */
let lastShown: Shown | undefined

const show = (shown: Shown, what: Shown['current']) => {
  if (lastShown) lastShown.current = undefined
  lastShown = shown
  shown.current = what
}

/** Payments through the provider's own sheet, with cards and the phone's wallet. */
export const SdkPayments = (props: PaymentProviderProps) => {
  const { amount, countryCode, paymentMethods, children } = props
  const { clientKey, environment, returnUrl, applepayMerchantID } = ENVIRONMENT
  const config: Configuration = {
    clientKey,
    // Google Pay uses the same environment.
    environment: environment as Configuration['environment'],
    returnUrl,
    amount,
    countryCode,
    card: { showStorePaymentField: true, addressVisibility: 'full', holderNameRequired: true },
    applepay: { merchantID: applepayMerchantID, merchantName: defaultPaymentConfiguration.merchantName },
  }

  // Callbacks can run many renders later.
  const latest = useRef(props)
  useLayoutEffect(() => {
    latest.current = props
  })
  const shown: Shown = useRef(undefined)
  const isOpener = () => shown.current === 'drop-in'
  const component: PaymentComponent = {
    get staysOpen() {
      return isAndroid && shown.current === 'drop-in'
    },
    hide: success => {
      // Android reports a sheet that was hidden without success as another failure.
      if (shown.current === 'drop-in') AdyenDropIn.hide(isAndroid || success)
      if (shown.current === 'action') AdyenAction.hide(success)
      shown.current = undefined
    },
    handle: async action => {
      if (shown.current === 'drop-in') return AdyenDropIn.handle(action)
      // The SDK refuses actions while the app is in the background.
      await waitForForeground()
      // On iOS a hidden drop-in ignores actions, and the app's card sheet has no drop-in.
      show(shown, 'action')
      try {
        const details = (await AdyenAction.handle(action, config)) as PaymentDetails
        latest.current.onAdditionalDetails(details, component)
      } catch (error) {
        const { code, message } = error as { code: string; message: string }
        latest.current.onError({ errorCode: code, message }, component)
      }
    },
  }

  return (
    <AdyenCheckout
      config={config}
      onAdditionalDetails={details => {
        if (isOpener()) latest.current.onAdditionalDetails(details as PaymentDetails, component)
      }}
      onComplete={result => {
        if (isOpener()) latest.current.onComplete(result, component)
      }}
      onError={failure => {
        const errorCode = failure.message === NO_RESULT ? INTERRUPTED : failure.errorCode
        if (isOpener()) latest.current.onError({ ...failure, errorCode }, component)
      }}
      onSubmit={payment => {
        if (!isOpener()) return
        const showsOutcome = payment.paymentMethod.type === 'applepay'
        latest.current.onSubmit(payment, showsOutcome ? { ...component, showsOutcome } : component)
      }}
      paymentMethods={paymentMethods as PaymentMethodsResponse | undefined}
    >
      <DropIn component={component} onStart={() => show(shown, 'drop-in')}>
        {children}
      </DropIn>
    </AdyenCheckout>
  )
}

type DropInProps = Pick<PaymentProviderProps, 'children'> & { component: PaymentComponent; onStart: () => void }

const DropIn = ({ component, onStart, children }: DropInProps) => {
  const { start } = useAdyenCheckout()
  return children({
    startDropIn: () => {
      start('dropin')
      onStart()
    },
    componentOf: closeSheet => behindSheet(component, closeSheet),
  })
}
