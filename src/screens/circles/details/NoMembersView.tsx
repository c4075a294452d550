/*
 * Takes the place of the member list while a circle has nobody else to show. It invites contacts
 * through openCircleInvites, or presents the explainer sheet, which the parent renders and shares
 * through presRef. The component keeps no state and leaves the choice between itself and
 * MembersView to the parent.
 */
import NoContacts from '@assets/marks/NoContacts.png'
import { Image } from 'expo-image'
import type { RefObject } from 'react'
import { StyleSheet, View } from 'react-native'

import { openCircleInvites } from '@/services/utils/openers'
import { Button, Text } from '@/ui'
import type { SheetRef } from '@/ui/sheets/BottomSheetModal'
import { colorPalette, normalize } from '@/ui/theme'

type Props = {
  /**
   * Zero hides the line about pending invites. OverviewTab shows an owner with invitations the
   * MembersView instead, so from there a count above zero arrives just for viewers who aren't the
   * owner.
   */
  invitesCount: number
  /** Handle of the explainer sheet. */
  presRef: RefObject<SheetRef | null>
}

/**
 * The ref is read at the moment of the press, not during rendering, when the sheet may not be
 * mounted yet. The optional call makes a press without a mounted sheet do nothing.
 */
export const NoMembersView = ({ invitesCount, presRef }: Props) => (
  <View style={styles.view}>
    <View>
      <Text h4 role="heading" style={styles.heading}>
        Members
      </Text>
      {invitesCount > 0 ? <Text style={styles.pending}>{`${invitesCount} Pending Invites`}</Text> : null}
    </View>
    <View style={styles.middle}>
      <Image source={NoContacts} style={styles.picture} />
      <Text h5 role="heading" style={styles.title}>
        Circle Up!
      </Text>
      <Text h6_1 style={styles.text}>
        Invite friends and family and start your first adventure.
      </Text>
    </View>
    <View>
      <Button fullWidth onPress={openCircleInvites} text="Invite Members" />
      <Text h6_1 onPress={() => presRef.current?.present()} style={styles.link}>
        How Wenlow Circles work
      </Text>
    </View>
  </View>
)

const styles = StyleSheet.create({
  view: { gap: normalize(12), paddingHorizontal: normalize(16) },
  heading: { fontWeight: '700' },
  pending: { color: colorPalette.black[500], fontSize: normalize(14), lineHeight: normalize(20) },
  middle: { alignItems: 'center', alignSelf: 'center', width: normalize(235) },
  picture: { height: normalize(96), width: normalize(96) },
  title: { fontWeight: '700', marginTop: normalize(14), textAlign: 'center' },
  text: { color: colorPalette.black[500], marginTop: normalize(6), textAlign: 'center' },
  link: { color: colorPalette.orange[900], fontWeight: '700', paddingVertical: normalize(10), textAlign: 'center' },
})
