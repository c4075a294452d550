import type { BillingAddress, CardPaymentMethod } from '@/services/records/bookings'

import type { CardValues } from './cardForm'

export type EnteredCard = { creditData: CardValues; billingAddress: BillingAddress }

type CardPaymentData = { paymentMethod: CardPaymentMethod; billingAddress: BillingAddress }

export const cardPaymentOf = ({ creditData, billingAddress }: EnteredCard): CardPaymentData => {
  const [month = '', year = ''] = creditData.expiry.split('/')
  const paymentMethod: CardPaymentMethod = {
    type: 'scheme',
    number: creditData.number.replace(/\s/g, ''),
    expiryMonth: month,
    expiryYear: `20${year}`,
    holderName: billingAddress.cardHolderName,
    cvc: creditData.cvc,
  }
  // The provider refuses an empty apartment.
  return { paymentMethod, billingAddress: { ...billingAddress, apartment: billingAddress.apartment || ' ' } }
}
