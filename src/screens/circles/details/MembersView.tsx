/*
 * Shows a circle's people as a short row of avatars, with a "+n" bubble for the rest. Members and,
 * for the owner, invitations are brought into one list with the same fields, so the same markup
 * draws both. Pressing an avatar opens the profile of that person. The owner also gets two
 * buttons, one to invite contacts and one that switches to the members tab through setActiveTabId.
 */
import { Pressable, StyleSheet, View } from 'react-native'

import { useAuthContext } from '@/services/contexts/AuthContext'
import type { CircleInvitation, CircleMember } from '@/services/records/social'
import { openCircleInvites, openProfile } from '@/services/utils/openers'
import { byName, truncateText } from '@/services/utils/texts'
import { getImageCDNUrl } from '@/services/utils/urls'
import { Avatar, AvatarWithName, Button, Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { CircleTab } from './CircleDetailsHeader'

type Props = {
  members: CircleMember[]
  invitations: CircleInvitation[]
  isOwner: boolean
  setActiveTabId: (id: number) => void
}

/**
 * Avatars drawn before the bubble. With 5 people, 3 are drawn and the bubble says "+2"; with 3 or
 * fewer, the difference is zero or negative and there is no bubble.
 */
const SHOWN = 3
/**
 * Limits the visible name; the accessibility label keeps the full one.
 */
const LONGEST_NAME = 12

/** Members; the owner also sees the pending invitations. */
export const MembersView = ({ members, invitations, isOwner, setActiveTabId }: Props) => {
  const ownId = useAuthContext().auth.user?.userId
  // Copied before sorting, because sort works in place and the array belongs to the caller.
  // InvitedUserId is put under UserId, the field that the avatars read; without a value there the
  // avatar can't be pressed.
  const invited = isOwner ? [...invitations].sort(byName).map(one => ({ ...one, UserId: one.InvitedUserId })) : []
  // Members come first, so invitations appear among the avatars when there are fewer than 3
  // members. The owner gets no special place here, unlike in memberRows.
  const people = [...[...members].sort(byName), ...invited]
  const more = people.length - SHOWN

  return (
    <View style={styles.view}>
      <View>
        <Text h4 role="heading" style={styles.heading}>
          Members <Text h4 style={styles.count}>{`(${members.length + invitations.length})`}</Text>
        </Text>
        {invitations.length > 0 ? <Text style={styles.pending}>{`${invitations.length} Pending Invites`}</Text> : null}
      </View>
      <View style={styles.people}>
        {people.slice(0, SHOWN).map(({ Id, Name, ImageUrl, UserId }) => (
          <Pressable
            aria-label={Name}
            disabled={!UserId}
            key={Id}
            onPress={() => openProfile(UserId, ownId)}
            role={UserId ? 'button' : undefined}
          >
            <AvatarWithName name={Name} subName={truncateText(Name, LONGEST_NAME)} uri={getImageCDNUrl(ImageUrl)} />
          </Pressable>
        ))}
        {more > 0 ? (
          <View style={styles.more}>
            <Avatar imgAlt={`+${more}`} />
            <Text style={styles.moreText}>Members</Text>
          </View>
        ) : null}
      </View>
      {isOwner ? (
        <View style={styles.buttons}>
          <Button fullWidthRow onPress={openCircleInvites} text="Invite Members" textStyle={styles.label} />
          <Button
            fullWidthRow
            onPress={() => setActiveTabId(CircleTab.Members)}
            style={styles.manage}
            text="Manage"
            textStyle={styles.label}
            type="secondary"
          />
        </View>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  view: { gap: normalize(12), paddingHorizontal: normalize(16) },
  heading: { fontWeight: '700' },
  count: { color: colorPalette.black[500], fontWeight: '400' },
  pending: { color: colorPalette.black[500], fontSize: normalize(14), lineHeight: normalize(20) },
  people: { flexDirection: 'row', gap: normalize(8) },
  more: { alignItems: 'center', marginVertical: normalize(5), paddingTop: normalize(8), width: normalize(80) },
  moreText: { fontSize: normalize(11), lineHeight: normalize(14), marginTop: normalize(3) },
  buttons: { flexDirection: 'row', gap: normalize(12) },
  label: { fontSize: normalize(16) },
  // The default grey is invisible on this background.
  manage: { backgroundColor: colorPalette.white },
})
