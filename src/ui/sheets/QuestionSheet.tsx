import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { SheetModal, type SheetRef, type SnapPoint } from '@/platform/sheet'
import { hasLargeHeight, hasNotch, isAndroid, screenHeight } from '@/services/utils/device'
import { Button } from '@/ui/button/Button'
import { Icon } from '@/ui/icon/Icon'
import { Text } from '@/ui/text/Text'
import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'

import { DimmedBackdrop } from './DimmedBackdrop'

export type QuestionSheetProps = {
  /** Opens and closes the sheet: it never closes itself. */
  bottomSheetModalRef: Ref<SheetRef>
  question?: string
  description?: string
  description2?: string
  primaryButtonText?: string
  handleConfirm: () => void
  loader?: boolean
  /** Called by "Cancel" and the close glyph. */
  onBackdropPress: () => void
  closeIcon?: boolean
  tallBottomSheet?: boolean
  snapPoints?: SnapPoint[]
  /** Without effect. */
  modalVisible?: boolean
}

const heightFor = (isTall: boolean) => {
  const hasRoom = hasNotch || hasLargeHeight
  return screenHeight * (isTall ? (hasRoom ? 0.5 : 0.57) : hasRoom ? 0.38 : 0.45)
}

/** Asks before something that can't be undone. */
export const QuestionSheet = ({
  bottomSheetModalRef,
  question = '',
  description = '',
  description2 = '',
  primaryButtonText = 'Confirm',
  handleConfirm,
  loader = false,
  onBackdropPress,
  closeIcon = false,
  tallBottomSheet = false,
  snapPoints = [heightFor(tallBottomSheet)],
}: QuestionSheetProps) => {
  const { bottom } = useSafeAreaInsets()
  return (
    <SheetModal
      accessibilityLabel={question}
      backdropComponent={DimmedBackdrop}
      handleIndicatorStyle={styles.indicator}
      ref={bottomSheetModalRef}
      snapPoints={snapPoints}
    >
      <View style={[styles.content, { paddingBottom: bottom + normalize(12) }]}>
        {closeIcon ? (
          <View style={styles.close}>
            <Icon accessibilityLabel="Close" name="Close" onPress={onBackdropPress} size={normalize(18)} />
          </View>
        ) : null}
        <View style={[styles.texts, closeIcon && styles.belowClose]}>
          <Text h5 role="heading" style={styles.question}>
            {question}
          </Text>
          <Text style={styles.description}>{description}</Text>
          {description2 ? <Text style={styles.description}>{description2}</Text> : null}
        </View>
        <Button fullWidth loader={loader} onPress={handleConfirm} text={primaryButtonText} type="error" />
        <Button fullWidth onPress={onBackdropPress} text="Cancel" type="tertiary" />
      </View>
    </SheetModal>
  )
}

const styles = StyleSheet.create({
  indicator: { backgroundColor: colorPalette.black[300], height: isAndroid ? 6 : 5, width: normalize(175) },
  content: { flex: 1, paddingHorizontal: normalize(16) },
  close: { left: normalize(16), position: 'absolute', top: 0, zIndex: 1 },
  texts: { flex: 1, gap: normalize(10), paddingTop: normalize(10) },
  belowClose: { paddingTop: normalize(32) },
  question: { fontWeight: '700' },
  description: { color: colorPalette.black[900], fontSize: normalize(isAndroid ? 17 : 16), lineHeight: normalize(24) },
})
