import type { RefObject } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { SheetModal, type SheetProps, type SheetRef, type SnapPoint } from '@/platform/sheet'
import { hasLargeHeight, hasNotch, isAndroid, screenHeight } from '@/services/utils/device'
import { Button } from '@/ui/button/Button'
import { Icon } from '@/ui/icon/Icon'
import { Text } from '@/ui/text/Text'
import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'

import { DimmedBackdrop } from './DimmedBackdrop'

type QuestionSheetProps = {
  /** Opens the sheet. The caller also closes it after `handleConfirm`. */
  bottomSheetModalRef: RefObject<SheetRef | null>
  question?: string
  description?: string
  description2?: string
  primaryButtonText?: string
  handleConfirm: () => void
  loader?: boolean
  /** Action of "Cancel" and the close glyph; defaults to closing the sheet. */
  onBackdropPress?: () => void
  closeIcon?: boolean
  tallBottomSheet?: boolean
  /** Least height; longer texts make the sheet taller. */
  snapPoints?: SnapPoint[]
  backdropComponent?: SheetProps['backdropComponent']
  /** Without effect. */
  modalVisible?: boolean
}

const heightFor = (isTall: boolean) => {
  const hasRoom = hasNotch || hasLargeHeight
  return screenHeight * (isTall ? (hasRoom ? 0.5 : 0.57) : hasRoom ? 0.38 : 0.45)
}

const sizeOf = (point: SnapPoint) => (typeof point === 'number' ? point : (screenHeight * parseFloat(point)) / 100)

/** Asks for a confirmation. */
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
  snapPoints: [height] = [heightFor(tallBottomSheet)],
  backdropComponent = DimmedBackdrop,
}: QuestionSheetProps) => {
  const { bottom } = useSafeAreaInsets()
  const cancel = onBackdropPress ?? (() => bottomSheetModalRef.current?.dismiss())
  const minHeight = sizeOf(height ?? 0) - HANDLE_HEIGHT
  return (
    <SheetModal
      accessibilityLabel={question}
      backdropComponent={backdropComponent}
      handleIndicatorStyle={styles.indicator}
      ref={bottomSheetModalRef}
    >
      <View style={[styles.content, { minHeight, paddingBottom: bottom + normalize(12) }]}>
        {closeIcon && !loader ? (
          <View style={styles.close}>
            <Icon accessibilityLabel="Close" name="Close" onPress={cancel} size={normalize(18)} />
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
        {/* A running request can't be cancelled. */}
        <Button disabled={loader} fullWidth onPress={cancel} text="Cancel" type="tertiary" />
      </View>
    </SheetModal>
  )
}

/** `normalize` subtracts 2 on Android. */
const INDICATOR_HEIGHT = normalize(isAndroid ? 6 : 5)
/** The indicator and its margins. */
const HANDLE_HEIGHT = INDICATOR_HEIGHT + 20

const styles = StyleSheet.create({
  indicator: { backgroundColor: colorPalette.black[300], height: INDICATOR_HEIGHT, width: normalize(175) },
  content: { paddingHorizontal: normalize(16) },
  close: { left: normalize(16), position: 'absolute', top: 0, zIndex: 1 },
  texts: { flexGrow: 1, gap: normalize(10), paddingBottom: normalize(24), paddingTop: normalize(10) },
  belowClose: { paddingTop: normalize(32) },
  question: { fontWeight: '700', marginBottom: normalize(14) },
  description: { color: colorPalette.black[900], fontSize: normalize(isAndroid ? 17 : 16), lineHeight: normalize(24) },
})
