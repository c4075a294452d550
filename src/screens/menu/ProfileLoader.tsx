/*
 * Placeholder shown while a profile loads: grey shapes for a title and two cards, in a scroll view
 * that fills the screen. It takes no props and knows nothing about the progress of the request.
 */
import { ScrollView, StyleSheet, View } from 'react-native'

import { Skeleton } from '@/ui/status/Skeleton'
import { colorPalette, normalize } from '@/ui/theme'

/**
 * Imitates a card with a picture on top and lines of text below. The shrinking bar widths, 85, 65
 * and 45 percent, make it look like text and not like a solid block.
 */
const Card = () => (
  <View style={styles.card}>
    <View>
      <Skeleton style={styles.photo} />
      <View style={styles.dot} />
    </View>
    <View style={styles.texts}>
      <Skeleton style={[styles.bar, { width: '85%' }]} />
      <Skeleton style={[styles.bar, { width: '65%' }]} />
      <Skeleton style={[styles.bar, { width: '45%' }]} />
      <View style={styles.row}>
        <Skeleton style={styles.block} />
        <Skeleton style={[styles.bar, styles.rest]} />
      </View>
      <Skeleton style={[styles.bar, { width: '30%' }]} />
    </View>
  </View>
)

/**
 * The accessible flag joins the shapes into one element, so a screen reader announces a single
 * "Loading" progress bar.
 */
export const ProfileLoader = () => (
  <ScrollView
    accessible
    aria-label="Loading"
    contentContainerStyle={styles.content}
    role="progressbar"
    showsVerticalScrollIndicator={false}
    style={styles.screen}
  >
    <Skeleton style={[styles.bar, styles.title]} />
    <Card />
    <Skeleton style={styles.bar} />
    <Card />
  </ScrollView>
)

/**
 * bar sets no width, so a bar without a second style stretches across its column. The dot is
 * positioned absolutely and thus lies over the photo's top right corner without moving the texts
 * below.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: colorPalette.white, flex: 1, width: '100%' },
  content: { gap: normalize(20), paddingHorizontal: normalize(16), paddingTop: normalize(60) },
  title: { alignSelf: 'center', width: normalize(120) },
  bar: { borderRadius: normalize(4), height: normalize(16) },
  card: { borderColor: colorPalette.black[200], borderRadius: normalize(15), borderWidth: 1, overflow: 'hidden' },
  photo: { height: normalize(150) },
  dot: {
    backgroundColor: colorPalette.white,
    borderRadius: normalize(10),
    height: normalize(20),
    position: 'absolute',
    right: normalize(12),
    top: normalize(12),
    width: normalize(20),
  },
  texts: { gap: normalize(12), padding: normalize(16) },
  row: { alignItems: 'center', flexDirection: 'row', gap: normalize(12) },
  block: { borderRadius: normalize(4), height: normalize(24), width: normalize(24) },
  rest: { flex: 1 },
})
