import type { RefObject } from 'react'
import type { View } from 'react-native'

export type DayKeys = {
  /** The day that gets the focus first. */
  startAt: string
  press: (day: string) => void
  isListed: (day: string) => boolean
  showMonth: (month: string) => void
}

/** Phones need no keyboard navigation. */
export const useDayKeys = (_area: RefObject<View | null>, { startAt }: DayKeys) => startAt
