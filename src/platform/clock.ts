import { getCalendars } from 'expo-localization'

export const has24Hours = () => getCalendars()[0]?.uses24hourClock ?? false
