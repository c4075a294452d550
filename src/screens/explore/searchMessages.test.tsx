import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { ReactElement } from 'react'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'

import * as platform from '@/platform/alert'
import type { CarSearchForm } from '@/services/records/cars'
import { setIsBetweenAgeRange } from '@/services/store/carsSlice'
import { updateFlightPassengerInfo } from '@/services/store/flightsSlice'
import { store } from '@/services/store/store'
import { ActivitiesCalendarSheet } from '@/ui/calendar/ActivitiesCalendarSheet'
import { DateRangeCalendarSheet } from '@/ui/calendar/DateRangeCalendarSheet'
import { TripsCalendarSheet } from '@/ui/calendar/TripsCalendarSheet'
import { RoomsSheet } from '@/ui/rooms/RoomsSheet'

import { screenOfPhone } from '../../../test-utils/screenOfPhone'
import { SameDropOffView } from './DropOffViews'
import { FlightTravelersSheet } from './FlightTravelersSheet'

const nothing = () => undefined

const press = (name: string) => () => fireEvent.press(screen.getByRole('button', { name }))
const pressDay = (day: string) => () => fireEvent.press(screen.getByTestId(day))

const driver = (age: CarSearchForm['age']) => {
  const form = {
    pickUp: '',
    PickupLocationIds: [],
    PickupLocationType: '',
    date: '',
    time: { startTime: '', endTime: '' },
  } as const
  const presses = { onPickUpPress: nothing, onDatesPress: nothing, onStartTimePress: nothing, onEndTimePress: nothing }
  return <SameDropOffView {...presses} form={{ ...form, PickupLocationIds: [], age }} onAgeChange={nothing} />
}
const given = (startDate: string, endDate: string) => ({
  dateRange: { startDate, endDate },
  onDateSelection: nothing,
  handleCloseModal: nothing,
})
const calendar = (maxDate?: string) => (
  <DateRangeCalendarSheet maxDate={maxDate} onDateSelection={nothing} title="Select dates" />
)
const infants = (count: number) => () => {
  store.dispatch(
    updateFlightPassengerInfo({ field: 'infants', value: Array.from({ length: count }, () => ({ age: 0 })) }),
  )
}

const TOO_YOUNG = 'Value must be greater than or equal to 19.'
const NO_LAPS = 'You do not have enough travelers per infant.'

let alerts: string[] = []

beforeEach(() => {
  alerts = []
  jest.useFakeTimers({ now: new Date(2027, 0, 10, 9) })
  jest.spyOn(platform, 'showAlert').mockImplementation((_, message = '') => void alerts.push(message))
  store.dispatch(setIsBetweenAgeRange(false))
  infants(0)()
})
afterEach(() => jest.useRealTimers())

test.each<[what: string, form: ReactElement, steps: (() => void)[], message: string, isTold: boolean]>([
  [
    'a day too soon',
    calendar(),
    [pressDay('2027-01-11')],
    'You can only select dates from Jan 12, 2027 onwards.',
    true,
  ],
  ['the first day', calendar(), [pressDay('2027-01-12')], 'You can only select', false],
  [
    'a day too late',
    calendar('2027-01-20'),
    [pressDay('2027-01-21')],
    'You cannot select a date beyond Jan 20, 2027.',
    true,
  ],
  ['the last day', calendar('2027-01-20'), [pressDay('2027-01-20')], 'You cannot select', false],
  [
    '91 days of a trip',
    <TripsCalendarSheet {...given('2027-02-01', '2027-05-03')} />,
    [],
    'Max 3 months can be selected.',
    true,
  ],
  ['90 days of a trip', <TripsCalendarSheet {...given('2027-02-01', '2027-05-02')} />, [], 'Max 3 months', false],
  [
    '31 days of activities',
    <ActivitiesCalendarSheet {...given('2027-02-01', '2027-03-04')} />,
    [],
    'Max a month can be selected.',
    true,
  ],
  [
    '30 days of activities',
    <ActivitiesCalendarSheet {...given('2027-02-01', '2027-03-03')} />,
    [],
    'Max a month',
    false,
  ],
  ['a child without an age', <RoomsSheet />, [press('More: Children'), press('Apply')], 'Select age', true],
  [
    'a child that was taken back',
    <RoomsSheet />,
    [press('More: Children'), press('Apply'), press('Fewer: Children')],
    'Select age',
    false,
  ],
  ['a driver of 18', driver(18), [], TOO_YOUNG, true],
  ['a driver of 19', driver(19), [], TOO_YOUNG, false],
  ['no driver’s age yet', driver(0), [], TOO_YOUNG, false],
  ['two infants on one lap', <FlightTravelersSheet />, [infants(2)], NO_LAPS, true],
  ['one infant on one lap', <FlightTravelersSheet />, [infants(1)], NO_LAPS, false],
])('the message for %s', async (_what, form, steps, message, isTold) => {
  render(
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={screenOfPhone}>{form}</SafeAreaProvider>
    </Provider>,
  )
  for (const step of steps) await act(async () => step())
  const texts = [
    ...alerts,
    ...screen.queryAllByText(message, { exact: isTold }).map(({ props }) => String(props.children)),
  ]
  if (isTold) expect(texts).toEqual([message])
  else expect(texts.filter(text => text.startsWith(message))).toEqual([])
})
