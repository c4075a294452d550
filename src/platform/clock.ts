import { getCalendars } from 'expo-localization'

/** Whether this device counts hours to 24. */
export const has24Hours = () => getCalendars()[0]?.uses24hourClock ?? false
