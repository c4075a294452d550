import AsyncStorage from '@react-native-async-storage/async-storage'
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { useEffect } from 'react'
import { Text } from 'react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'

import { answerAlert, currentAlert } from '@/platform/alert'
import { goBack, navigationRef, pushScreen } from '@/platform/navigation'
import { emitRefreshSignal } from '@/platform/refreshSignal'
import { useScreen } from '@/platform/screenOf'
import { notifySignedOut } from '@/platform/session'
import { wait } from '@/platform/wait'
import { BookedPage, useBooking, useBookingPoll, usePayment } from '@/screens/booking'
import { bookingApi } from '@/services/api/bookingApi'
import { AuthContext } from '@/services/contexts/AuthContext'
import type { BookingEnvelope } from '@/services/records/bookings'
import type { BookedParams } from '@/services/records/routes'
import type { TripPlanItem } from '@/services/records/trips'
import {
  goToNextStep,
  resetBookingState,
  setBulkBookingActive,
  setBulkBookingData,
} from '@/services/store/bulkBookingSlice'
import { store } from '@/services/store/store'
import { setTripExploreId } from '@/services/store/tripsSlice'

import { screenOfPhone } from '../../../../test-utils/screenOfPhone'
import { reportSettledPayments } from './reportSettledPayments'
import { addPayment } from './unsettledPayments'
import { useResumedPayment } from './useResumedPayment'

jest.mock('@/platform/identity', () => ({ idToken: async () => 'token' }))

const PAY_LATE_MS = 30_000

const stay = (DisplayName: string) =>
  ({
    Amount: 100,
    BookingType: 'HOTEL',
    BookingEntityId: DisplayName,
    BookingEntityInfo: { DisplayName, roomPackage: { RoomPackages: [] } },
    BookingRequest: { CheckInDate: '2027-03-01', PackageRooms: [], Price: { FinalPriceWithTax: 100 } },
  }) as unknown as BookingEnvelope

let offlineUntil = 0
let isMissing = false
const fail = (): never => {
  throw new TypeError('Network request failed')
}

const PAID = () => Response.json({ resultCode: 'Authorised' })
const ASK_BANK = () => Response.json({ action: { type: 'redirect' } })

type Decision = { unpaid: string; final: string; afterMs: number }

const confirmed: Decision = { unpaid: 'PENDING', final: 'CONFIRMED', afterMs: 5000 }

type Respond = () => Response | Promise<Response>

/** A bookings service. The first payments get the given responses, and the first one takes effect late. */
const service = (given: Respond | Respond[], { unpaid, final, afterMs } = confirmed) => {
  const responses = [given].flat()
  const bookings: { order: BookingEnvelope; paidAt?: number }[] = []
  const charges: string[] = []
  let isLate = true
  const pay = (id: number) => {
    const booking = bookings[id]!
    if (booking.paidAt) return Response.json({}, { status: 409 })
    booking.paidAt = Date.now()
    charges.push(booking.order.BookingEntityId)
    return PAID()
  }
  const respond = async (call: Request) => {
    if (Date.now() < offlineUntil) fail()
    const [, what, id] = /(booking|payment)\/(\d+)/.exec(call.url) ?? []
    if (!what) return Response.json({ BookingId: String(bookings.push({ order: await call.json() }) - 1) })
    if (what === 'payment') {
      const respond = responses.shift()
      if (!respond || respond === PAID) return pay(Number(id))
      if (isLate) setTimeout(() => pay(Number(id)), PAY_LATE_MS)
      isLate = false
      return respond()
    }
    if (isMissing) return Response.json({}, { status: 404 })
    const { order, paidAt = Infinity } = bookings[Number(id)]!
    const BookingStatus = Date.now() > paidAt + afterMs ? final : unpaid
    return Response.json({ booking: { ...order, BookingId: id, BookingStatus }, paymentMethods: {} })
  }
  return { charges, respond }
}

