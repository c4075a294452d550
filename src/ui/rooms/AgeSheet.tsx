/*
 * Asks for the age of one child with a wheel in a bottom sheet. The owner calls `ask` through the
 * ref, which stores the child's indexes and age and raises the sheet. Turns of the wheel update
 * this record and go to `onTurn`; "Done" closes the sheet and passes the record to `onChoose`.
 * Closing it in another way doesn't call `onChoose`, so an owner without `onTurn` doesn't learn of
 * those turns.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { CHILDREN_AGES } from '@/services/utils/roomBounds'
import { BottomSheetModal, Button, Text } from '@/ui'
import { WheelPicker } from '@/ui/datePicker/WheelPicker'
import type { SheetRef } from '@/ui/sheets/BottomSheetModal'
import { normalize } from '@/ui/theme'

/** Indexes of the room and of the child in it, and the child's age. */
export type AskedChild = { room: number; child: number; age: number | null }

export type AgeSheetRef = { ask: (child: AskedChild) => void }

type Props = {
  ref?: Ref<AgeSheetRef>
  /** Called by "Done". */
  onChoose: (child: AskedChild & { age: number }) => void
  /** Called for every turn of the wheel. */
  onTurn?: (child: AskedChild & { age: number }) => void
}

/**
 * Panning on the content is switched off in the sheet, so that a drag on the wheel doesn't move
 * the sheet as well.
 */
export const AgeSheet = ({ ref, onChoose, onTurn }: Props) => {
  const sheet = useRef<SheetRef>(null)
  const { bottom } = useSafeAreaInsets()
  const [asked, setAsked] = useState<AskedChild>({ room: 0, child: 0, age: null })
  // A child without an age starts at 0, and "Done" without a turn then hands over 0, not null.
  const age = asked.age ?? 0

  useImperativeHandle(ref, () => ({
    ask: child => {
      // Replaces the whole record, so the wheel starts from this child's age and not from the
      // previous child's.
      setAsked(child)
      sheet.current?.present()
    },
  }))

  const title = `Age of child ${asked.child + 1}`
  return (
    <BottomSheetModal
      accessibilityLabel={title}
      enableContentPanningGesture={false}
      enableOverDrag={false}
      ref={sheet}
      snapPoints={[normalize(360)]}
      withCloseButton
    >
      <View style={[styles.content, { paddingBottom: bottom + normalize(10) }]}>
        <Text h4 role="heading" style={styles.title}>
          {title}
        </Text>
        <WheelPicker
          data={CHILDREN_AGES}
          label={title}
          onValueChange={value => {
            // The wheel deals in strings, the rooms in numbers. The indexes are kept: "7" for
            // child 0 of room 1 gives room 1, child 0, age 7.
            const turned = { ...asked, age: Number(value) }
            setAsked(turned)
            onTurn?.(turned)
          }}
          selectedValue={String(age)}
        />
        <Button
          fullWidth
          onPress={() => {
            sheet.current?.close()
            onChoose({ ...asked, age })
          }}
          text="Done"
        />
      </View>
    </BottomSheetModal>
  )
}

/**
 * The padding on the right keeps the title clear of the close button.
 */
const styles = StyleSheet.create({
  content: { flex: 1, justifyContent: 'space-between', paddingHorizontal: normalize(16) },
  title: { fontWeight: '700', paddingRight: normalize(40) },
})
