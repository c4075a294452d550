import { createAction } from '@reduxjs/toolkit'

import { isPastDay } from '@/services/utils/dates'

/** Sent with the new day while a search form stands open: what it holds of the days before can't be searched for. */
export const dayBegun = createAction<string>('dayBegun')

export const isOver = (date: { from?: string } | '' | undefined, today: string) =>
  Boolean(date && isPastDay(date.from, today))