let userId = 'Ana'
/** Outcomes reported by a booking's page. */
const reports: string[] = []

const Home = () => {
  const { intiateBooking } = useBooking(useScreen())
  useResumedPayment(userId)
  return ['Sea', 'Hill'].map((name, index) => {
    const book = () => intiateBooking(stay(name), 'CheckoutStack', { currentActiveBookingItem: index + 1 })
    return (
      <Text key={name} onPress={book}>
        {name}
      </Text>
    )
  })
}

let closesBankPage = true
let passBankCheck = () => {}
/** iOS opens no sheet after a bank's page that closed without a report, until that is hidden. */
let isBlocked = false
const hide = () => void (isBlocked = false)

const Checkout = ({ route: { params } }: { route: { params: BookedParams } }) => {
  const { currentActiveBookingItem } = params
  const payment = usePayment(useScreen(), params.BookingId, 'BookingDetails', { currentActiveBookingItem })
  const cancel = () => payment.didFail({ errorCode: 'canceledByShopper', message: '' })
  const handle = () => {
    isBlocked = !closesBankPage
    if (closesBankPage) cancel()
    passBankCheck = () => payment.didProvide({ details: {} }, component)
  }
  const component = { hide, handle }
  const pay = () => {
    payment.didOpen(component)
    if (!isBlocked) payment.didSubmit({ paymentMethod: { type: 'scheme' } }, component)
  }
  // The SDK hides its pages when a checkout is unmounted.
  useEffect(() => hide, [])
  return (
    <>
      <Text>{`Checkout of ${payment.bookingData.BookingEntityId}`}</Text>
      <Text onPress={pay}>Pay</Text>
      <Text onPress={cancel}>Cancel</Text>
    </>
  )
}

const Booked = ({ route: { params } }: { route: { params: BookedParams } }) => {
  const { bookingDetails, isError } = useBookingPoll(params.BookingId, params.fromTrip)
  const name = bookingDetails?.BookingEntityId
  useEffect(() => {
    if (name) reports.push(`${userId}: ${name}, item ${params.currentActiveBookingItem}`)
  }, [name, params])
  return (
    <BookedPage
      fromTrip={false}
      isError={isError}
      isOwnBooking
      status={bookingDetails?.BookingStatus}
      steps={4}
      {...params}
    >
      {null}
    </BookedPage>
  )
}

const Dashboard = () => null

const Root = createNativeStackNavigator()
const Explore = createNativeStackNavigator()

const ExploreStack = () => (
  <Explore.Navigator>
    <Explore.Screen component={Checkout as never} name="CheckoutStack" />
    <Explore.Screen component={Booked as never} name="BookingDetails" />
  </Explore.Navigator>
)

const open = async () => {
  const auth = { user: { userId } }
  render(
    <Provider store={store}>
      <AuthContext value={{ auth, updateAuth: () => {} } as never}>
        <SafeAreaProvider initialMetrics={screenOfPhone}>
          <NavigationContainer ref={navigationRef}>
            <Root.Navigator>
              <Root.Screen component={Home} name="TabNavigator" />
              <Root.Screen component={ExploreStack} name="ExploreStack" />
              <Root.Screen component={Dashboard} name="TripsStack" />
            </Root.Navigator>
          </NavigationContainer>
        </SafeAreaProvider>
      </AuthContext>
    </Provider>,
  )
  await pass(1)
}

const pass = (seconds: number) => act(async () => void (await jest.advanceTimersByTimeAsync(seconds * 1000)))

const press = async (name: string) => {
  fireEvent.press(screen.getAllByText(name).at(-1)!)
  await pass(1)
}

const pressInAlert = async (name: string) => {
  const alert = currentAlert()
  const button = alert?.buttons.find(({ text }) => text === name)
  if (!alert || !button) throw new Error(`No button "${name}" in ${JSON.stringify(alert)}`)
  await act(async () => answerAlert(alert, button))
  await pass(1)
}

