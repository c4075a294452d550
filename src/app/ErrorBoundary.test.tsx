import { fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'

import { wait } from '@/platform/wait'
import { tripsApi, useGetTripsThemesQuery } from '@/services/api/tripsApi'
import { store } from '@/services/store/store'
import { Text } from '@/ui/text/Text'

import { ErrorBoundary } from './ErrorBoundary'

jest.mock('@/platform/identity', () => ({ idToken: async () => 'token' }))

const Themes = () => {
  const { data = [] } = useGetTripsThemesQuery()
  if (data.some(({ Name }) => Name === 'Broken')) throw new Error('Unexpected name')
  return <Text>{data.map(({ Name }) => Name).join()}</Text>
}

const realFetch = globalThis.fetch
afterEach(async () => {
  globalThis.fetch = realFetch
  store.dispatch(tripsApi.util.resetApiState())
  // The store notifies its subscribers one frame later.
  await wait(100)
})

test('recovers from a broken response once a retry returns another one', async () => {
  jest.spyOn(console, 'error').mockReturnValue()
  const responses = ['Broken', 'Broken', 'Beach'].map(Name => JSON.stringify([{ ThemeId: '1', Name }]))
  globalThis.fetch = jest.fn(async () => new Response(responses.shift()))
  render(
    <Provider store={store}>
      <ErrorBoundary>
        <Themes />
      </ErrorBoundary>
    </Provider>,
  )
  fireEvent.press(await screen.findByText('Try again'))
  // The service still returns the same response.
  expect(await screen.findByText("This page couldn't be shown")).toBeTruthy()
  fireEvent.press(await screen.findByText('Try again'))
  expect(await screen.findByText('Beach')).toBeTruthy()
})
