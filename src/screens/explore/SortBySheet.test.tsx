/*
 * Renders the sheet against the real Redux store and checks three things per case: which radio
 * starts out marked, what the caller is told after a press, and what the stays slice then holds.
 * The cases cover stays and cars, a sort pair that matches no row, and a choice without sort
 * fields.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'

import { updateSortBy } from '@/services/store/staysSlice'
import { store } from '@/services/store/store'

import { screenOfPhone } from '../../../test-utils/screenOfPhone'
import { SortBySheet } from './SortBySheet'

/**
 * Dispatched before each case. The car cases expect it back untouched, which shows that a car
 * choice doesn't write to the stays slice.
 */
const before = { id: 5, sortBy: 'rating', order: 'desc' }
const nothing = () => undefined

// In the second case "rating" with an empty order matches no row, so the first one, "Preferred",
// is marked. Picking it must leave the stored sort undefined, although the callback still gets
// "preferred" and "asc".
test.each([
  [
    'stays',
    'rating',
    'desc',
    'Rating High-Low',
    'Price Low-High',
    ['price', 'asc'],
    { id: 2, sortBy: 'price', order: 'asc' },
  ],
  ['stays', 'rating', '', 'Preferred', 'Preferred', ['preferred', 'asc'], undefined],
  ['cars', '', '', 'Recommended', 'Price - Lowest first', ['PRICE', 'ASC'], before],
  ['cars', 'PRICE', 'ASC', 'Price - Lowest first', 'Recommended', [undefined, undefined], before],
])(
  '%s by "%s" "%s" mark %s, and a choice is reported',
  async (what, sortBy, order, marked, pressed, reported, stored) => {
    store.dispatch(updateSortBy(before))
    const onSortChange = jest.fn()
    await render(
      <SafeAreaProvider initialMetrics={screenOfPhone}>
        <Provider store={store}>
          <SortBySheet
            closeSheet={nothing}
            isCarScreen={what === 'cars'}
            onSortChange={onSortChange}
            order={order}
            sortBy={sortBy}
          />
        </Provider>
      </SafeAreaProvider>,
    )
    expect(screen.getByRole('radio', { checked: true })).toHaveTextContent(new RegExp(marked))
    await fireEvent.press(screen.getByText(pressed))
    expect(onSortChange).toHaveBeenCalledWith(...reported)
    expect(store.getState().stays.sort).toEqual(stored)
  },
)
