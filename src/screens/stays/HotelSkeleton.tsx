import { StyleSheet, View } from 'react-native'

import { Button } from '@/ui'
import { ScreenFooter } from '@/ui/footers/ScreenFooter'
import { BackDisc } from '@/ui/headers/BackDisc'
import { Skeleton } from '@/ui/status/Skeleton'
import { textSizes } from '@/ui/text/textSizes'
import { colorPalette, normalize, SCREEN_WIDTH } from '@/ui/theme'

const bar = (width: `${number}%`, height = 14) => (
  <Skeleton style={{ borderRadius: 6, height: normalize(height), width }} />
)

const About = () => (
  <View style={styles.card}>
    {bar('55%', 22)}
    {bar('35%')}
    {(['100%', '96%', '98%', '92%', '97%', '60%'] as const).map((width, line) => (
      <View key={line}>{bar(width, 12)}</View>
    ))}
    {bar('28%')}
  </View>
)

export const HotelSkeleton = ({ hasFooter }: { hasFooter: boolean }) => (
  <View style={styles.screen}>
    <View accessible aria-busy aria-label="Loading the hotel" role="progressbar" style={styles.page}>
      <Skeleton style={styles.picture} />
      <View style={styles.card}>
        {bar('30%')}
        {bar('80%', 24)}
        {bar('55%', 18)}
      </View>
      <About />
      <View style={styles.card}>
        {bar('60%', 22)}
        <Skeleton style={styles.map} />
        {bar('75%')}
        {[0, 1, 2, 3].map(row => (
          <View key={row} style={styles.row}>
            {bar('60%')}
            {bar('18%')}
          </View>
        ))}
        {bar('50%')}
      </View>
      <About />
    </View>
    <BackDisc isAlone />
    {hasFooter ? (
      <ScreenFooter isRow>
        <View style={styles.prices}>
          {bar('70%')}
          {bar('50%', 18)}
        </View>
        <Button disabled text="Select Room" />
      </ScreenFooter>
    ) : null}
  </View>
)

const styles = StyleSheet.create({
  screen: { backgroundColor: colorPalette.navyBlue[200], flex: 1 },
  page: { flex: 1, gap: normalize(10), overflow: 'hidden' },
  picture: { height: SCREEN_WIDTH / 1.5, marginBottom: -normalize(10), width: '100%' },
  card: { backgroundColor: colorPalette.white, gap: normalize(12), padding: normalize(16) },
  map: { borderRadius: 12, height: (SCREEN_WIDTH - 30) / 1.9, width: '100%' },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  // The height of the three lines that replace the bars.
  prices: {
    flex: 1,
    gap: normalize(8),
    height: textSizes.body_2.lineHeight + textSizes.body_1.lineHeight + textSizes.h6.lineHeight,
    justifyContent: 'center',
  },
})
