import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react'
import { DeviceEventEmitter, Platform } from 'react-native'
import { Provider } from 'react-redux'

import { useScreen } from '@/platform/screenOf'
import { settings } from '@/platform/settings'
import { AuthContext } from '@/services/contexts/AuthContext'
import { store } from '@/services/store/store'

import { installPaymentSdk } from '../../../../test-utils/paymentSdk'

const OUTCOME_MS = 2500
let isSheetOpen = false

// iOS refuses a modal while the provider's sheet is open, and doesn't open it later.
const MockModal = ({ onShow, children }: { onShow?: () => void; children: ReactNode }) => {
  const [isRefused] = useState(isSheetOpen)
  const show = useEffectEvent(() => onShow?.())
  useEffect(() => {
    if (!isRefused) setTimeout(() => show(), 400)
  }, [isRefused])
  return isRefused ? null : children
}
jest.mock('@/platform/identity', () => ({ idToken: async () => 'token' }))
jest.mock('react-native/Libraries/Modal/Modal', () => ({
  __esModule: true,
  get default() {
    return MockModal
  },
}))

const { dropIn } = installPaymentSdk()
settings.payment.clientKey = 'test_ABCDEFGHIJKLMNOPQRSTUVWXYZ012345'
Object.defineProperty(Platform, 'OS', { value: 'ios' })
// Required late, since the SDK looks for its native modules on import.
const { AdyenPayButton, usePayment } = jest.requireActual<typeof import('@/screens/booking')>('@/screens/booking')

const Checkout = ({ route }: { route: { params: { BookingId: string } } }) => {
  const payment = usePayment(useScreen(), route.params.BookingId, 'BookingDetails')
  return <AdyenPayButton {...payment} booking={payment.bookingData} />
}
const Stack = createNativeStackNavigator()

beforeAll(() => void jest.useFakeTimers())

// Renders happen only between two calls of `act`.
const pass = async (seconds: number) => {
  for (let ms = 0; ms < seconds * 1000; ms += 100)
    await act(async () => void (await jest.advanceTimersByTimeAsync(100)))
}

type Payment = { resultCode: string; responseAfter: number; hiddenAfter: number; isSuccess: boolean; panel?: string }

test.each<[string, Payment]>([
  ['a successful payment', { resultCode: 'Authorised', responseAfter: 5, hiddenAfter: 5, isSuccess: true }],
  [
    'a refused payment',
    { resultCode: 'Refused', responseAfter: 5, hiddenAfter: 5, isSuccess: false, panel: 'Your Payment Failed' },
  ],
  [
    'a slow payment',
    { resultCode: 'Authorised', responseAfter: 30, hiddenAfter: 15, isSuccess: false, panel: 'Hang tight!' },
  ],
])('Apple’s sheet charges the held price, and shows %s before a panel opens', async (BookingId, payment) => {
  const { resultCode, responseAfter, hiddenAfter, isSuccess, panel } = payment
  const booking = { BookingId, BookingType: 'ACTIVITY', BookingStatus: 'PENDING', Amount: 25, Currency: 'EUR' }
  // The tickets are held at another price than they were found at.
  const BookingDocumentData = { totalPrice: { price: { recommendedRetailPrice: 19.99 } } }
  const documents = [{ BookingDocumenType: 'ActivityHoldResponse', BookingDocumentData }]
  const charges: object[] = []
  jest.spyOn(globalThis, 'fetch').mockImplementation(async call => {
    const isPayment = (call as Request).url.includes('/pay')
    if (isPayment) {
      charges.push((await (call as Request).json()).amount)
      await new Promise(resolve => setTimeout(resolve, responseAfter * 1000))
    }
    return Response.json(
      isPayment
        ? { resultCode }
        : { booking, documents, paymentMethods: { paymentMethods: [{ type: 'applepay', name: 'Apple Pay' }] } },
    )
  })
  dropIn.open.mockImplementation(() => {
    isSheetOpen = true
  })
  dropIn.hide.mockReset().mockImplementation(() =>
    setTimeout(() => {
      isSheetOpen = false
    }, OUTCOME_MS),
  )
  render(
    <Provider store={store}>
      <AuthContext value={{ auth: { user: { userId: 'Ana' } }, updateAuth: () => {} } as never}>
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen component={Checkout as never} initialParams={{ BookingId }} name="CheckoutStack" />
          </Stack.Navigator>
        </NavigationContainer>
      </AuthContext>
    </Provider>,
  )
  await pass(1)
  fireEvent.press(screen.getByText('Book & Pay'))
  await pass(1)
  expect(isSheetOpen).toBe(true)
  act(() => {
    DeviceEventEmitter.emit('didSubmitCallback', { paymentData: { paymentMethod: { type: 'applepay' } } })
  })
  await pass(hiddenAfter - 0.5)
  expect(charges).toEqual([{ value: 1999, currency: 'EUR' }])
  expect(dropIn.hide).not.toHaveBeenCalled()
  await pass(1)
  expect(dropIn.hide.mock.calls).toEqual([[isSuccess, expect.anything()]])
  if (panel) expect(screen.queryByText(panel)).toBeNull()
  await pass(OUTCOME_MS / 1000 + 2)
  if (panel) expect(screen.queryByText(panel)).toBeOnTheScreen()
})
