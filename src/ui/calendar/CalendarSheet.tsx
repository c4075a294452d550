import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import type { SheetRef, SnapPoint } from '@/platform/sheet'
import { BottomSheetModal, Button, Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { useForwardedSheetRef } from '@/ui/sheets/useForwardedSheetRef'
import { colorPalette, normalize } from '@/ui/theme'

import { MonthList, type MonthListProps } from './MonthList'

type Props = MonthListProps & {
  ref?: Ref<SheetRef>
  snapPoints?: SnapPoint[]
  title?: string
  onClose?: () => void
  /** The selection as text, or a prompt. */
  footerText: string
  buttonText: string
  isComplete: boolean
  onConfirm: () => void
}

export const CalendarSheet = ({
  ref,
  snapPoints,
  title,
  onClose,
  footerText,
  buttonText,
  isComplete,
  onConfirm,
  ...months
}: Props) => {
  const { bottom } = useSafeAreaInsets()
  const sheet = useForwardedSheetRef(ref)

  const handleDone = () => {
    onConfirm()
    sheet.current?.close()
  }

  return (
    <BottomSheetModal accessibilityLabel={title ?? 'Calendar'} ref={sheet} snapPoints={snapPoints}>
      {title || onClose ? (
        <View style={styles.heading}>
          <Text h4 role="heading" style={styles.title}>
            {title}
          </Text>
          {onClose ? <Icon accessibilityLabel="Close" name="Close" onPress={onClose} size={normalize(18)} /> : null}
        </View>
      ) : null}
      <MonthList {...months} />
      <View style={[styles.foot, { paddingBottom: bottom + normalize(10) }]}>
        <Text aria-live="polite" body_1 style={styles.selection}>
          {footerText}
        </Text>
        <Button disabled={!isComplete} fullWidth onPress={handleDone} text={buttonText} type="primary" />
      </View>
    </BottomSheetModal>
  )
}

const styles = StyleSheet.create({
  heading: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingBottom: normalize(14),
    paddingHorizontal: normalize(16),
    paddingTop: normalize(4),
  },
  title: { flex: 1, fontWeight: '700' },
  foot: {
    borderTopColor: colorPalette.gray[400],
    borderTopWidth: 1,
    paddingHorizontal: normalize(16),
    paddingTop: normalize(12),
  },
  selection: { fontWeight: '600', marginBottom: normalize(6), textAlign: 'center' },
})
