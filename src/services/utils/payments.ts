import { Platform } from 'react-native'

import { settings } from '@/platform/settings'
import type { PaymentLineItem } from '@/services/records/bookings'

/** Where a booking comes from. */
export const CHANNEL = Platform.OS === 'ios' ? 'iOS' : Platform.OS === 'android' ? 'Android' : 'Web'

/** "en-US" */
export const DEVICE_LOCALE = Intl.DateTimeFormat().resolvedOptions().locale.replace('_', '-')

const { environment, clientKey, returnUrl, applePayMerchant, merchantAccount, merchantName } = settings.payment

/** What every payment and the request of every booking say of the shop. */
export const defaultPaymentConfiguration = {
  countryCode: 'US',
  currency: 'USD',
  merchantAccount,
  merchantName,
  shopperLocale: DEVICE_LOCALE,
}

/** How the payment provider's component starts. A bank's page leads back to the app, in a browser to its address. */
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

/** The line item of a payment whose booking is of no known kind. */
export const paymentConfiguration = { lineItems: [sampleItem] }
