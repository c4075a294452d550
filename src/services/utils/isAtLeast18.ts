import { differenceInYears } from 'date-fns'

/** Whoever has their 18th birthday today is old enough. */
export const isAtLeast18 = (birthday: Date, now = new Date()) => differenceInYears(now, birthday) >= 18
