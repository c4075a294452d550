import { act, render } from '@testing-library/react-native'
import { AppState, DeviceEventEmitter } from 'react-native'

import type { PaymentAction, PaymentComponent, Payments } from '@/platform/paymentTypes'
import { settings } from '@/platform/settings'

import { installPaymentSdk } from '../../../test-utils/paymentSdk'

const { dropIn, bankCheck } = installPaymentSdk()
settings.payment.clientKey = 'test_ABCDEFGHIJKLMNOPQRSTUVWXYZ012345'
// Required late, since the SDK looks for its native modules on import.
const { PaymentProvider } = jest.requireActual<typeof import('./PaymentProvider')>('./PaymentProvider')

const action: PaymentAction = { type: 'threeDS2', paymentMethodType: 'scheme' }

const moveTo = (state: 'active' | 'background') =>
  act(async () => {
    AppState.currentState = state
    for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls) listener(state)
  })

const mountCheckout = () => {
  const callbacks = { onSubmit: jest.fn(), onAdditionalDetails: jest.fn(), onComplete: jest.fn(), onError: jest.fn() }
  let payments: Payments | undefined
  render(
    <PaymentProvider
      amount={{ value: 435, currency: 'USD' }}
      countryCode="US"
      paymentMethods={{ paymentMethods: [{ type: 'scheme', name: 'Card' }] }}
      {...callbacks}
    >
      {given => {
        payments = given
        return null
      }}
    </PaymentProvider>,
  )
  return { callbacks, openSheet: () => act(() => payments?.startDropIn?.()) }
}

const emit = (event: string, data: object) => act(() => void DeviceEventEmitter.emit(event, data))

test('a bank check runs in the provider’s sheet, and without it once that is hidden', async () => {
  const { callbacks, openSheet } = mountCheckout()
  openSheet()
  expect(dropIn.open).toHaveBeenCalledTimes(1)

  emit('didSubmitCallback', { paymentData: { paymentMethod: { type: 'scheme' } } })
  const [payment, component] = callbacks.onSubmit.mock.calls[0] as [unknown, PaymentComponent]
  expect(payment).toMatchObject({ paymentMethod: { type: 'scheme' } })
  // On Android only the open drop-in receives the redirect from a bank's page.
  expect(component.staysOpen).toBe(true)
  component.handle(action)
  expect(dropIn.handle).toHaveBeenCalledWith(action)
  component.hide(true)

  bankCheck.handle.mockResolvedValueOnce({ details: { threeDSResult: 'x' } })
  await moveTo('background')
  component.handle(action)
  expect(bankCheck.handle).not.toHaveBeenCalled()
  await moveTo('active')
  expect(callbacks.onAdditionalDetails.mock.calls[0]?.[0]).toEqual({ details: { threeDSResult: 'x' } })

  bankCheck.handle.mockRejectedValueOnce(Object.assign(new Error('Left'), { code: 'canceledByShopper' }))
  await act(async () => component.handle(action))
  expect(callbacks.onError.mock.calls[0]?.[0]).toEqual({ errorCode: 'canceledByShopper', message: 'Left' })
})

test('only the checkout that opened the provider’s sheet receives its events', () => {
  const [lower, upper] = [mountCheckout(), mountCheckout()]
  const closeSheet = ({ callbacks }: typeof lower) => {
    emit('didFailCallback', { errorCode: 'canceledByShopper', message: '' })
    const [, component] = callbacks.onError.mock.lastCall as [unknown, PaymentComponent]
    component.hide(false)
  }
  const received = () =>
    [lower, upper].map(({ callbacks }) => Object.values(callbacks).map(({ mock }) => mock.calls.length))
  lower.openSheet()
  closeSheet(lower)
  upper.openSheet()
  closeSheet(upper)
  lower.openSheet()
  // The system may close the sheet without an event.
  upper.openSheet()
  for (const event of ['didSubmitCallback', 'didProvideCallback', 'didCompleteCallback', 'didFailCallback'])
    emit(event, { paymentData: { paymentMethod: { type: 'scheme' } } })
  expect(received()).toEqual([
    [0, 0, 0, 1],
    [1, 1, 1, 2],
  ])
})