const forget = async () => {
  notifySignedOut()
  store.dispatch(bookingApi.util.resetApiState())
  await pass(1)
}

/** Simulates a reload or sign-out: only the device storage is kept. */
const close = async () => {
  screen.unmount()
  await forget()
}

/** The payment's outcome is unknown or reported as failed. */
const waitForFailure = async () => {
  await pass(22)
  if (currentAlert()?.title === 'Payment Error') await pressInAlert('OK')
}

const losses = {
  'a lost response': async () => fail(),
  'a lost connection': async () => {
    offlineUntil = Date.now() + 25_000
    return fail()
  },
  'a 504': () => Response.json({}, { status: 504 }),
  'an empty response': () => Response.json({}),
}

const goHome = async () => {
  await waitForFailure()
  await act(async () => goBack())
}

const startPlan = () => {
  const items = ['Sea', 'Hill'].map(Id => ({ Id, EntityType: 'stays', EntityInfo: { DisplayName: Id } }))
  store.dispatch(setBulkBookingData(items as TripPlanItem[]))
  store.dispatch(setBulkBookingActive())
}

type FollowUp = {
  go: () => Promise<void>
  /** The paid product and the route that shows its booking; the first item of a plan continues from there. */
  charges?: string[]
  reports?: string[]
}

const followUps: Record<string, FollowUp> = {
  'a reload': {
    go: async () => {
      await close()
      await open()
    },
  },
  "a reload of the booking's page": {
    go: async () => {
      await waitForFailure()
      await pass(30)
      await close()
      await open()
    },
    reports: ['Ana: Sea, item 1'],
  },
  'another offer': {
    go: async () => {
      await goHome()
      await press('Hill')
      await press('Pay')
    },
    charges: ['Hill', 'Sea'],
    reports: ['Ana: Hill, item 2', 'Ana: Sea, item undefined'],
  },
  'the same offer': {
    go: async () => {
      await goHome()
      await press('Sea')
      await pressInAlert('Earlier Booking')
      await press('Pay')
    },
    reports: ['Ana: Sea, item 1'],
  },
  'another user': {
    go: async () => {
      await close()
      userId = 'Ben'
      await open()
      await pass(60)
      expect([currentAlert(), ...reports]).toEqual([undefined])
      await close()
      userId = 'Ana'
      await open()
    },
  },
  'Back within a plan': {
    go: goHome,
    reports: ['Ana: Sea, item 1'],
  },
}

const rows = Object.keys(losses).flatMap(loss => Object.keys(followUps).map(followUp => [loss, followUp] as const))

beforeEach(() => {
  jest.useFakeTimers()
  userId = 'Ana'
  closesBankPage = true
  isBlocked = false
  reports.length = 0
  offlineUntil = 0
  isMissing = false
})

afterEach(async () => {
  await forget()
  store.dispatch(resetBookingState())
  await AsyncStorage.clear()
})

test.each(rows)('after %s and %s, a late payment is charged once and reported once', async (loss, followUp) => {
  const bookings = service(losses[loss as keyof typeof losses])
  jest.spyOn(globalThis, 'fetch').mockImplementation(async call => bookings.respond(call as Request))
  const { go, charges = ['Sea'], reports: expected = ['Ana: Sea, item undefined'] } = followUps[followUp]!
  if (followUp.includes('plan')) startPlan()

  await open()
  await press('Sea')
  await press('Pay')
  await pass(1)
  await go()
  await pass(60)
  if (currentAlert()?.title === 'Payment Error') await pressInAlert('OK')
  await pass(10)
  // The user returns to the app, twice.
  await act(async () => reportSettledPayments(userId))
  await pass(1)
  if (currentAlert()) await pressInAlert('View Booking')
  await act(async () => reportSettledPayments(userId))
  await pass(1)
  expect({ charges: bookings.charges, reports, alert: currentAlert() }).toEqual({
    charges,
    reports: expected,
    alert: undefined,
  })
})

