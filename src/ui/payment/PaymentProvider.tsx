import type { ComponentType } from 'react'
import { NativeModules } from 'react-native'

import type { PaymentProviderProps } from '@/platform/paymentTypes'
import { ENVIRONMENT } from '@/services/utils/payments'

import { PlayedPayments } from './PlayedPayments'

// The SDK ends the app when it is loaded without its native half, and the screen when it is given a malformed key.
const isReal = /^[a-z]{4,8}_[a-zA-Z0-9]{8,128}$/.test(ENVIRONMENT.clientKey) && NativeModules.AdyenDropIn != null

/** Lets everything below it take payments. Without a key they are played. */
export const PaymentProvider: ComponentType<PaymentProviderProps> = isReal
  ? // eslint-disable-next-line @typescript-eslint/no-require-imports -- an import would load it always
    (require('./SdkPayments') as typeof import('./SdkPayments')).SdkPayments
  : PlayedPayments
