import people from '@assets/marks/CirclesTabActive.png'
import pencil from '@assets/marks/edit.png'
import { Image, Pressable, StyleSheet, View } from 'react-native'

import { InertView } from '@/platform/inertView'
import { toggled } from '@/services/utils/toggled'
import { Button, Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import type { TravelerEntry } from '../shared/travelerEntries'
import { TravelerRow } from './TravelerRow'

type Props = {
  entries: TravelerEntry[]
  /** True while the selected travellers are being removed. */
  isClosed: boolean
  /** Undefined outside edit mode. */
  selection?: string[]
  /** Undefined for travellers, who can't edit the list. */
  setSelection?: (selection: string[] | undefined) => void
  onRemove: () => void
}

/** Travellers who were invited individually. */
export const OtherTravelers = ({ entries, isClosed, selection, setSelection, onRemove }: Props) => {
  if (entries.length === 0) return null
  const canEdit = selection !== undefined || entries.some(({ inviteId }) => inviteId)

  return (
    <InertView isClosed={isClosed} style={styles.list}>
      <View style={styles.heading}>
        <Image accessible={false} source={people} style={styles.people} />
        <Text h6 role="heading" style={styles.title}>
          Other Travelers
        </Text>
        {setSelection && canEdit ? (
          <Pressable
            aria-label="Edit travelers"
            aria-pressed={selection !== undefined}
            hitSlop={10}
            onPress={() => setSelection(selection ? undefined : [])}
            role="button"
          >
            <Image accessible={false} source={pencil} style={styles.pencil} />
          </Pressable>
        ) : null}
      </View>
      {entries.map(entry => {
        const { inviteId, key } = entry
        // Pending circle invitations have no `TripInviteId` and can't be removed here.
        const canBeRemoved = selection && inviteId
        return (
          <TravelerRow
            entry={entry}
            isChecked={canBeRemoved ? selection.includes(inviteId) : undefined}
            key={key}
            onCheck={canBeRemoved ? () => setSelection?.(toggled(selection, inviteId)) : undefined}
          />
        )
      })}
      {selection ? (
        <View style={styles.controls}>
          <Text h6 onPress={() => setSelection?.(undefined)} style={styles.done}>
            Done
          </Text>
          <Button disabled={selection.length === 0} onPress={onRemove} text="Remove" type="error" />
        </View>
      ) : null}
    </InertView>
  )
}

const styles = StyleSheet.create({
  list: { gap: normalize(14) },
  heading: {
    alignItems: 'center',
    backgroundColor: colorPalette.black[200],
    borderRadius: 12,
    flexDirection: 'row',
    gap: normalize(12),
    padding: normalize(10),
  },
  people: { height: normalize(34), width: normalize(34) },
  title: { flex: 1 },
  pencil: { height: normalize(24), width: normalize(24) },
  controls: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
  done: { color: colorPalette.cyan[900], fontWeight: '700', padding: normalize(8) },
})
