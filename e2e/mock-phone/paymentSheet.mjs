import { isIphone } from './device.mjs'

const CLOSING_MS = 150
/** Apple Pay shows the outcome before its sheet closes. */
const OUTCOME_MS = 2500

const CANCELLED = { errorCode: 'canceledByShopper', message: 'Payment canceled by shopper' }
const PASSED = { details: { redirectResult: 'x' } }

/** The payment provider's native sheet, which behaves as the SDK's native source describes. */
export class PaymentSheet {
  isOpen = false
  /** Waits for a response, and can't be used. */
  isBusy = false
  /** Shows a bank's page. */
  isAtBank = false

  constructor(phone) {
    this.phone = phone
  }

  /** Android's sheet is an activity above the app's. */
  moveApp(state) {
    if (!isIphone) this.phone.emit('appStateDidChange', { app_state: state })
  }
  close(event, data) {
    if (!this.isOpen) return
    Object.assign(this, { isOpen: false, isAtBank: false })
    this.phone.after(CLOSING_MS, () => {
      if (event) this.phone.emit(event, data)
      this.moveApp('active')
    })
  }
  open = () => {
    Object.assign(this, { isOpen: true, isBusy: false })
    this.moveApp('background')
  }
  hide = isSuccess => {
    const { applePayer } = this
    this.applePayer = undefined
    // Android reports each sheet that the app closes.
    if (!isIphone) return this.close('didCompleteCallback', { resultCode: 'PresentToShopper' })
    if (!applePayer) return this.close()
    if (isSuccess === (applePayer === 'Declined'))
      this.phone.report(`Apple Pay shows ${isSuccess ? 'success' : 'a failure'} for the card of ${applePayer}.`)
    this.phone.after(OUTCOME_MS, () => this.close())
  }

  modules = {
    AdyenDropIn: {
      getConstants: () => ({
        supportedEvents: ['didSubmitCallback', 'didProvideCallback', 'didCompleteCallback', 'didFailCallback'],
      }),
      open: this.open,
      hide: this.hide,
      handle: () => void Object.assign(this, { isBusy: false, isAtBank: true }),
      getReturnURL: async () => 'adyencheckout://com.wenlow.app',
    },
    // Shows a bank's page without the sheet.
    AdyenAction: {
      handle: () =>
        new Promise(resolve => {
          this.isAtBank = true
          this.resolveCheck = resolve
        }),
      hide: () => void Object.assign(this, { isAtBank: false, resolveCheck: undefined }),
    },
    // Each checkout that is unmounted calls it.
    SessionHelper: { hide: isSuccess => void (this.isOpen && this.hide(isSuccess)) },
  }

  /** Pays by card, or on iPhones with Apple Pay, for which banks need no check. */
  submit(holderName) {
    if (this.isBusy) throw new Error("The payment sheet doesn't respond.")
    this.isBusy = true
    const isApplePay = isIphone && holderName !== 'Challenged'
    this.applePayer = isApplePay ? holderName : undefined
    const paymentMethod = { type: isApplePay ? 'applepay' : 'scheme', holderName, encryptedCardNumber: 'x' }
    this.phone.emit('didSubmitCallback', { paymentData: { paymentMethod }, extra: null })
  }
  cancel() {
    // iPhones leave it to the app to close the sheet.
    if (isIphone) this.phone.emit('didFailCallback', CANCELLED)
    else this.close('didFailCallback', CANCELLED)
  }
  passBankCheck() {
    Object.assign(this, { isBusy: true, isAtBank: false })
    if (this.resolveCheck) this.resolveCheck(this.phone.own(PASSED))
    else this.phone.emit('didProvideCallback', PASSED)
  }
  /** On iPhones this leads back to the sheet without a report. */
  leaveBankPage() {
    this.isAtBank = false
    if (!isIphone) this.cancel()
  }
}
