import { fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'

import { Input, type InputProps } from './Input'

const Form = ({ onChange, ...field }: InputProps) => {
  const [value, setValue] = useState('')
  const change = (text: string) => {
    setValue(text)
    onChange?.(text)
  }
  return <Input {...field} onChange={change} value={value} />
}

test.each([
  [{ keyboardType: 'email-address' }, ' paula@example.com ', 'paula@example.com', ' paula@example.com '],
  // The blank in the field separates the next word.
  [{ isTrimmed: true }, 'Anna ', 'Anna', 'Anna '],
  [{}, 'Anna ', 'Anna ', 'Anna '],
  [{ keyboardType: 'numeric' }, '٤۲', '42', '42'],
  [{ autoCapitalize: 'words' }, 'O’Brien', "O'Brien", 'O’Brien'],
] as const)('a field with %j reports "%s" as "%s" and shows "%s"', (props, typed, reported, shown) => {
  const onChange = jest.fn()
  render(<Form {...props} onChange={onChange} placeholder="Field" />)
  fireEvent.changeText(screen.getByLabelText('Field'), typed)
  expect(onChange).toHaveBeenCalledWith(reported)
  expect(screen.getByLabelText('Field').props.value).toBe(shown)
})
