/*
 * Drives the header with an `Animated.Value` and reads the resulting styles, to check that the tab
 * strip follows the scroll and stops at the bar. Without `other`, this is the trip variant.
 */
import { act, render, screen } from '@testing-library/react-native'
import { Animated, StyleSheet, type ViewStyle } from 'react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'

import { store } from '@/services/store/store'

import { DetailsHeader } from './DetailsHeader'

const frame = { height: 800, width: 400, x: 0, y: 0 }

test.each([0, 48])('below a status bar of %i the tabs move as far as the page, until they meet the bar', statusBar => {
  const scrollY = new Animated.Value(0)
  render(
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={{ frame, insets: { bottom: 0, left: 0, right: 0, top: statusBar } }}>
        <DetailsHeader name="Rome" scrollY={scrollY} setActiveTabId={() => undefined} tabs={[{ id: 1, label: 'A' }]} />
      </SafeAreaProvider>
    </Provider>,
  )
  const styleOf = (id: string) => StyleSheet.flatten<ViewStyle>(screen.getByTestId(id).props.style)
  const stripAt = (y: number) => {
    act(() => scrollY.setValue(y))
    const { top, transform } = styleOf('tab-strip')
    // The strip's place is its fixed `top` plus the animated shift.
    return Number(top) + (transform as { translateY: number }[])[0]!.translateY
  }
  const start = stripAt(0)
  // Pulling the page down by 40 moves the strip down by 40 as well, hence the negative entry.
  expect([-40, 20, 60, 80].map(y => start - stripAt(y))).toEqual([-40, 20, 60, 80])
  const bar = styleOf('details-bar')
  expect(bar.paddingTop).toBe(statusBar)
  // At 500 the shift is clamped, with the strip's upper 10 tucked under the bar.
  expect(stripAt(500)).toBe(Number(bar.height) - 10)
})
