import { isIphone } from './device.mjs'

/** Apple Pay shows the outcome before its sheet closes. */
const OUTCOME_MS = 2500

/** The payment provider's native sheet, in which iPhones pay with Apple Pay. */
export class PaymentSheet {
  isOpen = false

  constructor(phone) {
    this.phone = phone
  }

  module = {
    open: () => void (this.isOpen = true),
    hide: isSuccess => {
      const { holderName } = this
      this.holderName = undefined
      if (!isIphone || !holderName) return void (this.isOpen = false)
      if (isSuccess === (holderName === 'Declined'))
        this.phone.report(`Apple Pay shows ${isSuccess ? 'success' : 'a failure'} for the card of ${holderName}.`)
      this.phone.after(OUTCOME_MS, () => (this.isOpen = false))
    },
    getReturnURL: async () => 'adyencheckout://com.wenlow.app',
  }

  submit(holderName) {
    this.holderName = holderName
    const paymentMethod = { type: isIphone ? 'applepay' : 'scheme', holderName, encryptedCardNumber: 'x' }
    this.phone.emit('didSubmitCallback', { paymentData: { paymentMethod }, extra: null })
  }
  cancel() {
    this.phone.emit('didFailCallback', { errorCode: 'canceledByShopper', message: 'Canceled' })
  }
}
