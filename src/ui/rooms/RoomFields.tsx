/*
 * Shows the fields of one room: counters for adults and children, an age for each child and a
 * button for removal. It holds no state: changes go up through `onEdit` with the room's index, and
 * the owner passes the edited room back. Ages aren't typed, since a press on the read-only input
 * calls `onAskAge`, for which `RoomsSheet` opens the age sheet. The positions sent to `onPlace`
 * let `RoomsSheet` scroll to a missing age.
 */
import { StyleSheet, View } from 'react-native'

import {
  CHILDREN_AGES,
  MAX_ADULTS_IN_ONE_ROOM,
  MAX_CHILDREN_IN_ONE_ROOM,
  MIN_ADULTS_IN_ONE_ROOM,
  MIN_CHILDREN_IN_ONE_ROOM,
} from '@/services/utils/roomBounds'
import { Button, Input, Text } from '@/ui'
import { ItemCounter } from '@/ui/progress/ItemCounter'
import { colorPalette, normalize } from '@/ui/theme'

import type { AskedChild } from './AgeSheet'
import type { DraftRoom, RoomEdit } from './roomEdits'

type Props = {
  room: DraftRoom
  /**
   * Counted from 0, while the headings count from 1: index 1 is "Room 2".
   */
  index: number
  /**
   * Only a text under "Children"; it doesn't limit the ages on offer.
   */
  childrenAges: string
  /**
   * `RoomsSheet` passes false for a single room, so the list can't become empty from here.
   */
  canBeRemoved: boolean
  /** Marks the children's ages as required. */
  requiresAge: boolean
  /** Shows an error for children without an age. */
  showsErrors: boolean
  onEdit: (edit: RoomEdit) => void
  onAskAge: (child: AskedChild) => void
  /** Called with the vertical position of the room in the list, or of a child in the room. */
  onPlace: (top: number, child?: number) => void
}

/**
 * The error depends on `age === null`, as 0 is a valid age that a test for falsy values would
 * reject. A null age finds no label in `CHILDREN_AGES`, so the input shows its placeholder.
 */
export const RoomFields = ({
  room,
  index,
  childrenAges,
  canBeRemoved,
  requiresAge,
  showsErrors,
  onEdit,
  onAskAge,
  onPlace,
}: Props) => {
  // A room without a number of adults counts as one adult, so plus then sends 2.
  const { AdultsCount: adults = 1, KidsAges } = room
  // Holds one entry for each child, null while the age is unknown, so its length is the number of
  // children.
  const ages = KidsAges ?? []
  const name = `Room ${index + 1}`
  // Sends the new total: with 2 adults, plus sends 3 and minus 1.
  const changeAdults = (count: number) => onEdit({ type: 'adults', room: index, count })
  // Sends a direction instead of a total, because an added child also needs an entry for its age,
  // whose starting value `RoomsSheet` gives to `editRooms`.
  const changeChildren = (step: 1 | -1) => onEdit({ type: 'children', room: index, step })

  return (
    <View
      aria-label={name}
      onLayout={({ nativeEvent }) => onPlace(nativeEvent.layout.y)}
      role="group"
      style={styles.room}
    >
      <Text h6 role="heading" style={styles.bold}>
        {name}
      </Text>
      <ItemCounter
        count={adults}
        max={MAX_ADULTS_IN_ONE_ROOM}
        min={MIN_ADULTS_IN_ONE_ROOM}
        onPressMinus={() => changeAdults(adults - 1)}
        onPressPlus={() => changeAdults(adults + 1)}
        title="Adults"
      />
      <ItemCounter
        count={ages.length}
        max={MAX_CHILDREN_IN_ONE_ROOM}
        min={MIN_CHILDREN_IN_ONE_ROOM}
        onPressMinus={() => changeChildren(-1)}
        onPressPlus={() => changeChildren(1)}
        subTitle={childrenAges}
        title="Children"
      />
      {ages.map((age, child) => (
        <View
          aria-label={`Child ${child + 1}`}
          key={child}
          onLayout={({ nativeEvent }) => onPlace(nativeEvent.layout.y, child)}
          role="group"
          style={styles.child}
        >
          <Text body_1 style={styles.bold}>
            Child {child + 1}
            {requiresAge ? (
              <Text body_1 style={styles.required}>
                *
              </Text>
            ) : null}
          </Text>
          <Input
            editable={false}
            error={showsErrors && age === null}
            errorText="Select age"
            onInputPress={() => onAskAge({ room: index, child, age })}
            placeholder="Select age at the time of check-out"
            value={CHILDREN_AGES.find(({ value }) => value === String(age))?.label}
          />
        </View>
      ))}
      {canBeRemoved ? (
        <Button
          aria-label={`Remove room ${index + 1}`}
          onPress={() => onEdit({ type: 'removeRoom', room: index })}
          small
          style={styles.remove}
          text="Remove room"
          textStyle={styles.removeText}
          type="tertiary"
        />
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  room: { gap: normalize(16) },
  bold: { fontWeight: '700' },
  child: { gap: normalize(6) },
  required: { color: colorPalette.error[900] },
  remove: { alignSelf: 'center' },
  removeText: { color: colorPalette.error[900], fontSize: normalize(15) },
})
