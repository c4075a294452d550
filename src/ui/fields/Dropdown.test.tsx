import { fireEvent, render, screen } from '@testing-library/react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'

import { screenOfPhone } from '../../../test-utils/screenOfPhone'
import { Dropdown, type DropdownProps } from './Dropdown'

const ages = ['Under 1', '1 year', '10 years'].map((label, index) => ({ label, value: [0, 1, 10][index] as number }))
const show = (props: Partial<DropdownProps<number>>) =>
  render(
    <SafeAreaProvider initialMetrics={screenOfPhone}>
      <Dropdown headerName="Age" onChange={() => undefined} options={ages} {...props} />
    </SafeAreaProvider>,
  )
const marked = () => screen.queryAllByRole('radio', { selected: true }).length

test.each([
  [0, 'Age: Under 1'],
  ['10', 'Age: 10 years'],
  [7, 'Age: 7'],
  ['', 'Select age at the time of check-out'],
  [undefined, 'Select age at the time of check-out'],
])('the value %j shows as "%s"', (value, name) => {
  show({ value })
  expect(screen.getByRole('button', { name })).toBeTruthy()
})

test('hands a number over as a number', () => {
  const onChange = jest.fn()
  show({ onChange })
  fireEvent.press(screen.getByRole('radio', { name: /10 years/ }))
  expect(onChange).toHaveBeenCalledWith(10)
})

test('marks no option that was neither chosen nor would be taken by "Done"', () => {
  show({ setShowRoomsSheet: jest.fn(), showSearch: true })
  expect(marked()).toBe(1)
  fireEvent.changeText(screen.getByPlaceholderText('Search...'), 'year')
  expect(screen.getAllByRole('radio')).toHaveLength(2)
  expect(marked()).toBe(0)
  screen.unmount()
  show({})
  expect(marked()).toBe(0)
})
