import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { formatToDollar } from '@/services/utils/prices'
import { Text } from '@/ui'
import { ScreenFooter } from '@/ui/footers/ScreenFooter'
import { colorPalette, normalize } from '@/ui/theme'

type Props = {
  total: number | undefined
  /** How many fly for it. */
  note: string
  onSummary?: () => void
  /** The button that goes on. */
  children: ReactNode
}

/** What the flights cost for everybody, and the way on. */
export const FlightFooter = ({ total, note, onSummary, children }: Props) => (
  <ScreenFooter style={styles.footer}>
    <View style={styles.texts}>
      <Text h4 style={styles.total}>
        {formatToDollar(total)}
      </Text>
      <Text body_2 style={styles.note}>
        {note}
      </Text>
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
  footer: {
    alignItems: 'center',
    backgroundColor: colorPalette.white,
    flexDirection: 'row',
    gap: normalize(12),
    justifyContent: 'space-between',
  },
  texts: { flexShrink: 1, gap: normalize(2) },
  total: { color: colorPalette.navyBlue[900], fontWeight: '700' },
  note: { color: colorPalette.black[500] },
  link: { alignSelf: 'flex-start', color: colorPalette.cyan[900], fontWeight: '600', paddingVertical: normalize(4) },
  // Wider where the words need it.
  button: { minWidth: normalize(120) },
})
