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
  /** What the sheet shows each time it opens; one room with one adult if there are none. */
  rooms?: SearchRoom[]
  /** Called by "Apply" with rooms in which every child has an age. The sheet closes after it. */
  onApply?: (rooms: SearchRoom[]) => void
  /** Hears of every change before "Apply". */
  onEdit?: (edit: RoomEdit) => void
  /** The holder makes each change itself: the sheet then always shows `rooms`, and "Apply" only closes it. */
  isLive?: boolean
  childrenAges?: string
  /** A new child is "Under 1" until somebody says how old it is; else its age has to be chosen. */
  startsUnder1?: boolean
  /** The lowest is for one room without children. As tall as the rooms need if none are given. */
  snapPoints?: SnapPoint[]
}

const oneAdult: SearchRoom[] = [{ AdultsCount: 1 }]

/** "Rooms & Guests": who sleeps in which room of a stay. */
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
  /** Of each room in the list, and of each child in its room. */
  const tops = useRef<Record<string, number>>({})
  const [draft, setDraft] = useState<DraftRoom[]>(rooms)
  const [showsErrors, setShowsErrors] = useState(false)
  const shown = isLive ? rooms : draft
  // A child that is added later isn't a mistake yet.
  if (showsErrors && !isLive && completeRooms(shown)) setShowsErrors(false)

  useImperativeHandle(ref, () => ({
    ...(sheet.current as SheetRef),
    present: () => {
      setDraft(rooms.length ? rooms : oneAdult)
      if (!isLive) setShowsErrors(false)
      sheet.current?.present()
      Keyboard.dismiss()
    },
  }))

  // A phone lays a sheet out for the tallest height that it can take, so this one has a single height at a time: lower,
  // it would hide its foot.
  const isSmallest = shown.length === 1 && !shown[0]?.KidsAges?.length
  const height = snapPoints?.at(isSmallest ? 0 : -1) ?? `${shareForRooms(shown, hasNotch ? 52 : 55)}%`
  // A sheet that is open doesn't grow by itself; one that is closed stays so.
  useEffect(() => {
    sheet.current?.snapToIndex(0)
  }, [height])

  const edit = (change: RoomEdit) => {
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
