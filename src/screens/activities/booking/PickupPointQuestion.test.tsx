import { render } from '@testing-library/react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'

import type { ActivityLogistics } from '@/services/records/activities'

import { screenOfPhone } from '../../../../test-utils/screenOfPhone'
import type { ActivityBookingQuestion } from './bookingQuestions'
import { PickupPointQuestion } from './PickupPointQuestion'

const question = { id: 'PICKUP_POINT', label: 'Pickup point' } as ActivityBookingQuestion
const special = (reference: string) => ({ pickupType: 'OTHER', location: { reference, name: reference } })
const port = { pickupType: 'PORT', location: { reference: 'PIER-1', name: 'Pier 1' } }

test.each([
  ['CONTACT_SUPPLIER_LATER', [special('CONTACT_SUPPLIER_LATER')]],
  ['MEET_AT_DEPARTURE_POINT', [special('MEET_AT_DEPARTURE_POINT')]],
  ['', [port]],
  ['', [special('CONTACT_SUPPLIER_LATER'), port]],
])('stores a single choice that needs no point: "%s"', async (answer, locations) => {
  const store = jest.fn()
  const logistics = { travelerPickup: { locations } } as ActivityLogistics
  await render(
    <SafeAreaProvider initialMetrics={screenOfPhone}>
      <PickupPointQuestion handlePickupChange={store} logistics={logistics} question={question} />
    </SafeAreaProvider>,
  )
  expect(store.mock.calls).toEqual(answer ? [[answer, 'LOCATION_REFERENCE']] : [])
})
