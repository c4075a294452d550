import { Platform } from 'react-native'

import { settings } from '@/platform/settings'
import type { PaymentLineItem } from '@/services/records/bookings'

/** Sales channel of a booking. */
export const CHANNEL = Platform.OS === 'ios' ? 'iOS' : Platform.OS === 'android' ? 'Android' : 'Web'

/** "en-US" */
export const DEVICE_LOCALE = Intl.DateTimeFormat().resolvedOptions().locale.replace('_', '-')

const { environment, clientKey, returnUrl, applePayMerchant, merchantAccount, merchantName } = settings.payment

/** Common fields of payments and booking requests. */
export const defaultPaymentConfiguration = {
  countryCode: 'US',
  currency: 'USD',
  merchantAccount,
  merchantName,
  shopperLocale: DEVICE_LOCALE,
}

/** Configuration of the payment provider's component. A bank's page redirects to `returnUrl`. */
export const ENVIRONMENT = {
  environment,
  clientKey,
  returnUrl: CHANNEL === 'Web' ? settings.origin : returnUrl,
  applepayMerchantID: applePayMerchant,
}

const sampleItem: PaymentLineItem = {
  id: 'Item #1',
  description: 'Hotel Surya, 1 night',
  quantity: '1',
  amountExcludingTax: '331',
  taxPercentage: '2100',
  taxAmount: '69',
  amountIncludingTax: '400',
  productUrl: 'URL_TO_PURCHASED_ITEM',
  imageUrl: 'URL_TO_PICTURE_OF_PURCHASED_ITEM',
}

/** Line item of a booking whose type is unknown. */
export const paymentConfiguration = { lineItems: [sampleItem] }
