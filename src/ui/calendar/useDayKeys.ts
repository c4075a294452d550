import type { RefObject } from 'react'
import type { View } from 'react-native'

export type DayKeys = {
  /** The day that the keyboard reaches first. */
  startAt: string
  press: (day: string) => void
  isListed: (day: string) => boolean
  showMonth: (month: string) => void
}

/** Phones have no keys for a calendar. */
export const useDayKeys = (_area: RefObject<View | null>, { startAt }: DayKeys) => startAt
