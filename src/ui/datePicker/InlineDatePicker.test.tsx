import { act, fireEvent, render, screen } from '@testing-library/react-native'

import { InlineDatePicker } from './InlineDatePicker'

test('wheels that settle before a re-render keep the changes of each other', () => {
  const onChange = jest.fn()
  render(<InlineDatePicker maximumDate={new Date(2045, 11, 31)} onChange={onChange} value={new Date(2031, 4, 20)} />)
  act(() => {
    for (const row of ['21', 'June', '2032']) fireEvent.press(screen.getByText(row))
  })
  expect(onChange.mock.lastCall).toEqual([new Date(2032, 5, 21)])
})
