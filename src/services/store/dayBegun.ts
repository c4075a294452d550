import { createAction } from '@reduxjs/toolkit'

import { isPastDay } from '@/services/utils/dates'

/** Dispatched with the new date at midnight while a search form is open; slices drop past dates. */
export const dayBegun = createAction<string>('dayBegun')

export const isOver = (date: { from?: string } | '' | undefined, today: string) =>
  Boolean(date && isPastDay(date.from, today))
