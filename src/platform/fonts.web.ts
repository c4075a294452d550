import type { TextStyle } from 'react-native'

/** The page's style sheet loads the fonts. */
export const loadFonts = async (_family: string) => {}

export const fontStyle = (family: string, weight: TextStyle['fontWeight'] = 'normal'): TextStyle => ({
  fontFamily: `${family}, ${family} Fallback, sans-serif`,
  fontWeight: weight,
})
