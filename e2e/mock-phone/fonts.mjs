import { readFileSync } from 'node:fs'
import path from 'node:path'

import * as fontkit from 'fontkit'

const root = path.join(import.meta.dirname, '..', '..')
const inter = name => path.join(root, 'node_modules/@expo-google-fonts/inter', name)

/** Bundled fonts and their files. */
export const fontFiles = {
  'Aktiv Grotesk 300': inter('300Light/Inter_300Light.ttf'),
  'Aktiv Grotesk 400': inter('400Regular/Inter_400Regular.ttf'),
  'Aktiv Grotesk 500': inter('500Medium/Inter_500Medium.ttf'),
  'Aktiv Grotesk 600': inter('600SemiBold/Inter_600SemiBold.ttf'),
  'Aktiv Grotesk 700': inter('700Bold/Inter_700Bold.ttf'),
  icomoon: path.join(root, 'assets/fonts/icomoon.ttf'),
  // Replaces Android's system font.
  System: inter('400Regular/Inter_400Regular.ttf'),
}

const EMOJI = String.raw`\p{Extended_Pictographic}\p{Regional_Indicator}`
const RUNS = new RegExp(String.raw`[${EMOJI}\u200d\ufe0f]+|[^${EMOJI}\u200d\ufe0f]+`, 'gu')
const STARTS_WITH_EMOJI = new RegExp(`^[${EMOJI}]`, 'u')
const ONE_EMOJI = /\p{Extended_Pictographic}|\p{Regional_Indicator}{2}/gu

const fonts = new Map()
const fontOf = family => {
  if (!fonts.has(family)) {
    const font = fontkit.create(readFileSync(fontFiles[family] ?? fontFiles.System))
    fonts.set(family, { font, em: font.unitsPerEm, widths: new Map() })
  }
  return fonts.get(family)
}

/** Line height of a style, and the padding that Android adds above the first and below the last line. */
export const metricsOf = ({ fontFamily = 'System', fontSize = 14, letterSpacing = 0, lineHeight }) => {
  const { font, em } = fontOf(fontFamily)
  const scaled = units => (units / em) * fontSize
  const [ascent, descent] = [scaled(font.ascent), scaled(-font.descent)]
  return {
    family: fontFamily,
    size: fontSize,
    spacing: letterSpacing,
    height: lineHeight ?? ascent + descent,
    padTop: lineHeight ? 0 : Math.max(0, scaled(font.bbox.maxY) - ascent),
    padBottom: lineHeight ? 0 : Math.max(0, scaled(-font.bbox.minY) - descent),
  }
}

export const widthOf = (text, { family, size, spacing }) => {
  const { font, em, widths } = fontOf(family)
  if (!widths.has(text)) {
    // Emojis come from another font and are about as wide as the line is high.
    const widthOfRun = run =>
      STARTS_WITH_EMOJI.test(run) ? 1.2 * (run.match(ONE_EMOJI)?.length ?? 0) : font.layout(run).advanceWidth / em
    widths.set(
      text,
      (text.match(RUNS) ?? []).reduce((sum, run) => sum + widthOfRun(run), 0),
    )
  }
  return widths.get(text) * size + spacing * [...text].length
}
