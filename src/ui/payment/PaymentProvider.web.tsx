import { settings } from '@/platform/settings'

import { CardSheetPayments } from './CardSheetPayments'
import { MockPayments } from './MockPayments'

// The provider's SDK has no browser version.
export const PaymentProvider = settings.payment.isMock ? MockPayments : CardSheetPayments
