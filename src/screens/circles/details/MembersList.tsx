/*
 * Renders member or invitation rows and lets the circle's owner take them out, by a swipe or by
 * ticking them in edit mode. A swipe calls confirmRemoval, which remembers the row in removing and
 * presents the sheet; the request goes out from remove, after a press on its Remove button. Ticks
 * go to the parent through onCheck and come back as selectedIds, so no request for several rows
 * starts here. When the sheet is dismissed, closeRows flips toggleRow and the swiped row shuts,
 * whether the removal was confirmed or cancelled.
 */
import { useDeferredValue, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import type { SheetBackdropProps } from '@/platform/sheet'
import { useCircleContext } from '@/services/contexts/CircleContext'
import { getImageCDNUrl } from '@/services/utils/urls'
import { AvatarWithSubHeader, BottomSheetModal, Button, Text } from '@/ui'
import type { SheetRef } from '@/ui/sheets/BottomSheetModal'
import { colorPalette, normalize } from '@/ui/theme'

import type { MemberRow } from './memberRows'
import { SwipingRow } from './SwipingRow'

type Props = {
  members: MemberRow[]
  selectedIds: string[]
  onCheck: (id: string) => void
  handleDeleteMemberOrInvitation: (id: string, isInvitation: boolean) => Promise<unknown>
  isOwner: boolean
  onRedirectToProfile: (userId: string | undefined) => void
}

/**
 * Rows of the first pass. A list of 30 starts with 12 rows and grows to 30 in the deferred pass; a
 * list of 5 shows its 5 at once, because slice stops at the end.
 */
const FIRST_ROWS = 12

/** Members or invitations; the owner removes one by a swipe or several in edit mode. */
export const MembersList = ({
  members,
  selectedIds,
  onCheck,
  handleDeleteMemberOrInvitation,
  isOwner,
  onRedirectToProfile,
}: Props) => {
  const { edit = false } = useCircleContext()
  const { bottom } = useSafeAreaInsets()
  const sheet = useRef<SheetRef>(null)
  // Not cleared when the sheet closes, so the wording for an invitation or a member doesn't switch
  // while the sheet is going away.
  const [removing, setRemoving] = useState<MemberRow>()
  // Ids whose removal is still running; their rows are dimmed and marked busy. It is a list
  // because a second removal can start before the first has finished.
  const [removedIds, setRemovedIds] = useState<string[]>([])
  // The value itself has no meaning: a change of it closes the open row.
  const [toggleRow, setToggleRow] = useState(false)
  // The context's edit flag has no effect for anyone but the owner.
  const isEditing = isOwner && edit
  // Rows below the first screen render at low priority.
  const shownCount = useDeferredValue(members.length, FIRST_ROWS)
  const shown = members.slice(0, shownCount)

  const confirmRemoval = (id: string) => {
    setRemoving(members.find(({ Id }) => Id === id))
    sheet.current?.present()
  }
  const closeRows = () => setToggleRow(before => !before)
  // Works on the row that confirmRemoval stored and dims it until the handler resolves. The id is
  // then dropped whatever the handler resolved to, so a row that is still in the list gets its
  // full opacity back.
  const remove = async () => {
    sheet.current?.dismiss()
    if (!removing) return
    setRemovedIds(before => [...before, removing.Id])
    await handleDeleteMemberOrInvitation(removing.Id, removing.Type === 'INVITED')
    setRemovedIds(before => before.filter(id => id !== removing.Id))
  }

  const rows = shown.map(member => (
    <View key={member.Id} style={styles.row}>
      <View aria-busy={removedIds.includes(member.Id)} style={removedIds.includes(member.Id) && styles.removed}>
        <AvatarWithSubHeader
          boldHeader
          buttonType="radioButton"
          disablePress={isEditing && member.isLeader}
          fullName={member.Name}
          isChecked={selectedIds.includes(member.Id)}
          onRedirectToProfile={isEditing || !member.UserId ? undefined : () => onRedirectToProfile(member.UserId)}
          setSelectedContacts={isEditing ? () => onCheck(member.Id) : undefined}
          subHeader={member.isLeader ? 'Circle Leader' : undefined}
          uri={getImageCDNUrl(member.ImageUrl)}
          withoutCheckbox={!isEditing || member.isLeader}
        />
      </View>
    </View>
  ))

  return (
    <View>
      {isOwner && !isEditing ? (
        <SwipingRow data={shown} handleDelete={confirmRemoval} toggleRow={toggleRow}>
          {rows}
        </SwipingRow>
      ) : (
        rows
      )}
      <BottomSheetModal
        accessibilityLabel="Remove from the circle"
        backdropComponent={TouchBlocker}
        enablePanDownToClose={false}
        handleComponent={null}
        onDismissAction={closeRows}
        ref={sheet}
        style={styles.sheet}
      >
        <View style={[styles.confirmation, { paddingBottom: bottom + normalize(12) }]}>
          <Text h6 style={styles.text}>
            {`This action will permanently remove selected ${removing?.Type === 'INVITED' ? 'invitation' : 'members'} from the circle.`}
          </Text>
          <Button fullWidth onPress={() => void remove()} text="Remove" type="error" />
          <Button fullWidth onPress={() => sheet.current?.dismiss()} text="Cancel" type="secondary" />
        </View>
      </BottomSheetModal>
    </View>
  )
}

/** A transparent backdrop that blocks touches. */
const TouchBlocker = ({ style }: SheetBackdropProps) => (
  <View collapsable={false} onStartShouldSetResponder={() => true} style={[StyleSheet.absoluteFill, style]} />
)

const styles = StyleSheet.create({
  row: { backgroundColor: colorPalette.white, paddingHorizontal: normalize(16), paddingVertical: normalize(9) },
  removed: { opacity: 0.5 },
  sheet: { borderTopLeftRadius: 15, borderTopRightRadius: 15, boxShadow: '0 -4px 24px rgba(46, 46, 48, 0.24)' },
  confirmation: {
    justifyContent: 'center',
    minHeight: normalize(270),
    paddingHorizontal: normalize(16),
    paddingTop: normalize(18),
  },
  text: { marginBottom: normalize(24), textAlign: 'center' },
})
