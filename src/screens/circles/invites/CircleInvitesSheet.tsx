import { useEffect, useEffectEvent, useRef } from 'react'
import { StyleSheet } from 'react-native'

import { openScreen } from '@/platform/navigation'
import { openWhenIdle } from '@/platform/openWhenIdle'
import type { SheetRef } from '@/platform/sheet'
import { useTabsInView } from '@/platform/useTabsInView'
import { useCircleContext } from '@/services/contexts/CircleContext'
import type { CircleInvite } from '@/services/records/social'
import { isIos } from '@/services/utils/device'
import { ProgressivePaginatedDots, Text } from '@/ui'
import { InvitesSheet } from '@/ui/sheets/InvitesSheet'
import { colorPalette, normalize } from '@/ui/theme'
import { SCREEN_HEIGHT } from '@/ui/theme/normalize'

import { CircleInviteCard } from './CircleInviteCard'

type Props = { invites?: CircleInvite[]; onOpen?: () => void; onClose?: () => void }

const HEIGHT = Math.min(normalize(isIos ? 700 : 650), SCREEN_HEIGHT)

/** Opens for new invitations over any tab. */
export const CircleInvitesSheet = ({ invites = [], onOpen, onClose }: Props) => {
  const { acceptCircleInvitation, declineCircleInvitation } = useCircleContext()
  const sheet = useRef<SheetRef>(null)

  const open = useEffectEvent(() => {
    onOpen?.()
    sheet.current?.present()
  })
  const codes = invites.map(({ InvitationCode }) => InvitationCode).join()
  const isInTabs = useTabsInView()
  const shown = useRef('')
  const isProfileOpen = useRef(false)
  useEffect(() => {
    // Wait until the tabs are idle; answering one invitation doesn't present the sheet again.
    if (!isInTabs || codes.split(',').every(code => shown.current.includes(code))) return
    return openWhenIdle(() => {
      shown.current = codes
      isProfileOpen.current = false
      open()
    })
  }, [codes, isInTabs])

  const openProfile = (profileId: string) => {
    if (!profileId) return
    // The sheet opens again after the profile was closed.
    isProfileOpen.current = true
    shown.current = ''
    sheet.current?.close()
    openScreen('MenuStack', { screen: 'ProfileOverviewScreen', params: { profileId } })
  }

  return (
    <InvitesSheet
      accessibilityLabel="Circle invitations"
      card={invite => (
        <CircleInviteCard
          invite={invite}
          key={invite.InvitationCode}
          onAccept={acceptCircleInvitation}
          onDecline={declineCircleInvitation}
          onRedirectToProfile={openProfile}
        />
      )}
      cross={{ size: normalize(18), alignSelf: 'flex-start' }}
      description={
        <Text style={styles.text}>
          <Text style={[styles.text, styles.bold]}>Wenlow Circles</Text> help you plan your next dream trip with your
          favorite groups.
        </Text>
      }
      foot={page => <ProgressivePaginatedDots activePage={page} pages={invites} />}
      handleIndicatorStyle={styles.handle}
      invites={invites}
      lines={styles.lines}
      onDismissAction={() => isProfileOpen.current || onClose?.()}
      sheet={sheet}
      snapPoints={[HEIGHT]}
      title="You have a Circle invite!"
    />
  )
}

const styles = StyleSheet.create({
  handle: { backgroundColor: colorPalette.white, height: 5, opacity: 0.6, width: 135 },
  text: { color: colorPalette.white, fontSize: 16, lineHeight: 22, textAlign: 'center' },
  bold: { fontWeight: '700' },
  lines: { height: normalize(122), top: -normalize(26) },
})
