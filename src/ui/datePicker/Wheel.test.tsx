import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Platform } from 'react-native'

import { emitPressStart } from '@/platform/pressStart'

import { ROW_HEIGHT, Wheel } from './Wheel'

const years = ['1988', '1989', '1990']

test.each([
  ['a turning wheel reports its middle row before another control is pressed', ['touchStart', 'touchEnd'], [2]],
  ['a wheel turned by a mouse does so too', [], [2]],
  ['a wheel that is still held does not', ['touchStart'], []],
])('%s', async (_, touches, reported) => {
  jest.useFakeTimers()
  const onSettle = jest.fn()
  render(<Wheel index={0} label="Year" onSettle={onSettle} options={years} />)
  const wheel = screen.getByLabelText('Year')
  for (const touch of touches) fireEvent(wheel, touch)
  fireEvent.scroll(screen.getByText('1988'), { nativeEvent: { contentOffset: { y: 2 * ROW_HEIGHT } } })
  await act(async () => {
    emitPressStart()
    await jest.advanceTimersByTimeAsync(10)
  })
  expect(onSettle.mock.calls.flat()).toEqual(reported)
})

test('a stalled animation towards a chosen row does not settle on the way', async () => {
  jest.useFakeTimers()
  const onSettle = jest.fn()
  const wheelAt = (index: number) => <Wheel index={index} label="Year" onSettle={onSettle} options={years} />
  const { rerender } = render(wheelAt(0))
  fireEvent(screen.getByText('1988'), 'layout')
  rerender(wheelAt(2))
  fireEvent.scroll(screen.getByText('1988'), { nativeEvent: { contentOffset: { y: ROW_HEIGHT } } })
  emitPressStart()
  await act(() => jest.advanceTimersByTimeAsync(500))
  expect(onSettle).not.toHaveBeenCalled()
})

test('VoiceOver turns the wheel row by row, up to its end', () => {
  jest.replaceProperty(Platform, 'OS', 'ios')
  const onSettle = jest.fn()
  const wheelAt = (index: number) => <Wheel index={index} label="Year" onSettle={onSettle} options={years} />
  const { rerender } = render(wheelAt(1))
  const turn = (actionName: string) =>
    fireEvent(screen.getByLabelText('Year'), 'accessibilityAction', { nativeEvent: { actionName } })
  turn('increment')
  rerender(wheelAt(2))
  turn('increment')
  turn('decrement')
  expect(onSettle.mock.calls.flat()).toEqual([2, 1])
})
