import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'

import { LightStatusBar } from '@/platform/lightStatusBar'
import { SheetBackdrop, type SheetBackdropProps, type SheetRef, SheetScrollView } from '@/platform/sheet'
import { hasLargeHeight } from '@/services/utils/device'
import { BottomSheetModal } from '@/ui/sheets/BottomSheetModal'
import { Text } from '@/ui/text/Text'
import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'

const steps = [
  'Define Your Trip & Theme',
  'Select Key Trip Preferences',
  'Provide Trip Details',
  'Explore Destinations',
  'Create A Wishlist & Invite Your Circle',
  'Book Trip & Pack Your Bags!',
]

const Dim = (props: SheetBackdropProps) => (
  <SheetBackdrop {...props} appearsOnIndex={0} disappearsOnIndex={-1} opacity={0.6} style={[props.style, styles.dim]} />
)

export const HowExploreWorks = ({ ref, onClosed }: { ref: Ref<SheetRef>; onClosed: () => void }) => (
  <BottomSheetModal
    accessibilityLabel="How Explore Works"
    backdropComponent={Dim}
    closeLeft
    handleIndicatorStyle={styles.indicator}
    onDismissAction={onClosed}
    ref={ref}
    snapPoints={['83%']}
    withCloseButton
  >
    <LightStatusBar />
    <SheetScrollView contentContainerStyle={styles.content}>
      <Text h3 role="heading" style={styles.title}>
        How Explore Works
      </Text>
      <Text body_1 style={styles.explanation}>
        Use <Text style={styles.themes}>Wenlow themes</Text> to find the perfect destination!
      </Text>
      {steps.map((step, index) => (
        <View key={step} style={styles.step}>
          <View style={styles.circle}>
            <Text h6 style={styles.number}>
              {index + 1}
            </Text>
          </View>
          <Text style={styles.stepText}>{step}</Text>
        </View>
      ))}
    </SheetScrollView>
  </BottomSheetModal>
)

const styles = StyleSheet.create({
  dim: { backgroundColor: colorPalette.black[900] },
  indicator: { backgroundColor: colorPalette.black[300], height: 5, width: 135 },
  content: { alignItems: 'center', paddingBottom: normalize(16), paddingHorizontal: normalize(24) },
  title: { fontWeight: '700', marginTop: normalize(24), textAlign: 'center' },
  explanation: {
    color: colorPalette.black[500],
    marginBottom: normalize(32),
    marginTop: normalize(8),
    maxWidth: 250,
    textAlign: 'center',
  },
  themes: { color: colorPalette.black[900], fontWeight: '700' },
  step: {
    alignItems: 'center',
    alignSelf: 'stretch',
    flexDirection: 'row',
    gap: normalize(16),
    marginBottom: normalize(hasLargeHeight ? 40 : 25),
  },
  circle: {
    alignItems: 'center',
    backgroundColor: colorPalette.orange[900],
    borderRadius: 18,
    height: 36,
    justifyContent: 'center',
    width: 36,
  },
  number: { color: colorPalette.white, fontWeight: '700' },
  stepText: { flex: 1, fontSize: normalize(18), fontWeight: '500', lineHeight: normalize(24) },
})
