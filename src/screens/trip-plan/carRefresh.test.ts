import type { CarSearchForm } from '@/services/records/cars'
import type { CarEntity } from '@/services/records/trips'

import { canRefresh, carRefreshRequest, sameCar } from './carRefresh'

const form = {
  pickUp: 'Downtown',
  PickupLocationIds: ['O-1'],
  PickupLocationType: '',
  date: { from: '2027-03-05 00:00:00', to: '2027-03-08 00:00:00' },
  time: { startTime: '02:30 PM', endTime: '10:00 AM' },
  age: 40,
} satisfies CarSearchForm

const savedCar = (Age: number, PickupLocationType: string | null = '') =>
  ({
    SIPP: 'ECAR',
    PickupLocationId: 'O-1',
    DropoffLocationId: 'A-2',
    Locations: [{ Id: 'O-1', City: 'Rome', CountryCode: 'IT', Country: 'Italy' }],
    searchRequest: {
      searchCar: {
        PickupDateTime: '2027-03-01 10:00 AM',
        DropoffDateTime: '2027-03-04 10:00 AM',
        PickupLocationType,
        DropoffLocationType: 'A',
        Age,
      },
    },
  }) as unknown as CarEntity

test('only the days and the times come from the form', () => {
  expect(carRefreshRequest(savedCar(30), form)).toMatchObject({
    PickupDateTime: '2027-03-05 02:30 PM',
    DropoffDateTime: '2027-03-08 10:00 AM',
    PickupLocation: { Id: 'O-1', City: 'Rome', Country: 'IT', DateTime: '2027-03-01 10:00 AM' },
    DropoffLocation: { Id: 'A-2', Type: 'A', DateTime: '2027-03-04 10:00 AM' },
    SIPP: 'ECAR',
    Age: 30,
  })
  expect(carRefreshRequest(savedCar(0), form)).not.toHaveProperty('Age')
})

test('a car from a branch that is no airport can be booked too', () => {
  expect([canRefresh(savedCar(0, null)), canRefresh(savedCar(0, ''))]).toEqual([true, true])
})

test('the same car at another branch is another car', () => {
  const car = savedCar(0)
  const elsewhere = { ...car, PickupLocationId: 'O-9' }
  expect([sameCar([elsewhere], car), sameCar([elsewhere, car], car)]).toEqual([undefined, car])
})
