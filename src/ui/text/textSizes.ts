import { Platform, StyleSheet } from 'react-native'

import { normalize } from '@/ui/theme/normalizeWidth'

const size = (fontSize: number, lineHeight: number) => ({
  fontSize: normalize(fontSize),
  lineHeight: normalize(lineHeight),
})

const isAndroid = Platform.OS === 'android'

/** If several sizes are set on one text, the last in this order wins. */
export const textSizes = StyleSheet.create({
  h1: size(40, 51.2),
  h2: size(33, 42.24),
  h3: size(28, 35.84),
  h4: size(23, 29.44),
  h5: size(isAndroid ? 20 : 19, 24.32),
  h6: size(16, 21.68),
  h6_1: size(16, 24),
  body_1: size(14, 21),
  body_2: size(isAndroid ? 14 : 13, 16.64),
  body_3: size(11, 14.08),
})

export type TextSize = keyof typeof textSizes

export const textSizeNames = Object.keys(textSizes) as TextSize[]
