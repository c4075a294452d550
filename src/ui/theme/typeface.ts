import type { TextStyle } from 'react-native'

import { fontStyle } from '@/platform/fonts'

/** The name under which the app's typeface is known everywhere. The font files behind it are Inter's. */
export const typeface = 'Aktiv Grotesk'

/** The typeface in one weight, in the form in which this platform finds it. Put it after the caller's styles. */
export const typefaceStyle = (weight?: TextStyle['fontWeight']) => fontStyle(typeface, weight)
