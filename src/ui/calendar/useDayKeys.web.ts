import { addMonths } from 'date-fns'
import { type RefObject, useEffect, useEffectEvent, useState } from 'react'
import type { View } from 'react-native'

import { elementOf } from '@/platform/browser/elementOf'
import { dayText, readDay } from '@/services/utils/dates'

import { daysAfter } from './dayRange'
import type { DayKeys } from './useDayKeys'

const byMonths = (day: string, count: number) => dayText(addMonths(readDay(day), count))

const steps: Record<string, (day: string) => string> = {
  ArrowLeft: day => daysAfter(day, -1),
  ArrowRight: day => daysAfter(day, 1),
  ArrowUp: day => daysAfter(day, -7),
  ArrowDown: day => daysAfter(day, 7),
  Home: day => daysAfter(day, -readDay(day).getDay()),
  End: day => daysAfter(day, 6 - readDay(day).getDay()),
  PageUp: day => byMonths(day, -1),
  PageDown: day => byMonths(day, 1),
}

// Frames to wait for a month to render after scrolling.
const LONGEST_WAIT = 30

const focusDay = (area: HTMLElement, day: string, framesLeft = LONGEST_WAIT) => {
  const cell = area.querySelector<HTMLElement>(`[data-testid="${day}"]`)
  if (cell) cell.focus()
  else if (framesLeft > 0) requestAnimationFrame(() => focusDay(area, day, framesLeft - 1))
}

/** Arrow keys for the calendar. Returns the day that the Tab key focuses. */
export const useDayKeys = (areaRef: RefObject<View | null>, { startAt, press, isListed, showMonth }: DayKeys) => {
  const [moved, setMoved] = useState<{ from: string; day: string }>()
  // A new selection resets the keyboard's position.
  const tabStop = moved && moved.from === startAt ? moved.day : startAt

  const handleKey = useEffectEvent((area: HTMLElement, event: KeyboardEvent) => {
    const day = (event.target as HTMLElement).dataset.testid ?? ''
    if (!/^\d{4}-\d\d-\d\d$/.test(day) || event.altKey || event.ctrlKey || event.metaKey) return
    if (event.key === ' ') {
      event.preventDefault()
      press(day)
      return
    }
    const next = steps[event.key]?.(day)
    if (!next) return
    event.preventDefault()
    if (!isListed(next)) return
    setMoved({ from: startAt, day: next })
    if (!area.querySelector(`[data-testid="${next}"]`)) showMonth(next.slice(0, 7))
    focusDay(area, next)
  })

  useEffect(() => {
    const area = elementOf(areaRef.current)
    if (!area) return
    const listen = (event: KeyboardEvent) => handleKey(area, event)
    area.addEventListener('keydown', listen)
    return () => area.removeEventListener('keydown', listen)
  }, [areaRef])

  return tabStop
}