const leave = () =>
  act(async () => {
    goBack()
    goBack()
  })

const pressAndLeave = () =>
  act(async () => {
    fireEvent.press(screen.getByText('Sea'))
    pushScreen('TripsStack')
  })

const reopen = async () => {
  await close()
  await open()
}

const passCheck = () => act(async () => passBankCheck())

const openSecondCheckout = () =>
  act(async () => pushScreen('ExploreStack', { screen: 'CheckoutStack', params: { BookingId: '0' } }))

const openMissingBooking = () =>
  act(async () =>
    pushScreen('ExploreStack', { screen: 'BookingDetails', params: { BookingId: 'missing', fromTrip: true } }),
  )

type State = Partial<Decision> & {
  respond?: Respond | Respond[]
  /** Otherwise the user closes it at once. */
  keepsBankPage?: boolean
  /** Steps after the payment, besides waiting. */
  steps?: (number | (() => Promise<void>))[]
  /** Bookings whose page was opened. */
  pages?: string[]
  alert?: string[]
}

const refusal = ['Your earlier booking cannot be completed', 'Sea is not booked.']
const conflict = () => Response.json({ message: 'Already completed.' }, { status: 409 })
const refuse = () => Response.json({ resultCode: 'Refused' })
const loseBooking = () => {
  isMissing = true
  return conflict()
}
const loseConnection = async () => void (offlineUntil = Date.now() + 5000)

