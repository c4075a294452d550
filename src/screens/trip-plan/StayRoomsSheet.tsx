import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { SheetScrollView } from '@/platform/sheet'
import type { SearchRoom } from '@/services/records/hotels'
import {
  addStaysRoom,
  removeRoom,
  updateAdultsCount,
  updateChildren,
  updateChildrenAge,
} from '@/services/store/bulkBookingSlice'
import { useAppDispatch } from '@/services/store/hooks'
import { hasNotch } from '@/services/utils/device'
import {
  CHILDREN_AGES,
  MAX_ADULTS_IN_ONE_ROOM,
  MAX_CHILDREN_IN_ONE_ROOM,
  MIN_ADULTS_IN_ONE_ROOM,
} from '@/services/utils/roomBounds'
import { Button, Dropdown, Text } from '@/ui'
import { ScreenFooter } from '@/ui/footers/ScreenFooter'
import { ItemCounter } from '@/ui/progress/ItemCounter'
import { BottomSheetModal, type SheetRef } from '@/ui/sheets/BottomSheetModal'
import { colorPalette, normalize } from '@/ui/theme'

const MAX_ROOMS = 4
const LOW = 0
const HIGH = 1

/** Changes the rooms of the stay in checkout; each change counts at once. */
export const StayRoomsSheet = ({ ref, rooms }: { ref?: Ref<SheetRef>; rooms: SearchRoom[] }) => {
  const dispatch = useAppDispatch()
  const sheet = useRef<SheetRef>(null)
  const [isChecked, setChecked] = useState(false)
  useImperativeHandle(ref, () => sheet.current as SheetRef, [])

  return (
    <BottomSheetModal
      accessibilityLabel="Rooms & Guests"
      index={rooms.length > 1 || rooms[0]?.KidsAges?.length ? HIGH : LOW}
      ref={sheet}
      snapPoints={[hasNotch ? '52%' : '55%', '94%']}
    >
      <Text h4 role="heading" style={styles.heading}>
        Rooms & Guests
      </Text>
      <SheetScrollView contentContainerStyle={styles.content} style={styles.scroller}>
        {rooms.map(({ AdultsCount = 1, KidsAges }, index) => (
          <View key={index} style={styles.room}>
            <Text h6 role="heading" style={styles.bold}>
              {`Room ${index + 1}`}
            </Text>
            <ItemCounter
              count={AdultsCount}
              max={MAX_ADULTS_IN_ONE_ROOM}
              min={MIN_ADULTS_IN_ONE_ROOM}
              onPressMinus={() => dispatch(updateAdultsCount({ index, value: AdultsCount - 1 }))}
              onPressPlus={() => dispatch(updateAdultsCount({ index, value: AdultsCount + 1 }))}
              title="Adults"
            />
            <ItemCounter
              count={KidsAges?.length ?? 0}
              max={MAX_CHILDREN_IN_ONE_ROOM}
              onPressMinus={() => dispatch(updateChildren({ index, value: -1 }))}
              onPressPlus={() => dispatch(updateChildren({ index, value: 1 }))}
              subTitle="2 - 17 years old"
              title="Children"
            />
            {(KidsAges as (number | null)[] | undefined)?.map((age, childIndex) => (
              <View key={childIndex} style={styles.child}>
                <Text body_1 style={styles.bold}>
                  {`Child ${childIndex + 1}`}
                </Text>
                <View style={isChecked && age === null && styles.missing}>
                  <Dropdown
                    childNumber={childIndex + 1}
                    onChange={value => dispatch(updateChildrenAge({ roomIndex: index, childIndex, value }))}
                    options={CHILDREN_AGES}
                    value={age}
                  />
                </View>
              </View>
            ))}
            {rooms.length > 1 ? (
              <Text body_1 onPress={() => dispatch(removeRoom({ index }))} style={styles.link}>
                Remove room
              </Text>
            ) : null}
          </View>
        ))}
        {rooms.length < MAX_ROOMS ? (
          <Text
            body_1
            onPress={() => {
              dispatch(addStaysRoom())
              sheet.current?.snapToIndex(HIGH)
            }}
            style={styles.link}
          >
            Add room
          </Text>
        ) : null}
      </SheetScrollView>
      <ScreenFooter>
        <Button
          fullWidth
          onPress={() => {
            setChecked(true)
            sheet.current?.close()
          }}
          text="Apply"
        />
      </ScreenFooter>
    </BottomSheetModal>
  )
}

const styles = StyleSheet.create({
  heading: { fontWeight: '700', paddingHorizontal: normalize(22), paddingVertical: normalize(12) },
  scroller: { flex: 1 },
  content: { gap: normalize(18), paddingBottom: normalize(24), paddingHorizontal: normalize(22) },
  room: { gap: normalize(14) },
  bold: { fontWeight: '700' },
  child: { gap: normalize(6) },
  missing: { borderColor: colorPalette.error[900], borderRadius: 12, borderWidth: 2 },
  link: { alignSelf: 'flex-start', color: colorPalette.cyan[900], fontWeight: '700', paddingVertical: normalize(8) },
})
