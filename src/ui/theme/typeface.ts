import type { TextStyle } from 'react-native'

import { fontStyle } from '@/platform/fonts'

/** Name of the typeface in the design. The font files are Inter's. */
export const typeface = 'Aktiv Grotesk'

/** Resolves a font weight for this platform. Must come after the caller's styles. */
export const typefaceStyle = (weight?: TextStyle['fontWeight']) => fontStyle(typeface, weight)
