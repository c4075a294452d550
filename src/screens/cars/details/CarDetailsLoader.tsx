/*
 * Stands in for a car page while its data loads, with placeholder bars laid out like the car
 * section, the texts and the footer. It has no props or state, and its callers draw their own
 * header above it.
 */
import { ScrollView, StyleSheet, View } from 'react-native'

import { checkoutStyles } from '@/screens/booking'
import { Button } from '@/ui'
import { ScreenFooter } from '@/ui/footers/ScreenFooter'
import { Skeleton } from '@/ui/status/Skeleton'
import { colorPalette, normalize } from '@/ui/theme'

import { bar, CarBars } from '../bars'

/**
 * accessible makes the scroll view a single element, so a screen reader meets one progress bar
 * named "Loading the car" instead of the separate placeholders.
 */
export const CarDetailsLoader = () => (
  <View style={styles.screen}>
    <ScrollView
      accessible
      aria-busy
      aria-label="Loading the car"
      role="progressbar"
      contentContainerStyle={checkoutStyles.content}
      showsVerticalScrollIndicator={false}
    >
      <View style={[checkoutStyles.section, styles.car]}>
        <Skeleton style={styles.picture} />
        <CarBars />
      </View>
      <View style={[checkoutStyles.section, styles.texts]}>
        {bar(186, 30)}
        {bar(171, 20)}
        {bar(139, 20)}
        {bar(274, 20)}
        {bar(274, 20)}
      </View>
    </ScrollView>
    <ScreenFooter isRow>
      <View style={styles.lines}>
        {bar(118, 24)}
        {bar(66, 17)}
      </View>
      <Button disabled style={styles.button} text="Continue" />
    </ScreenFooter>
  </View>
)

/**
 * The picture has the same height as the one in CarDetails, 212 before scaling, so it does not
 * change size when the real page replaces it.
 */
const styles = StyleSheet.create({
  button: { minWidth: normalize(111) },
  screen: { backgroundColor: colorPalette.black[200], flex: 1 },
  car: { gap: normalize(20), height: normalize(520) },
  picture: { borderRadius: 10, height: normalize(212), width: '100%' },
  lines: { gap: normalize(10) },
  texts: { gap: normalize(14), height: normalize(240) },
})
