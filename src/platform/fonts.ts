import icomoon from '@assets/fonts/icomoon.ttf'
import { Inter_300Light } from '@expo-google-fonts/inter/300Light'
import { Inter_400Regular } from '@expo-google-fonts/inter/400Regular'
import { Inter_400Regular_Italic } from '@expo-google-fonts/inter/400Regular_Italic'
import { Inter_500Medium } from '@expo-google-fonts/inter/500Medium'
import { Inter_600SemiBold } from '@expo-google-fonts/inter/600SemiBold'
import { Inter_700Bold } from '@expo-google-fonts/inter/700Bold'
import { Inter_700Bold_Italic } from '@expo-google-fonts/inter/700Bold_Italic'
import { type FontSource, loadAsync } from 'expo-font'
import type { TextStyle } from 'react-native'

/** iPhones don't slant upright letters, so the weights of italic texts need a second file. */
const files = {
  300: [Inter_300Light],
  400: [Inter_400Regular, Inter_400Regular_Italic],
  500: [Inter_500Medium],
  600: [Inter_600SemiBold],
  700: [Inter_700Bold, Inter_700Bold_Italic],
}

const nameOf = (family: string, weight: number | string) => `${family} ${weight}`

const definition = (fontFamily: string, paths: FontSource[]) => ({
  fontFamily,
  fontDefinitions: paths.map(path => ({ path })),
})

/** Must finish before the first render. */
export const loadFonts = (family: string) =>
  loadAsync([
    definition('icomoon', [icomoon]),
    ...Object.entries(files).map(([weight, paths]) => definition(nameOf(family, weight), paths)),
  ])

const toNumber = (weight: TextStyle['fontWeight']) => {
  if (weight === 'bold') return 700
  const value = Number(weight)
  return Number.isNaN(value) ? 400 : Math.min(700, Math.max(300, value))
}

/** Phones find fonts loaded at run time by name only, so each weight is a family of its own. */
export const fontStyle = (family: string, weight: TextStyle['fontWeight']): TextStyle => ({
  fontFamily: nameOf(family, toNumber(weight)),
  fontWeight: 'normal',
})
