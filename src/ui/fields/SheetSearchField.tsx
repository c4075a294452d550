import { useState } from 'react'

import { Input, type InputProps } from './Input'

type Props = Omit<InputProps, 'icon' | 'onChange' | 'value'> & {
  /** Initial text. */
  start: string | (() => string)
  onChange: (text: string) => void
}

/**
 * Keeps the text in its own state: in a phone's sheet, a value passed from outside arrives too late and drops letters.
 */
export const SheetSearchField = ({ start, onChange, ...field }: Props) => {
  const [text, setText] = useState(start)
  const change = (typed: string) => {
    setText(typed)
    onChange(typed)
  }
  return <Input {...field} icon="Search" onChange={change} value={text} />
}
