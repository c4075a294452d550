/*
 * Explains the Trip Builder in a bottom sheet with numbered paragraphs. The parent owns the ref
 * and can present the sheet whenever it likes; on a first visit the sheet also opens by itself if
 * the parent allows it.
 */
import type { RefObject } from 'react'
import { StyleSheet, View } from 'react-native'

import { type SheetRef, SheetScrollView } from '@/platform/sheet'
import { useFirstVisit } from '@/services/storage/useFirstVisit'
import { hasLargeHeight } from '@/services/utils/device'
import { BottomSheetModal, Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

/**
 * Shown in this order and numbered from 1. Each text also serves as the React key of its row, so
 * no two may be equal.
 */
const paragraphs = [
  'The Trip Builder is here to help you create the best plan for your trip. By answering a few upfront questions we aim to set you up for successful planning and searches for the best travel selections to suit your needs.',
  'You can adjust your answers from the Trip once it is created. Everything you need to set up a Group Plan or book travel for this trip are found there.',
  'If your trip is theme based, your search results will be tailored to best fit your selected theme and help you curate the Wishlist for your trip.',
]

type Props = {
  /**
   * Attached to the modal below, so it is null until that has mounted.
   */
  sheet: RefObject<SheetRef | null>
  /** Opens automatically once per device. */
  opensOnFirstVisit: boolean
}

export const TripBuilderInfoSheet = ({ sheet, opensOnFirstVisit }: Props) => {
  // Hooks can't be called conditionally, so an undefined key stands for a page on which the sheet
  // doesn't open by itself. The callback reads the ref when it is called and not during render;
  // `?.` makes it do nothing if the sheet is gone by then.
  useFirstVisit(opensOnFirstVisit ? 'TRIP_BUILDER_INSTRUCTION_SHOWN' : undefined, () => sheet.current?.present(), {
    delay: 500,
    failure: 'Error checking first-time user status:',
  })

  // A screen without a large height gives the sheet a bigger share, 60% instead of 55%, as the
  // same text needs more of it.
  return (
    <BottomSheetModal closeLeft ref={sheet} snapPoints={[hasLargeHeight ? '55%' : '60%']} withCloseButton>
      <SheetScrollView contentContainerStyle={styles.content}>
        <Text h5 role="heading" style={styles.title}>
          How Trip Builder Works
        </Text>
        {paragraphs.map((paragraph, index) => (
          <View key={paragraph} style={styles.row}>
            <View style={styles.number}>
              <Text body_2 style={styles.digit}>
                {index + 1}
              </Text>
            </View>
            <Text body_1 style={styles.paragraph}>
              {paragraph}
            </Text>
          </View>
        ))}
      </SheetScrollView>
    </BottomSheetModal>
  )
}

/**
 * The badge's radius is half its side, 14 of 28, which makes it a circle. `flex: 1` gives the
 * paragraph the rest of the row, so that long text wraps beside the badge.
 */
const styles = StyleSheet.create({
  content: { gap: normalize(18), paddingBottom: normalize(24), paddingHorizontal: normalize(16) },
  title: { fontWeight: '700', paddingHorizontal: normalize(24), textAlign: 'center' },
  row: { flexDirection: 'row', gap: normalize(12) },
  number: {
    alignItems: 'center',
    backgroundColor: colorPalette.cyan[900],
    borderRadius: normalize(14),
    height: normalize(28),
    justifyContent: 'center',
    width: normalize(28),
  },
  digit: { color: colorPalette.white, fontWeight: '700' },
  paragraph: { flex: 1 },
})
