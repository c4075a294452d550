import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { useCircleContext } from '@/services/contexts/CircleContext'
import { openCircleInvites } from '@/services/utils/openers'
import { Button, Text } from '@/ui'
import { ScreenFooter } from '@/ui/footers/ScreenFooter'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

import { MembersTab } from './memberRows'

/** Resolves to true on success. */
type Change = (ids: string[]) => Promise<boolean>

type Props = {
  isChanging: boolean
  invitedMembersIds: string[]
  selectedMemberOrInvitationIds: string[]
  onSelectMemberOrInvitation: (ids: string[]) => void
  onDeleteCircleMembers: Change
  onDeleteCircleInvitations: Change
  onResendCircleInvitations: Change
}

export const CircleDetailsFooter = ({
  isChanging,
  invitedMembersIds,
  selectedMemberOrInvitationIds: selectedIds,
  onSelectMemberOrInvitation,
  onDeleteCircleMembers,
  onDeleteCircleInvitations,
  onResendCircleInvitations,
}: Props) => {
  const { activeTab, edit = false, isEditCircleMembers } = useCircleContext()
  const [isConfirming, setConfirming] = useState(false)
  const isInvitedTab = activeTab === MembersTab.Invited
  const isInvitationListEmpty = invitedMembersIds.length === 0
  const hasNoChoice = selectedIds.length === 0 || isChanging
  // Three buttons need smaller labels.
  const label = edit && isInvitedTab ? styles.smallLabel : styles.label
  const tight = edit && isInvitedTab && styles.tight

  const setEditing = (isEditing: boolean) => {
    isEditCircleMembers(isEditing)
    onSelectMemberOrInvitation([])
  }
  const remove = async () => {
    await (isInvitedTab ? onDeleteCircleInvitations : onDeleteCircleMembers)(selectedIds)
    setConfirming(false)
  }
  const resend = async (ids: string[]) => {
    // A failure keeps the selection for a retry.
    if (await onResendCircleInvitations(ids)) setEditing(false)
  }

  // The selection ends with edit mode, a change of tab, or when the selected members have left.
  if (isConfirming && (!edit || selectedIds.length === 0)) setConfirming(false)

  if (isConfirming) {
    return (
      <ScreenFooter>
        <Text body_1 style={styles.question}>
          This action will permanently remove selected members from the circle.
        </Text>
        <Button
          disabled={isChanging}
          fullWidth
          loader={isChanging}
          onPress={() => void remove()}
          text="Remove"
          type="error"
        />
        <Button disabled={isChanging} fullWidth onPress={() => setConfirming(false)} text="Cancel" type="secondary" />
      </ScreenFooter>
    )
  }

  const invite = (
    <Button
      fullWidthRow
      onPress={openCircleInvites}
      rightIcon={edit ? undefined : <Icon color={colorPalette.white} name="UserCircleAdd" size={normalize(22)} />}
      style={[styles.wide, tight]}
      text="Invite Member"
      textStyle={label}
    />
  )
  const resendButton = (ids: string[], disabled: boolean) => (
    <Button
      disabled={disabled}
      fullWidthRow
      loader={isChanging}
      onPress={() => void resend(ids)}
      rightIcon={isChanging || edit ? undefined : <Icon color={colorPalette.white} name="Send" size={normalize(20)} />}
      style={[styles.wide, tight]}
      text="Resend invite(s)"
      textStyle={label}
    />
  )

  return (
    <ScreenFooter>
      <View style={styles.bar}>
        {edit ? (
          <>
            <Button
              disabled={isChanging}
              // Without a key it would inherit the press lock of "Edit".
              key="done"
              onPress={() => setEditing(false)}
              style={tight}
              text="Done"
              textStyle={label}
              type="tertiary"
            />
            <Button
              disabled={hasNoChoice}
              fullWidthRow
              onPress={() => setConfirming(true)}
              style={tight}
              text="Remove"
              textStyle={label}
              type={isInvitedTab ? 'secondary' : 'primary'}
            />
            {isInvitedTab ? (isInvitationListEmpty ? invite : resendButton(selectedIds, hasNoChoice)) : null}
          </>
        ) : (
          <>
            {isInvitedTab && isInvitationListEmpty ? null : (
              <Button onPress={() => setEditing(true)} text="Edit" textStyle={label} type="secondary" />
            )}
            {isInvitedTab && !isInvitationListEmpty ? resendButton(invitedMembersIds, isChanging) : invite}
          </>
        )}
      </View>
    </ScreenFooter>
  )
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', gap: normalize(10) },
  wide: { flex: 1.6 },
  label: { fontSize: normalize(16) },
  smallLabel: { fontSize: normalize(14) },
  tight: { paddingHorizontal: normalize(8) },
  question: { marginBottom: normalize(8), textAlign: 'center' },
})
