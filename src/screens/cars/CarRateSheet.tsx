/*
 * Bottom sheet that tells what a car's shown rate includes and, for the basic rate, what it leaves
 * out. The one rate type decides the title, the split of the texts and the height.
 */
import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { SheetScrollView } from '@/platform/sheet'
import type { CarVehicle } from '@/services/records/cars'
import { hasLargeHeight, isAndroid } from '@/services/utils/device'
import { Text } from '@/ui'
import { BottomSheetModal, type SheetRef } from '@/ui/sheets/BottomSheetModal'
import { normalize } from '@/ui/theme'

import { isInclusive, rateContent, rateName, shownRate } from './carRates'
import { RateRow } from './RateList'

/**
 * The sheet does not present itself: its owner does that through `ref`, and may unmount it on
 * `onClosed`.
 */
type Props = { ref: Ref<SheetRef>; car: Partial<CarVehicle>; onClosed: () => void }

/**
 * The platform is asked first, so a tall Android device also gets 42%.
 */
const basicHeight = isAndroid ? '42%' : hasLargeHeight ? '50%' : '55%'

export const CarRateSheet = ({ ref, car, onClosed }: Props) => {
  const { bottom } = useSafeAreaInsets()
  // Undefined for a car with neither rate, which is then treated as basic throughout.
  const type = shownRate(car)?.Type
  const { included, excluded } = rateContent(car, type)
  // Skips empty entries as rateContent does, so an inclusive list of nothing but empty texts still
  // gets the basic height.
  const hasExtras = car.InclusiveList?.some(Boolean)
  return (
    <BottomSheetModal
      accessibilityLabel={rateName(type)}
      onChange={index => index < 0 && onClosed()}
      ref={ref}
      snapPoints={[isInclusive(type) && hasExtras ? '40%' : basicHeight]}
      withCloseButton
    >
      <SheetScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom + normalize(24) }]}>
        <Text h5 role="heading" style={styles.title}>
          {rateName(type)}
        </Text>
        <Section isIncluded texts={included} title="Included" />
        {excluded.length ? <Section isIncluded={false} texts={excluded} title="Not Included" /> : null}
      </SheetScrollView>
    </BottomSheetModal>
  )
}

/**
 * Each text is also its row's key, so the texts of one section must differ.
 */
const Section = ({ title, texts, isIncluded }: { title: string; texts: string[]; isIncluded: boolean }) => (
  <View style={styles.section}>
    <Text h6 role="heading" style={styles.bold}>
      {title}
    </Text>
    {texts.map(text => (
      <RateRow isIncluded={isIncluded} key={text} text={text} />
    ))}
  </View>
)

const styles = StyleSheet.create({
  content: { gap: normalize(20), paddingHorizontal: normalize(16) },
  title: { fontWeight: '700', textAlign: 'center' },
  section: { gap: normalize(10) },
  bold: { fontWeight: '700' },
})
