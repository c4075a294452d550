/*
 * Opens the age sheet for a child without an age, scrolls the wheel and presses "Done" straight
 * away, then checks which age the caller got.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { createRef } from 'react'
import { SafeAreaProvider } from 'react-native-safe-area-context'

import { screenOfPhone } from '../../../test-utils/screenOfPhone'
import { AgeSheet, type AgeSheetRef } from './AgeSheet'

test('"Done" takes the age on which a turning wheel settles', () => {
  jest.useFakeTimers()
  const sheet = createRef<AgeSheetRef>()
  const onChoose = jest.fn()
  render(
    <SafeAreaProvider initialMetrics={screenOfPhone}>
      <AgeSheet onChoose={onChoose} ref={sheet} />
    </SafeAreaProvider>,
  )
  act(() => sheet.current?.ask({ room: 0, child: 0, age: null }))
  // Five rows of 35 below "Under 1", which stands for 0, so the expected age is 5.
  fireEvent.scroll(screen.getByText('Under 1'), { nativeEvent: { contentOffset: { x: 0, y: 5 * 35 } } })
  fireEvent.press(screen.getByRole('button', { name: 'Done' }))
  act(() => jest.advanceTimersByTime(200))
  // Judges the last call only, after the pending timers of 200 ms have run.
  expect(onChoose).toHaveBeenLastCalledWith({ room: 0, child: 0, age: 5 })
})
