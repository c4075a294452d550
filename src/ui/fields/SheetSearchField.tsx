import { useState } from 'react'

import { Input, type InputProps } from './Input'

type Props = Omit<InputProps, 'icon' | 'onChange' | 'value'> & {
  /** What stands in the field when it appears. */
  start: string | (() => string)
  onChange: (text: string) => void
}

/**
 * A search in a sheet. It holds the typed text itself: what a phone's sheet gets from outside comes too late for a quick
 * typist.
 */
export const SheetSearchField = ({ start, onChange, ...field }: Props) => {
  const [text, setText] = useState(start)
  const change = (typed: string) => {
    setText(typed)
    onChange(typed)
  }
  return <Input {...field} icon="Search" onChange={change} value={text} />
}
