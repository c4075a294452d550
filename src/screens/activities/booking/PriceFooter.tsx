import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { Text } from '@/ui'
import { ScreenFooter } from '@/ui/footers/ScreenFooter'
import { colorPalette, normalize } from '@/ui/theme'

type Props = { price: string; above?: string; below?: string; children: ReactNode }

/** What the booking costs so far, and the way on. */
export const PriceFooter = ({ price, above, below, children }: Props) => (
  <ScreenFooter style={styles.footer}>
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
    </View>
    {children}
  </ScreenFooter>
)

const styles = StyleSheet.create({
  footer: {
    alignItems: 'center',
    backgroundColor: colorPalette.white,
    flexDirection: 'row',
    gap: normalize(12),
    justifyContent: 'space-between',
  },
  prices: { flexShrink: 1 },
  hint: { color: colorPalette.black[500] },
  price: { color: colorPalette.navyBlue[900], fontSize: normalize(19), fontWeight: '700' },
})
