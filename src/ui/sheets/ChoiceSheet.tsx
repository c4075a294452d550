import { type Ref, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import type { SheetRef, SnapPoint } from '@/platform/sheet'
import { OptionList } from '@/ui/fields/OptionList'
import { Text } from '@/ui/text/Text'
import { normalize } from '@/ui/theme/normalize'

import { BottomSheetModal } from './BottomSheetModal'
import { useForwardedSheetRef } from './useForwardedSheetRef'

type Props = {
  ref?: Ref<SheetRef>
  snapPoints: SnapPoint[]
  title: string
  options: { id: string; name: string }[]
  /** Id of the current choice. */
  selected?: string
  onSelect: (id: string) => void
  onChange?: (index: number) => void
  closeLeft?: boolean
}

/** A single-choice list; a press on an entry chooses it. */
export const ChoiceSheet = ({
  ref,
  snapPoints,
  title,
  options,
  selected = '',
  onSelect,
  onChange,
  closeLeft,
}: Props) => {
  const sheet = useForwardedSheetRef(ref)
  // Arrow keys mark an entry without choosing it.
  const [marked, setMarked] = useState<string>()

  return (
    <BottomSheetModal
      accessibilityLabel={title}
      closeLeft={closeLeft}
      onChange={index => {
        if (index < 0) setMarked(undefined)
        onChange?.(index)
      }}
      ref={sheet}
      snapPoints={snapPoints}
      withCloseButton
    >
      <View style={styles.content}>
        <Text h5 role="heading" style={styles.title}>
          {title}
        </Text>
        <OptionList
          autoFocus
          isLast
          label={title}
          marksFirst={false}
          onChange={setMarked}
          onPick={id => {
            onSelect(id)
            sheet.current?.dismiss()
          }}
          options={options.map(({ id, name }) => ({ label: name, value: id }))}
          value={marked ?? selected}
          withRadios
        />
      </View>
    </BottomSheetModal>
  )
}

const styles = StyleSheet.create({
  content: { flex: 1, paddingHorizontal: normalize(16) },
  title: { fontWeight: '700', marginBottom: normalize(12), textAlign: 'center' },
})
