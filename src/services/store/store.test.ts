import { activitiesSlice } from './activitiesSlice'
import { bookingSlice } from './bookingSlice'
import { bulkBookingSlice } from './bulkBookingSlice'
import { carsSlice } from './carsSlice'
import { clearPersonalData } from './clearPersonalData'
import { flightFilterSlice } from './flightFilterSlice'
import { flightsSlice } from './flightsSlice'
import { personCleared } from './personCleared'
import { staysSlice } from './staysSlice'
import { store } from './store'
import { setTabBarProps, tabBarSlice } from './tabBarSlice'
import { tripPlanSlice } from './tripPlanSlice'
import { tripsSlice } from './tripsSlice'

// No request leaves this test.
jest.mock('@/services/api/RestApiUtils', () => ({}))

test('the copied tab bar keeps its functions, and nobody freezes the navigation', () => {
  const warning = jest.spyOn(console, 'error').mockImplementation()
  const navigation = { navigate: () => undefined, inner: {} }
  store.dispatch(setTabBarProps({ navigation } as never))
  expect(store.getState().tabBar.tabBarProps.navigation).toBe(navigation)
  expect(Object.isFrozen(navigation) || Object.isFrozen(navigation.inner)).toBe(false)
  expect(warning).not.toHaveBeenCalled()
})

test('signing out empties every cache of the store', () => {
  const caches = Object.entries(store.getState()).filter(([, state]) => 'queries' in state)
  const dispatch = jest.fn()
  clearPersonalData(dispatch)
  const sent = dispatch.mock.calls.map(([action]) => action.type)
  expect(sent).toEqual(expect.arrayContaining(caches.map(([key]) => `${key}/resetApiState`)))
  expect(sent).toContain(personCleared.type)
})

test.each([
  activitiesSlice,
  bookingSlice,
  bulkBookingSlice,
  carsSlice,
  flightFilterSlice,
  flightsSlice,
  staysSlice,
  tabBarSlice,
  tripPlanSlice,
  tripsSlice,
])('signing out leaves nothing of a person in $name', slice => {
  const held = { ...slice.getInitialState(), theirs: 'a phone number' }
  expect(slice.reducer(held as never, personCleared())).toEqual(slice.getInitialState())
})
