import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { Text } from '@/ui'
import { ScreenFooter } from '@/ui/footers/ScreenFooter'
import { colorPalette, normalize } from '@/ui/theme'

type Props = {
  price: string
  above?: string
  below?: string
  /** Opens the price summary. */
  onSummary?: () => void
  /** The button of the next step. */
  children: ReactNode
}

export const PriceFooter = ({ price, above, below, onSummary, children }: Props) => (
  <ScreenFooter isRow>
    <View style={styles.prices}>
      {above ? (
        <Text body_2 style={styles.hint}>
          {above}
        </Text>
      ) : null}
      <Text style={styles.price}>{price}</Text>
      {below ? (
        <Text body_2 style={styles.hint}>
          {below}
        </Text>
      ) : null}
      {onSummary ? (
        <Text body_2 onPress={onSummary} style={styles.link}>
          View price summary
        </Text>
      ) : null}
    </View>
    <View style={styles.button}>{children}</View>
  </ScreenFooter>
)

const styles = StyleSheet.create({
  prices: { flexShrink: 1 },
  hint: { color: colorPalette.black[500] },
  price: { color: colorPalette.navyBlue[900], fontSize: normalize(19), fontWeight: '700' },
  link: { alignSelf: 'flex-start', color: colorPalette.cyan[900], fontWeight: '600', paddingVertical: normalize(4) },
  // Longer labels make it wider; a spinner in their place doesn't make it narrower.
  button: { minWidth: normalize(120) },
})
