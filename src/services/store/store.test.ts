import { clearPersonalData } from './clearPersonalData'
import { rootReducer, store } from './store'
import { setTabBarProps } from './tabBarSlice'

jest.mock('@/services/api/RestApiUtils', () => ({}))

test('the copied tab bar keeps its functions and doesn’t freeze the navigation', () => {
  const warning = jest.spyOn(console, 'error').mockImplementation()
  const navigation = { navigate: () => undefined, inner: {} }
  store.dispatch(setTabBarProps({ navigation } as never))
  expect(store.getState().tabBar.tabBarProps.navigation).toBe(navigation)
  expect(Object.isFrozen(navigation) || Object.isFrozen(navigation.inner)).toBe(false)
  expect(warning).not.toHaveBeenCalled()
})

test('signing out clears all personal data from the store', () => {
  const held = Object.entries(store.getState())
  const isCache = ([, state]: [string, object]) => 'queries' in state
  const sent: { type: string }[] = []
  clearPersonalData(action => (sent.push(action), action))
  expect(sent.map(({ type }) => type)).toEqual(
    expect.arrayContaining(held.filter(isCache).map(([name]) => `${name}/resetApiState`)),
  )

  // Fills every field, so that new slices are covered too.
  const full = Object.fromEntries(held.map(([name, state]) => [name, { ...state, theirs: 'a phone number' }]))
  const cleared = sent.reduce(rootReducer, full as unknown as ReturnType<typeof rootReducer>)
  expect(JSON.stringify(cleared)).not.toContain('theirs')
  expect(cleared).toEqual(rootReducer(undefined, { type: 'start' }))
})
