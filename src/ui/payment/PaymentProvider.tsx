import type { ComponentType } from 'react'
import { NativeModules } from 'react-native'

import type { PaymentProviderProps } from '@/platform/paymentTypes'
import { settings } from '@/platform/settings'
import { ENVIRONMENT } from '@/services/utils/payments'

import { CardSheetPayments } from './CardSheetPayments'
import { MockPayments } from './MockPayments'

// The SDK throws on import without its native half, and on render with a malformed key.
const hasSdk = /^[a-z]{4,8}_[a-zA-Z0-9]{8,128}$/.test(ENVIRONMENT.clientKey) && NativeModules.AdyenDropIn != null

const withoutSdk = settings.payment.isMock ? MockPayments : CardSheetPayments

/** Everything below it can take payments. */
export const PaymentProvider: ComponentType<PaymentProviderProps> = hasSdk
  ? // eslint-disable-next-line @typescript-eslint/no-require-imports -- an import would load it always
    (require('./SdkPayments') as typeof import('./SdkPayments')).SdkPayments
  : withoutSdk
