import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'

import { useCircleContext } from '@/services/contexts/CircleContext'
import type { Circle } from '@/services/records/social'
import { openProfile } from '@/services/utils/openers'
import { toggled } from '@/services/utils/toggled'
import { Tabs, Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { MembersList } from './MembersList'
import { invitationRows, MembersTab, memberRows } from './memberRows'

type Props = {
  circleDetails: Circle
  selectedMemberOrInvitationIds?: string[]
  userId: string | undefined
  onSelectMemberOrInvitation: (ids: string[]) => void
  handleDeleteMemberOrInvitation: (id: string, isInvitation: boolean) => Promise<unknown>
}

export const CircleDetailsMembers = ({
  circleDetails,
  selectedMemberOrInvitationIds: selectedIds = [],
  userId,
  onSelectMemberOrInvitation,
  handleDeleteMemberOrInvitation,
}: Props) => {
  const { activeTab, changeCircleDetailsMembersTab, isEditCircleMembers } = useCircleContext()
  const { CreatedBy, Members, Invitations = [] } = circleDetails
  const isOwner = userId === CreatedBy
  const tab = isOwner ? (activeTab ?? MembersTab.Members) : MembersTab.Members

  // Edit mode ends when the members change or the tab unmounts.
  useEffect(() => () => isEditCircleMembers(false), [Members, isEditCircleMembers])

  return (
    <View style={styles.tab}>
      <View style={styles.heading}>
        <Text h4 role="heading" style={styles.title}>
          Members
        </Text>
        <Text h6_1 style={styles.text}>
          See who’s in your Circle and what you are sharing with each member.
        </Text>
      </View>
      <Tabs
        activeTabId={tab}
        inlineTab
        onTabItemPress={id => {
          changeCircleDetailsMembersTab(id)
          onSelectMemberOrInvitation([])
        }}
        style={styles.tabs}
        tabs={[
          { id: MembersTab.Members, label: 'MEMBERS' },
          ...(isOwner ? [{ id: MembersTab.Invited, label: `INVITED (${Invitations.length})` }] : []),
        ]}
      />
      <MembersList
        handleDeleteMemberOrInvitation={handleDeleteMemberOrInvitation}
        isOwner={isOwner}
        key={tab}
        members={tab === MembersTab.Members ? memberRows(Members) : invitationRows(Invitations)}
        onCheck={id => onSelectMemberOrInvitation(toggled(selectedIds, id))}
        onRedirectToProfile={id => openProfile(id, userId)}
        selectedIds={selectedIds}
      />
      {tab === MembersTab.Invited && Invitations.length === 0 ? (
        <Text h6_1 style={[styles.text, styles.none]}>
          Nobody has an open invite.
        </Text>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  tab: { gap: normalize(16), paddingVertical: normalize(20) },
  heading: { gap: normalize(6), paddingHorizontal: normalize(16) },
  title: { fontWeight: '700' },
  text: { color: colorPalette.black[500] },
  none: { paddingVertical: normalize(24), textAlign: 'center' },
  tabs: { flexGrow: 0, paddingHorizontal: normalize(16) },
})
