import { type ComponentRef, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { type SheetRef, SheetScrollView, type SnapPoint } from '@/platform/sheet'
import type { SearchRoom } from '@/services/records/hotels'
import { hasNotch } from '@/services/utils/device'
import { BottomSheetModal, Button, Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { AgeSheet, type AgeSheetRef, type AskedChild } from './AgeSheet'
import { RoomFields } from './RoomFields'
import { completeRooms, type DraftRoom, editRooms, MOST_ROOMS, type RoomEdit, shareForRooms } from './roomEdits'

type Props = {
  ref?: Ref<SheetRef>
  /** Initial value at each opening; one room with one adult if absent. */
  rooms?: SearchRoom[]
  /** Called by "Apply" once every child has an age. */
  onApply?: (rooms: SearchRoom[]) => void
  /** Called for every change, before "Apply". */
  onEdit?: (edit: RoomEdit) => void
  /** Controlled mode: the caller applies each edit to `rooms`, and "Apply" only closes the sheet. */
  isLive?: boolean
  childrenAges?: string
  /** New children start as "Under 1"; otherwise their age is required. */
  startsUnder1?: boolean
  /** The sheet opens at the first for one room without children, else at the last, which "Add room" also raises it to. By default the height follows the rooms. */
  snapPoints?: SnapPoint[]
}

const oneAdult: SearchRoom[] = [{ AdultsCount: 1 }]

export const RoomsSheet = ({
  ref,
  rooms = oneAdult,
  onApply,
  onEdit,
  isLive = false,
  childrenAges = '0 - 17 years old',
  startsUnder1 = false,
  snapPoints,
}: Props) => {
  const { bottom } = useSafeAreaInsets()
  const sheet = useRef<SheetRef>(null)
  const ageSheet = useRef<AgeSheetRef>(null)
  const list = useRef<ComponentRef<typeof SheetScrollView>>(null)
  /** Vertical positions of the rooms in the list, and of the children in their room. */
  const tops = useRef<Record<string, number>>({})
  const [draft, setDraft] = useState<DraftRoom[]>(rooms)
  const [showsErrors, setShowsErrors] = useState(false)
  const [isTall, setTall] = useState(false)
  const shown = isLive ? rooms : draft
  // A child added later shows no error before the next "Apply".
  if (showsErrors && !isLive && completeRooms(shown)) setShowsErrors(false)

  useImperativeHandle(ref, () => ({
    ...(sheet.current as SheetRef),
    present: () => {
      setDraft(rooms.length ? rooms : oneAdult)
      setTall(rooms.length > 1 || Boolean(rooms[0]?.KidsAges?.length))
      if (!isLive) setShowsErrors(false)
      sheet.current?.present()
      Keyboard.dismiss()
    },
  }))

  // On phones, a sheet's content has the height of its largest snap point: with several, the footer would be cut off.
  const height = snapPoints?.at(isTall ? -1 : 0) ?? `${shareForRooms(shown, hasNotch ? 52 : 55)}%`
  // An open sheet doesn't resize by itself; a closed one ignores the call.
  useEffect(() => {
    sheet.current?.snapToIndex(0)
  }, [height])

  const edit = (change: RoomEdit) => {
    if (change.type === 'addRoom') setTall(true)
    if (!isLive) setDraft(before => editRooms(before, change, startsUnder1 ? 0 : null))
    onEdit?.(change)
  }
  const takeAge = ({ room, child, age }: AskedChild & { age: number }) => edit({ type: 'age', room, child, age })

  const showMissingAge = () => {
    const room = shown.findIndex(({ KidsAges }) => KidsAges?.includes(null))
    const child = shown[room]?.KidsAges?.indexOf(null)
    list.current?.scrollTo({ y: (tops.current[room] ?? 0) + (tops.current[`${room} ${child}`] ?? 0) })
  }
  const apply = () => {
    const complete = completeRooms(shown)
    setShowsErrors(!complete)
    if (!complete && !isLive) return showMissingAge()
    sheet.current?.close()
    if (complete) onApply?.(complete)
  }

  return (
    <>
      <BottomSheetModal accessibilityLabel="Rooms & Guests" ref={sheet} snapPoints={[height]} withCloseButton>
        <Text h4 role="heading" style={styles.title}>
          Rooms & Guests
        </Text>
        <SheetScrollView
          contentContainerStyle={styles.rooms}
          ref={list}
          showsVerticalScrollIndicator={false}
          style={styles.list}
        >
          {shown.map((room, index) => (
            <RoomFields
              canBeRemoved={shown.length > 1}
              childrenAges={childrenAges}
              index={index}
              key={index}
              onAskAge={child => ageSheet.current?.ask(child)}
              onEdit={edit}
              onPlace={(top, child) => {
                tops.current[child === undefined ? index : `${index} ${child}`] = top
              }}
              requiresAge={!isLive && !startsUnder1}
              room={room}
              showsErrors={showsErrors}
            />
          ))}
          {shown.length < MOST_ROOMS ? (
            <Button onPress={() => edit({ type: 'addRoom' })} style={styles.add} text="Add room" type="tertiary" />
          ) : null}
        </SheetScrollView>
        <View style={[styles.foot, { paddingBottom: bottom + normalize(10) }]}>
          <Button fullWidth onPress={apply} text="Apply" type="primary" />
        </View>
      </BottomSheetModal>
      <AgeSheet onChoose={takeAge} onTurn={isLive || startsUnder1 ? takeAge : undefined} ref={ageSheet} />
    </>
  )
}

const styles = StyleSheet.create({
  title: {
    fontWeight: '700',
    paddingBottom: normalize(12),
    paddingHorizontal: normalize(16),
    paddingRight: normalize(60),
  },
  list: { flex: 1 },
  rooms: {
    gap: normalize(24),
    paddingBottom: normalize(12),
    paddingHorizontal: normalize(16),
    paddingTop: normalize(4),
  },
  add: { alignSelf: 'center', marginTop: -normalize(8) },
  foot: {
    borderTopColor: colorPalette.gray[400],
    borderTopWidth: 1,
    paddingHorizontal: normalize(16),
    paddingTop: normalize(10),
  },
})
