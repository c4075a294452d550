import type { Ref } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { type SheetRef, SheetScrollView, type SnapPoint } from '@/platform/sheet'
import { cabinClasses } from '@/services/utils/options'
import { BottomSheetModal, Button, Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { useForwardedSheetRef } from '@/ui/sheets/useForwardedSheetRef'
import { colorPalette, normalize } from '@/ui/theme'

type Props = {
  ref?: Ref<SheetRef>
  /** Id of one of the `cabinClasses`. */
  value: number
  onChange: (id: number) => void
  height?: SnapPoint
}

/** A press changes the value at once; "Apply" only closes the sheet. */
export const CabinSheet = ({ ref, value, onChange, height = '58%' }: Props) => {
  const { bottom } = useSafeAreaInsets()
  const sheet = useForwardedSheetRef(ref)
  return (
    <BottomSheetModal accessibilityLabel="Cabin class" ref={sheet} snapPoints={[height]} withCloseButton>
      <View style={[styles.content, { paddingBottom: bottom + normalize(10) }]}>
        <Text h4 role="heading" style={styles.title}>
          Cabin class
        </Text>
        <SheetScrollView
          aria-label="Cabin class"
          contentContainerStyle={styles.rows}
          role="radiogroup"
          style={styles.classes}
        >
          {cabinClasses.map(({ id, name }) => {
            const isChosen = id === value
            return (
              <Pressable
                aria-checked={isChosen}
                aria-label={name}
                key={id}
                onPress={() => onChange(id)}
                role="radio"
                style={({ pressed }) => [styles.row, pressed && styles.pressed]}
              >
                <Text h6_1>{name}</Text>
                <Icon
                  color={isChosen ? colorPalette.cyan[900] : colorPalette.black[400]}
                  name={isChosen ? 'RadioChecked' : 'RadioButton'}
                  size={normalize(24)}
                />
              </Pressable>
            )
          })}
        </SheetScrollView>
        <Button fullWidth onPress={() => sheet.current?.close()} text="Apply" type="primary" />
      </View>
    </BottomSheetModal>
  )
}

const styles = StyleSheet.create({
  content: { flex: 1, paddingHorizontal: normalize(16) },
  title: { fontWeight: '700', paddingRight: normalize(40) },
  classes: { flex: 1, marginVertical: normalize(6) },
  rows: { flexGrow: 1 },
  // The rows shrink on small screens.
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    flexGrow: 1,
    justifyContent: 'space-between',
    maxHeight: normalize(54),
    minHeight: 44,
  },
  pressed: { opacity: 0.6 },
})
