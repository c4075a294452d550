import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { SheetModal, type SheetRef, type SnapPoint } from '@/platform/sheet'
import { isAndroid } from '@/services/utils/device'
import { Button } from '@/ui/button/Button'
import { Icon } from '@/ui/icon/Icon'
import { Text } from '@/ui/text/Text'
import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'

import { DimmedBackdrop } from './DimmedBackdrop'

type QuestionSheetProps = {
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
  /** Without effect, as are the next two: the sheet is as tall as what it says. */
  tallBottomSheet?: boolean
  snapPoints?: SnapPoint[]
  modalVisible?: boolean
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
}: QuestionSheetProps) => {
  const { bottom } = useSafeAreaInsets()
  return (
    <SheetModal
      accessibilityLabel={question}
      backdropComponent={DimmedBackdrop}
      handleIndicatorStyle={styles.indicator}
      ref={bottomSheetModalRef}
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
  content: { paddingHorizontal: normalize(16) },
  close: { left: normalize(16), position: 'absolute', top: 0, zIndex: 1 },
  texts: { gap: normalize(10), paddingBottom: normalize(24), paddingTop: normalize(10) },
  belowClose: { paddingTop: normalize(32) },
  question: { fontWeight: '700' },
  description: { color: colorPalette.black[900], fontSize: normalize(isAndroid ? 17 : 16), lineHeight: normalize(24) },
})
