import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { useOpenWhenIdle } from '@/platform/openWhenIdle'
import type { SheetRef } from '@/platform/sheet'
import type { TripInvite } from '@/services/records/trips'
import { Button, PaginatedDots } from '@/ui'
import { InvitesSheet } from '@/ui/sheets/InvitesSheet'
import { normalize } from '@/ui/theme'

import { InviteCard } from './InviteCard'

type Props = {
  tripInviteData: TripInvite[]
  handleRedirectToTripDetails: (tripId: string) => void
  onClosed: () => void
}

/** Sheet of new trip invitations. Opens once no other overlay is open. */
export const InviteSheet = ({ tripInviteData, handleRedirectToTripDetails, onClosed }: Props) => {
  const { top } = useSafeAreaInsets()
  const sheet = useRef<SheetRef>(null)

  useOpenWhenIdle(true, () => sheet.current?.present())

  const goToTrip = (invite: TripInvite | undefined) => {
    if (invite) handleRedirectToTripDetails(invite.TripId)
    // Navigating unmounts the sheet, so its dismiss callback isn't called.
    onClosed()
  }

  return (
    <InvitesSheet
      accessibilityLabel="Trip invitations"
      // A trip can have several invitations for the same user.
      card={invite => <InviteCard invite={invite} key={`${invite.TripId} ${invite.CreatedAt}`} />}
      cross={{ size: normalize(30), alignSelf: 'flex-end' }}
      foot={page => (
        <View style={styles.foot}>
          <Button
            onPress={() => goToTrip(tripInviteData[page])}
            style={styles.button}
            text="Go To Trip"
            type="secondary"
          />
          <PaginatedDots activePage={page} pages={tripInviteData} />
        </View>
      )}
      handleComponent={null}
      invites={tripInviteData}
      lines={styles.lines}
      onDismissAction={onClosed}
      sheet={sheet}
      snapPoints={['100%']}
      style={{ paddingTop: top + normalize(12) }}
      title="Your suitcase is calling! You’re invited on a Trip!"
    />
  )
}

const styles = StyleSheet.create({
  lines: { height: normalize(122), top: normalize(25) },
  foot: { alignItems: 'center', gap: normalize(14), paddingTop: normalize(12) },
  button: { alignSelf: 'center', maxWidth: '90%', width: normalize(316) },
})
