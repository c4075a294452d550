/*
 * Draws placeholders in the shape of an activity's details: a picture, two cards of text bars, and
 * a footer with price bars beside a disabled button. Bars turns a list of percentages into one
 * card, one bar per entry. Screen readers meet the loading area as a single progressbar, while the
 * back disc stays outside it and can be reached on its own.
 */
import { StyleSheet, View } from 'react-native'

import { Button } from '@/ui'
import { ScreenFooter } from '@/ui/footers/ScreenFooter'
import { BackDisc } from '@/ui/headers/BackDisc'
import { Skeleton } from '@/ui/status/Skeleton'
import { colorPalette, normalize, SCREEN_WIDTH } from '@/ui/theme'

const Bars = ({ widths }: { widths: number[] }) => (
  <View style={styles.card}>
    {widths.map((width, line) => (
      <Skeleton key={line} style={[styles.bar, { width: `${width}%` }]} />
    ))}
  </View>
)

export const ActivityDetailsLoader = () => (
  <View style={styles.screen}>
    <View accessible aria-busy aria-label="Loading the activity" role="progressbar" style={styles.page}>
      <Skeleton style={styles.picture} />
      <Bars widths={[30, 85, 70, 45, 35, 50]} />
      <Bars widths={[55, 100, 96, 98, 92, 97, 60, 28]} />
    </View>
    <BackDisc isAlone />
    <ScreenFooter isRow>
      <View style={styles.prices}>
        <View style={styles.hints}>
          <Skeleton style={[styles.bar, styles.hint]} />
          <Skeleton style={[styles.bar, styles.hint]} />
        </View>
        <Skeleton style={[styles.bar, styles.price]} />
        <Skeleton style={[styles.bar, styles.price]} />
      </View>
      <Button disabled text="See availability" />
    </ScreenFooter>
  </View>
)

/**
 * The picture's negative bottom margin cancels the page's gap of 10, so the first card touches the
 * picture while the two cards stay apart. In the style arrays hint and price come after bar, which
 * lets them override its height.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: colorPalette.navyBlue[200], flex: 1 },
  page: { flex: 1, gap: normalize(10), overflow: 'hidden' },
  picture: { height: SCREEN_WIDTH / 1.5, marginBottom: -normalize(10), width: '100%' },
  card: { backgroundColor: colorPalette.white, gap: normalize(12), padding: normalize(16) },
  bar: { borderRadius: 6, height: normalize(14) },
  prices: { flex: 1, gap: normalize(6) },
  hints: { flexDirection: 'row', gap: normalize(6) },
  hint: { height: normalize(10), width: '30%' },
  price: { height: normalize(16), width: '66%' },
})