test.each<[string, State]>([
  ['a status that the app does not know can be paid', { unpaid: 'PROCESSING', pages: ['Sea'] }],
  [
    'a refusal is reported at once, whatever its status code',
    { respond: () => Response.json({ message: 'Too late.' }, { status: 409 }), alert: ['Payment Error', 'Too late.'] },
  ],
  [
    'a booking that refuses a second payment opens its page once it is confirmed',
    { respond: conflict, steps: [() => pressInAlert('OK'), 60], pages: ['Sea'] },
  ],
  [
    'a confirmed booking that refuses a second payment opens its page at once',
    { respond: () => wait(40_000).then(conflict), steps: [45], pages: ['Sea'] },
  ],
  [
    "the notice of a delay leads home, and not back to the booking's page",
    {
      afterMs: 600_000,
      steps: [4, async () => void (offlineUntil = Date.now() + 15_000), 15, () => pressInAlert('Ok'), 5],
      pages: ['Sea'],
    },
  ],
  [
    'the notice that a trip’s booking cannot be loaded leads back to the page below it',
    {
      final: 'FAILED',
      afterMs: 30_000,
      steps: [4, openMissingBooking, 15, () => pressInAlert('OK'), 30],
      pages: ['Sea'],
    },
  ],
  [
    'a delayed booking is reported after the app was closed with the notice open',
    {
      afterMs: 60_000,
      steps: [4, async () => void (offlineUntil = Date.now() + 15_000), 15, close, 60, open],
      pages: ['Sea'],
      alert: ['Your earlier payment went through', 'Sea is booked.'],
    },
  ],
  [
    'a delayed booking that became final behind the notice is reported when that is closed',
    {
      afterMs: 10_000,
      steps: [
        4,
        async () => void (offlineUntil = Date.now() + 15_000),
        15,
        () => act(async () => emitRefreshSignal()),
        1,
        () => pressInAlert('Ok'),
        5,
      ],
      pages: ['Sea'],
      alert: ['Your earlier payment went through', 'Sea is booked.'],
    },
  ],
  [
    'a delayed booking whose page was left before is reported, too',
    {
      afterMs: 45_000,
      steps: [
        4,
        leave,
        () => press('Sea'),
        () => pressInAlert('Earlier Booking'),
        async () => void (offlineUntil = Date.now() + 15_000),
        15,
        () => pressInAlert('Ok'),
        30,
      ],
      pages: ['Sea', 'Sea'],
      alert: ['Your earlier payment went through', 'Sea is booked.'],
    },
  ],
  ['a refused card can be replaced', { respond: refuse }],
  ['a booking that fails unpaid opens its page', { unpaid: 'FAILED', pages: ['Sea'] }],
  [
    'a successful payment opens its page, though the app was closed during the progress panel',
    { afterMs: 60_000, steps: [close, open, 30], pages: ['Sea'] },
  ],
  [
    'a payment that the bank takes after its page was closed opens the booking',
    { respond: ASK_BANK, steps: [() => pressInAlert('OK'), 60], pages: ['Sea'] },
  ],
  [
    'such a payment is reported on another screen',
    {
      respond: ASK_BANK,
      steps: [() => pressInAlert('OK'), leave, 60],
      alert: ['Your earlier payment went through', 'Sea is booked.'],
    },
  ],
  [
    'a payment cancelled at the bank needs no report',
    { respond: ASK_BANK, final: 'FAILED', steps: [() => pressInAlert('OK'), leave, 60] },
  ],
  [
    'nor does it after the payment sheet was opened again and closed',
    {
      respond: ASK_BANK,
      final: 'FAILED',
      steps: [() => pressInAlert('OK'), () => press('Cancel'), () => pressInAlert('OK'), leave, 60],
    },
  ],
  [
    'a checkout that was left while the bank’s page was open can be paid when the same offer reopens it',
    {
      respond: ASK_BANK,
      keepsBankPage: true,
      steps: [leave, () => press('Sea'), () => pressInAlert('Earlier Booking'), () => press('Pay'), 4],
      pages: ['Sea'],
    },
  ],
  [
    'a checkout whose bank check was passed after signing out can be paid',
    {
      respond: ASK_BANK,
      keepsBankPage: true,
      steps: [close, passCheck, open, 22, () => pressInAlert('OK'), () => press('Pay'), 4],
      pages: ['Sea'],
    },
  ],
  [
    'a checkout that is open twice takes the result of its bank check',
    { respond: ASK_BANK, keepsBankPage: true, steps: [openSecondCheckout, 1, passCheck, 4], pages: ['Sea'] },
  ],
  [
    'a refusal after the checkout was left is reported, and the offer can be booked again',
    {
      respond: [ASK_BANK, refuse],
      keepsBankPage: true,
      steps: [leave, passCheck, () => pressInAlert('OK'), () => press('Sea'), () => press('Pay'), 4],
      pages: ['Sea'],
    },
  ],
  [
    'a second payment can follow when the bank’s page was left without a report',
    { respond: ASK_BANK, keepsBankPage: true, steps: [() => press('Pay'), 4], pages: ['Sea'] },
  ],
  [
    'the first one is reported although the second was refused',
    {
      respond: [ASK_BANK, refuse],
      keepsBankPage: true,
      steps: [() => press('Pay'), leave, 60],
      alert: ['Your earlier payment went through', 'Sea is booked.'],
    },
  ],
  [
    'a payment that the bank takes opens the booking without a report of its page',
    { respond: ASK_BANK, keepsBankPage: true, steps: [60], pages: ['Sea'] },
  ],
  [
    'a payment that the bank takes after its checkout was left is reported',
    {
      respond: ASK_BANK,
      keepsBankPage: true,
      steps: [leave, 60],
      alert: ['Your earlier payment went through', 'Sea is booked.'],
    },
  ],
  [
    'a confirmation needs no alert once its page was left, and no question before the offer is booked again',
    { steps: [4, leave, 60, () => press('Sea'), () => press('Pay'), 4], pages: ['Sea', 'Sea'] },
  ],
  [
    'a second booking can follow one that was confirmed late',
    {
      afterMs: 90_000,
      steps: [4, leave, 100, () => press('Sea'), () => pressInAlert('New Booking')],
      pages: ['Sea'],
      alert: ['Your earlier payment went through', 'Sea is booked.'],
    },
  ],
  ['no question opens once the user has left', { afterMs: 90_000, steps: [4, leave, pressAndLeave], pages: ['Sea'] }],
  [
    'a refusal needs no alert once its page was opened again',
    {
      final: 'FAILED',
      afterMs: 15_000,
      steps: [4, leave, () => press('Sea'), () => pressInAlert('Earlier Booking'), 20],
      pages: ['Sea', 'Sea'],
    },
  ],
  [
    'a refusal that arrived behind the question needs no alert once its page was opened',
    {
      final: 'FAILED',
      afterMs: 15_000,
      steps: [4, leave, () => press('Sea'), 20, () => pressInAlert('Earlier Booking')],
      pages: ['Sea', 'Sea'],
    },
  ],
  [
    'a refusal that arrived behind the question is reported if its page was left before it had loaded',
    {
      final: 'FAILED',
      afterMs: 15_000,
      steps: [4, leave, () => press('Sea'), 100, loseConnection, () => pressInAlert('Earlier Booking'), leave, 10],
      pages: ['Sea'],
      alert: refusal,
    },
  ],
  ['a refusal within a minute', { final: 'FAILED', steps: [4, leave, 20], pages: ['Sea'], alert: refusal }],
  ['a cancellation', { final: 'CANCELLED', steps: [4, leave, 20], pages: ['Sea'], alert: refusal }],
  ['a late refusal', { final: 'FAILED', afterMs: 90_000, steps: [4, leave, 100], pages: ['Sea'], alert: refusal }],
  [
    'a refusal while the app is closed',
    { final: 'FAILED', afterMs: 20_000, steps: [4, leave, 5, close, 60, open], pages: ['Sea'], alert: refusal },
  ],
  [
    "a refusal while the app is closed on the booking's page",
    { final: 'FAILED', afterMs: 20_000, steps: [4, close, 60, open], pages: ['Sea', 'Sea'] },
  ],
])('%s', async (_name, { respond = PAID, keepsBankPage = false, steps = [4], pages = [], alert, ...decision }) => {
  closesBankPage = !keepsBankPage
  const bookings = service(respond, { ...confirmed, ...decision })
  jest.spyOn(globalThis, 'fetch').mockImplementation(async call => bookings.respond(call as Request))
  await open()
  await press('Sea')
  if (screen.queryByText('Pay')) await press('Pay')
  for (const step of steps) await (typeof step === 'number' ? pass(step) : step())
  // The user returns to the app, twice.
  await act(async () => reportSettledPayments(userId))
  await act(async () => reportSettledPayments(userId))
  await pass(1)
  expect(reports).toEqual(pages.map(name => expect.stringContaining(name)))
  expect([currentAlert()?.title, currentAlert()?.message]).toEqual(alert ?? [undefined, undefined])
  if (alert) await pressInAlert('OK')
  await reopen()
  expect(currentAlert()).toBeUndefined()
})

