import { NativeModules } from 'react-native'

const events = ['didSubmitCallback', 'didProvideCallback', 'didFailCallback', 'didCompleteCallback']

const native = (name: string) => {
  const module = {
    getConstants: () => ({ supportedEvents: events }),
    addListener: () => undefined,
    removeListeners: () => undefined,
    subscribe: () => undefined,
    unsubscribe: () => undefined,
    open: jest.fn(),
    hide: jest.fn(),
    handle: jest.fn(),
  }
  Object.defineProperty(NativeModules, name, { value: module })
  return module
}

/** Simulates the native half of the payment provider's SDK, which looks for it on import. */
export const installPaymentSdk = () => {
  for (const name of ['CSE', 'Instant', 'ApplePay', 'GooglePay', 'ComponentBus']) native(`Adyen${name}`)
  native('SessionHelper')
  return { dropIn: native('AdyenDropIn'), bankCheck: native('AdyenAction') }
}
