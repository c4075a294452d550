/*
 * Shows a scrollable guide to Wishlists as numbered steps, each with a text and a picture. The
 * steps are constant data, and the sheet maps over them to draw the numbers and to size the
 * pictures. The parent opens the sheet through the ref it passes, and the close icon dismisses it
 * through the same handle.
 */
import wishlist from '@assets/pictures/Wishlist-save.webp'
import choose from '@assets/pictures/WishlistGuide-choose.webp'
import save from '@assets/pictures/WishlistGuide-save.webp'
import tab from '@assets/pictures/WishlistGuide-tab.webp'
import vote from '@assets/pictures/WishlistGuide-vote.webp'
import { Image } from 'expo-image'
import type { ReactNode, Ref } from 'react'
import { type ImageRequireSource, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { type SheetRef, SheetScrollView } from '@/platform/sheet'
import { Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { BottomSheetModal } from '@/ui/sheets/BottomSheetModal'
import { useForwardedSheetRef } from '@/ui/sheets/useForwardedSheetRef'
import { markInLine } from '@/ui/text/markInLine'
import { colorPalette, normalize } from '@/ui/theme'

/**
 * Nested in another Text, it flows with the sentence and overrides just the color and weight.
 */
const Bold = ({ children }: { children: string }) => <Text style={styles.bold}>{children}</Text>

/**
 * The size has two uses: its width is the preferred width of the step's column, and width divided
 * by height is the picture's aspect ratio. It has to match the proportions of the picture, or
 * empty space appears around it.
 */
type Step = { text: ReactNode; picture: ImageRequireSource; size: [width: number, height: number] }

/**
 * The position in this array gives the number shown. The first step must stay the one about the
 * save button, as the heart mark is appended to the text at index 0.
 */
const steps: Step[] = [
  {
    text: (
      <>
        You can save any <Bold>Stays</Bold> to a Wishlist using this button.
      </>
    ),
    picture: save,
    size: [295.5, 51.49],
  },
  {
    text: (
      <>
        View all items saved to your Wishlist from the <Bold>Wishlist Tab</Bold> within your trip.
      </>
    ),
    picture: tab,
    size: [295, 101],
  },
  {
    text: (
      <>
        Invite you <Bold>Circle</Bold> to vote on and share reactions to the Stays to help make your final selection(s).
      </>
    ),
    picture: vote,
    size: [289, 241],
  },
  {
    text: (
      <>
        Once your group&apos;s voted, your <Bold>Group Planner</Bold> can save the winning Stay(s) to the{' '}
        <Bold>Group Plan</Bold> where everyone knows what to book.
      </>
    ),
    picture: choose,
    size: [294, 259],
  },
]

export const WishlistGuidelineSheet = ({ ref }: { ref: Ref<SheetRef> }) => {
  const { bottom } = useSafeAreaInsets()
  // The close icon needs to call the sheet from here, while the parent needs to open it. The ref
  // prop alone won't do, since it may be a callback or null and then has no current to read.
  const sheet = useForwardedSheetRef(ref)
  // The close icon sits outside the scroll view and so stays in reach. A picture takes its height
  // from its width: size [294, 259] gives 259 high at full width, and about 220 when a narrow
  // screen shrinks the column to 250. The index can serve as key because the steps never change
  // order.
  return (
    <BottomSheetModal accessibilityLabel="How Wishlists Work" ref={sheet} snapPoints={['90%']}>
      <View style={styles.close}>
        <Icon
          accessibilityLabel="Close"
          color={colorPalette.black[500]}
          name="Close"
          onPress={() => sheet.current?.dismiss()}
          size={normalize(24)}
        />
      </View>
      <SheetScrollView
        contentContainerStyle={[styles.content, { paddingBottom: bottom + normalize(24) }]}
        style={styles.scroller}
      >
        <Image contentFit="contain" source={wishlist} style={styles.wishlist} />
        <Text h4 role="heading" style={styles.title}>
          How Wishlists Work
        </Text>
        {steps.map(({ text, picture, size: [width, height] }, index) => (
          <View key={index} style={styles.step}>
            <View style={styles.number}>
              <Text style={styles.numberText}>{index + 1}</Text>
            </View>
            <View style={[styles.explained, { width }]}>
              <Text body_1 style={styles.text}>
                {text}
                {index === 0 ? <SaveMark /> : null}
              </Text>
              <Image contentFit="contain" source={picture} style={{ aspectRatio: width / height }} />
            </View>
          </View>
        ))}
      </SheetScrollView>
    </BottomSheetModal>
  )
}

/**
 * Rendered inside the Text of the first step, so that it follows the last word like a character.
 * It is an illustration and has no press handler.
 */
const SaveMark = () => (
  <View style={styles.chip}>
    <Icon color="#555" name="HeartDefault" size={16} />
  </View>
)

/**
 * The title's negative margin takes back half of the content's gap, leaving normalize(12) below
 * the picture. The number's radius is half its side, which makes it a circle. In the chip,
 * markInLine is spread first, so the keys after it win.
 */
const styles = StyleSheet.create({
  close: { alignSelf: 'flex-start', marginLeft: normalize(16) },
  scroller: { marginTop: normalize(4) },
  content: { gap: normalize(24), paddingHorizontal: normalize(16) },
  wishlist: { alignSelf: 'center', height: normalize(72), width: normalize(67) },
  title: { fontWeight: '700', marginTop: normalize(-12), textAlign: 'center' },
  step: { flexDirection: 'row', gap: normalize(12) },
  number: {
    alignItems: 'center',
    backgroundColor: colorPalette.orange[900],
    borderRadius: 12,
    height: 24,
    justifyContent: 'center',
    width: 24,
  },
  numberText: { color: colorPalette.white, fontSize: 13, fontWeight: '700', lineHeight: 18 },
  explained: { flexShrink: 1, gap: normalize(12) },
  text: { color: colorPalette.black[500], fontWeight: '500' },
  bold: { color: colorPalette.black[900], fontWeight: '700' },
  chip: {
    ...markInLine,
    backgroundColor: colorPalette.black[200],
    boxShadow: '0 1px 3px rgba(46, 46, 48, 0.25)',
    marginLeft: 8,
  },
})