test.each([
  ['a conflict', [conflict], 'Earlier Booking', 'CheckoutStack 0', true],
  ['two conflicts', [conflict, conflict], 'New Booking', 'CheckoutStack 1', false],
  ['a conflict of a booking that is missing', [loseBooking], 'New Booking', 'CheckoutStack 1', false],
  ['a closed bank page and a conflict', [ASK_BANK, conflict], 'New Booking', 'CheckoutStack 1', false],
  ['a conflict and a closed bank page', [conflict, ASK_BANK], 'New Booking', 'CheckoutStack 1', false],
  ['a closed bank page and a refusal', [ASK_BANK, refuse], undefined, 'CheckoutStack 1', false],
  ['a payment', [PAID], 'Earlier Booking', 'BookingDetails 0', true],
  ['a payment, to have two', [PAID], 'New Booking', 'CheckoutStack 1', true],
])('the same offer after %s', async (_name, responses, choice, page, isRefusalReported) => {
  const bookings = service(responses, { ...confirmed, final: 'FAILED', afterMs: 20_000 })
  jest.spyOn(globalThis, 'fetch').mockImplementation(async call => bookings.respond(call as Request))
  await open()
  await press('Sea')
  for (const _ of responses) {
    await press('Pay')
    await pass(3)
    if (currentAlert()) await pressInAlert('OK')
  }
  await leave()
  await press('Sea')
  expect(currentAlert()?.title).toBe(choice && 'You may already have booked this')
  if (choice) await pressInAlert(choice)
  const { name, params } = navigationRef.getCurrentRoute() ?? {}
  expect(`${name} ${(params as BookedParams).BookingId}`).toBe(page)
  await leave()
  await pass(60)
  await act(async () => reportSettledPayments(userId))
  expect(currentAlert()?.message).toBe(isRefusalReported ? 'Sea is not booked.' : undefined)
  if (isRefusalReported) await pressInAlert('OK')
  expect(currentAlert()).toBeUndefined()
})

