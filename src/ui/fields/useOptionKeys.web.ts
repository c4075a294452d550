import { type KeyboardEvent, useEffect, useRef } from 'react'

import type { OptionKeys } from './useOptionKeys'

const PAGE = 5
/** Longest pause between letters of one typed word. */
const WORD_PAUSE_MS = 700

/** Makes a view a list box with arrow keys and type-ahead. */
export const useOptionKeys = ({ id, options, marked, autoFocus = false, onMark, onPick }: OptionKeys) => {
  const list = useRef<HTMLElement>(null)
  const word = useRef({ letters: '', time: 0 })

  const findByLetter = (letter: string, time: number) => {
    const isNew = time - word.current.time > WORD_PAUSE_MS
    const letters = (isNew ? '' : word.current.letters) + letter.toLowerCase()
    word.current = { letters, time }
    return options.findIndex(({ label }) => label.toLowerCase().startsWith(letters))
  }

  const onKeyDown = (event: KeyboardEvent) => {
    if (event.ctrlKey || event.metaKey || event.altKey) return
    const last = options.length - 1
    const steps: Record<string, number> = {
      ArrowDown: marked + 1,
      ArrowUp: marked - 1,
      PageDown: marked + PAGE,
      PageUp: marked - PAGE,
      Home: 0,
      End: last,
    }
    const next = steps[event.key] ?? (event.key.length === 1 ? findByLetter(event.key, event.timeStamp) : undefined)
    if (event.key === 'Enter') onPick?.()
    else if (next === undefined) return
    else if (last >= 0 && !(event.key.length === 1 && next < 0)) onMark(Math.min(last, Math.max(0, next)))
    event.preventDefault()
  }

  useEffect(() => {
    if (autoFocus) list.current?.focus({ preventScroll: true })
  }, [autoFocus])

  return {
    ref: list,
    role: 'listbox',
    // The active option is announced instead.
    'aria-valuetext': undefined,
    'aria-activedescendant': marked < 0 ? undefined : `${id}${marked}`,
    tabIndex: 0,
    onKeyDown,
  }
}
