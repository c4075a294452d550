import { type Ref, useImperativeHandle, useRef } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'

import { updateFlightPassengerCabinType } from '@/services/store/bulkBookingSlice'
import { useAppDispatch } from '@/services/store/hooks'
import { cabinClasses } from '@/services/utils/options'
import { Button, Text } from '@/ui'
import { ScreenFooter } from '@/ui/footers/ScreenFooter'
import { Icon } from '@/ui/icon'
import { BottomSheetModal, type SheetRef } from '@/ui/sheets/BottomSheetModal'
import { colorPalette, normalize } from '@/ui/theme'

/** Changes the cabin of the flight in checkout. */
export const FlightCabinSheet = ({ ref, cabinType }: { ref?: Ref<SheetRef>; cabinType?: string }) => {
  const dispatch = useAppDispatch()
  const sheet = useRef<SheetRef>(null)
  useImperativeHandle(ref, () => sheet.current as SheetRef, [])
  return (
    <BottomSheetModal accessibilityLabel="Cabin class" ref={sheet} snapPoints={['50%']}>
      <Text h4 role="heading" style={styles.heading}>
        Cabin class
      </Text>
      <View role="radiogroup" style={styles.rows}>
        {cabinClasses.map(({ id, name, value }) => (
          <Pressable
            key={id}
            aria-checked={value === cabinType}
            onPress={() => dispatch(updateFlightPassengerCabinType({ value }))}
            role="radio"
            style={styles.row}
          >
            <Text h6>{name}</Text>
            <Icon
              color={value === cabinType ? colorPalette.cyan[900] : colorPalette.black[400]}
              name={value === cabinType ? 'RadioChecked' : 'RadioButton'}
              size={normalize(24)}
            />
          </Pressable>
        ))}
      </View>
      <ScreenFooter>
        <Button fullWidth onPress={() => sheet.current?.close()} text="Apply" />
      </ScreenFooter>
    </BottomSheetModal>
  )
}

const styles = StyleSheet.create({
  heading: { fontWeight: '700', paddingHorizontal: normalize(22), paddingVertical: normalize(12) },
  rows: { flex: 1, paddingHorizontal: normalize(22) },
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    minHeight: normalize(48),
  },
})
