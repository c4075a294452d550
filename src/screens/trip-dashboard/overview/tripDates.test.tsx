import { act, render, screen } from '@testing-library/react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'

import { TripDatesField } from '@/screens/trips/answers/TripDatesField'
import { store } from '@/services/store/store'

import { screenOfPhone } from '../../../../test-utils/screenOfPhone'
import { TripDetailsBox } from './TripDetailsBox'

const dates = { startDate: '2027-03-12', endDate: '2027-03-15' }
const box = { traveler: undefined, isGoingStatus: true, isWaiting: false, hasTravelers: false, refetch: jest.fn() }

test.each([
  ['dashboard', <TripDetailsBox key="box" {...box} isOwner trip={dates} />, 'Fri, Mar 12 - Mon, Mar 15'],
  [
    'page for changes',
    <TripDatesField dates={dates} key="field" onPick={jest.fn()} />,
    'Fri, Mar 12 - Mon, Mar 15 (3 nights)',
  ],
])(
  "a calendar that was rendered two days before a trip keeps the trip's dates overnight: %s",
  (_, element, selection) => {
    jest.useFakeTimers({ now: new Date(2027, 2, 10, 22) })
    render(
      <SafeAreaProvider initialMetrics={screenOfPhone}>
        <Provider store={store}>{element}</Provider>
      </SafeAreaProvider>,
    )
    act(() => jest.setSystemTime(new Date(2027, 2, 11, 8)))
    act(() => jest.advanceTimersByTime(10_000))
    expect(screen.getByText(selection)).toBeOnTheScreen()
  },
)
