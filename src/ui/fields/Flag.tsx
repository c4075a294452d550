import flags from '@assets/marks/flags.webp'
import type { CountryCode } from 'libphonenumber-js/min'
import { Image, StyleSheet, View } from 'react-native'

import { colorPalette } from '@/ui/theme/colorPalette'

import { FLAG_COLUMNS, FLAG_ROWS, phoneCountries } from './phoneCountries'

const places = new Map(phoneCountries.map(([code], index) => [code, index]))

/** Cut out of one sprite image. */
export const Flag = ({ country, size }: { country: CountryCode; size: number }) => {
  const place = places.get(country) ?? 0
  return (
    <View aria-hidden style={[styles.frame, { width: size, height: size, borderRadius: size / 2 }]}>
      <Image
        source={flags}
        style={{
          position: 'absolute',
          left: -(place % FLAG_COLUMNS) * size,
          top: -Math.floor(place / FLAG_COLUMNS) * size,
          width: FLAG_COLUMNS * size,
          height: FLAG_ROWS * size,
        }}
      />
      {/* White flags need an edge on a white field. */}
      <View style={[StyleSheet.absoluteFill, styles.edge, { borderRadius: size / 2 }]} />
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  edge: { borderColor: colorPalette.black[300], borderWidth: StyleSheet.hairlineWidth },
})