test.each([
  ['the next item leads back to that one and its trip', 'Hill', undefined, true],
  ['its own checkout leads on', 'Sea', 'Earlier Booking', false],
  ['a new booking of the same item leads on', 'Sea', 'New Booking', false],
])("a bank's check that ends during %s", async (_name, offer, choice, isDetour) => {
  closesBankPage = false
  const bookings = service(ASK_BANK)
  jest.spyOn(globalThis, 'fetch').mockImplementation(async call => bookings.respond(call as Request))
  startPlan()
  await open()
  await press('Sea')
  await press('Pay')
  await leave()
  store.dispatch(setTripExploreId('trip'))
  if (isDetour) store.dispatch(goToNextStep())
  await press(offer)
  if (choice) await pressInAlert(choice)
  await passCheck()
  await pass(1)
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ BookingId: '0', isDetour })
  expect(store.getState().trips.tripExploreId).toBe(isDetour ? 'trip' : '')
  expect(screen.queryAllByText('Next Up:')).toHaveLength(isDetour ? 0 : 1)
  await pass(8)
  expect(store.getState().bulkBooking.hasBooked).toBe(true)
})

test('a restart reopens the last payment and reports the one below it', async () => {
  const bookings = service(PAID, { ...confirmed, final: 'FAILED', afterMs: 60_000 })
  jest.spyOn(globalThis, 'fetch').mockImplementation(async call => bookings.respond(call as Request))
  await open()
  await press('Hill')
  await leave()
  await press('Sea')
  await press('Pay')
  await pass(4)
  const screens = { checkout: 'CheckoutStack', confirmation: 'BookingDetails' } as const
  await addPayment(userId, { bookingId: '0', status: 'sent', offer: 'Hill', ...screens })
  await reopen()
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ BookingId: '0' })
  await pass(60)
  if (currentAlert()?.title === 'Payment Error') await pressInAlert('OK')
  await act(async () => reportSettledPayments(userId))
  await pass(1)
  expect(currentAlert()?.message).toBe('Sea is not booked.')
})

test.each([
  ['PENDING', 'TripsStack', undefined],
  ['CONFIRMED', 'TripsStack', undefined],
  ['FAILED', 'TabNavigator', 'Sea is not booked.'],
])('Back from the checkout of a plan item that is %s opens %s', async (final, expected, alert) => {
  const bookings = service(PAID, { ...confirmed, final })
  jest.spyOn(globalThis, 'fetch').mockImplementation(async call => bookings.respond(call as Request))
  startPlan()
  await open()
  await press('Sea')
  await press('Pay')
  await pass(4)
  const routes: (string | undefined)[] = []
  for (const _ of ['the page', 'the checkout']) {
    await act(async () => goBack())
    await pass(10)
    expect(currentAlert()?.message).toBe(alert)
    routes.push(navigationRef.getCurrentRoute()?.name)
  }
  expect(routes).toEqual(['CheckoutStack', expected])
})
