import { act, fireEvent, render, screen } from '@testing-library/react-native'

import { Button } from './Button'

const press = () => fireEvent.press(screen.getByRole('button'))
const wait = (ms: number) => act(() => void jest.advanceTimersByTime(ms))

beforeEach(() => void jest.useFakeTimers())
afterEach(() => void jest.useRealTimers())

test('a double tap counts once, a later press again', () => {
  const onPress = jest.fn()
  render(<Button onPress={onPress} text="Pay" />)
  press()
  wait(100)
  press()
  expect(onPress).toHaveBeenCalledTimes(1)
  expect(screen.getByRole('button')).toBeDisabled()

  wait(500)
  expect(screen.getByRole('button')).toBeEnabled()
  press()
  expect(onPress).toHaveBeenCalledTimes(2)
})

test('a press on a disabled button is swallowed, also for what lies under it', () => {
  const onPress = jest.fn()
  const stopPropagation = jest.fn()
  render(<Button disabled onPress={onPress} text="Pay" />)
  fireEvent.press(screen.getByRole('button'), { stopPropagation })
  expect(onPress).not.toHaveBeenCalled()
  expect(stopPropagation).toHaveBeenCalled()
})

test('switching disabled off unlocks at once, and the next press keeps its whole lock', () => {
  const onPress = jest.fn()
  render(<Button onPress={onPress} text="Pay" />)
  press()
  wait(100)
  screen.rerender(<Button disabled onPress={onPress} text="Pay" />)
  screen.rerender(<Button onPress={onPress} text="Pay" />)
  wait(100)
  press()
  expect(onPress).toHaveBeenCalledTimes(2)
  wait(350)
  press()
  expect(onPress).toHaveBeenCalledTimes(2)
})

test('an action that fails unlocks the button too', () => {
  const onPress = jest.fn(() => {
    throw new Error('No connection')
  })
  render(<Button onPress={onPress} text="Pay" />)
  expect(press).toThrow('No connection')
  wait(500)
  expect(press).toThrow('No connection')
})
