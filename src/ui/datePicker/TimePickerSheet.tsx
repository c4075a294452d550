import { type Ref, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import type { SnapPoint } from '@/platform/sheetTypes'
import { Button } from '@/ui/button/Button'
import { BottomSheetModal, type SheetRef } from '@/ui/sheets/BottomSheetModal'
import { useForwardedSheetRef } from '@/ui/sheets/useForwardedSheetRef'
import { Text } from '@/ui/text/Text'
import { normalize, SCREEN_WIDTH } from '@/ui/theme'

import { TimeWheel } from './TimeWheel'

type TimePickerSheetProps = {
  ref?: Ref<SheetRef>
  snapPoints?: SnapPoint[]
  title: string
  /** Called by "Done"; only the clock time of the date counts. */
  onTimeSelection: (time: Date) => void
}

// Not today, since the day on which summer time begins lacks an hour.
const atTen = () => new Date(2026, 0, 1, 10)

/** The wheel keeps its position between openings. */
export const TimePickerSheet = ({ ref, snapPoints, title, onTimeSelection }: TimePickerSheetProps) => {
  const sheet = useForwardedSheetRef(ref)
  const { bottom } = useSafeAreaInsets()
  const [time, setTime] = useState(atTen)

  const done = () => {
    onTimeSelection(time)
    sheet.current?.close()
  }
  return (
    <BottomSheetModal
      accessibilityLabel={title}
      enableContentPanningGesture={false}
      ref={sheet}
      snapPoints={snapPoints}
    >
      <View style={[styles.content, { paddingBottom: bottom || 10 }]}>
        <Text h4 style={styles.title}>
          {title}
        </Text>
        <View style={styles.wheel}>
          <TimeWheel onChange={setTime} value={time} />
        </View>
        <Button fullWidth onPress={done} text="Done" type="primary" />
      </View>
    </BottomSheetModal>
  )
}

const styles = StyleSheet.create({
  content: { flex: 1, gap: 4, justifyContent: 'space-between', paddingHorizontal: normalize(16) },
  title: { fontWeight: '700' },
  wheel: { alignSelf: 'center', width: SCREEN_WIDTH - 30 },
})
