import DoubleDottedLines from '@assets/marks/DoubleDottedLines.png'
import { useIsFocused } from '@react-navigation/native'
import { Image } from 'expo-image'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { Carousel } from '@/platform/carousel'
import { openScreen } from '@/platform/navigation'
import { type SheetRef, SheetScrollView } from '@/platform/sheet'
import { useCircleContext } from '@/services/contexts/CircleContext'
import type { CircleInvite } from '@/services/records/social'
import { isIos } from '@/services/utils/device'
import { BottomSheetModal, ProgressivePaginatedDots, Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'
import { SCREEN_HEIGHT } from '@/ui/theme/normalize'

import { CircleInviteCard } from './CircleInviteCard'

type Props = { invites?: CircleInvite[]; onOpen?: () => void; onClose?: () => void }

const HEIGHT = Math.min(normalize(isIos ? 700 : 650), SCREEN_HEIGHT)

/** Invitations to answer on the spot, one page each. It opens whenever there are new ones. */
export const CircleInvitesSheet = ({ invites = [], onOpen, onClose }: Props) => {
  const { acceptCircleInvitation, declineCircleInvitation } = useCircleContext()
  const { bottom } = useSafeAreaInsets()
  const sheet = useRef<SheetRef>(null)
  const [page, setPage] = useState(0)
  const activePage = Math.min(page, invites.length - 1)

  const open = useEffectEvent(() => {
    onOpen?.()
    sheet.current?.present()
  })
  const codes = invites.map(({ InvitationCode }) => InvitationCode).join()
  const isFocused = useIsFocused()
  const shown = useRef('')
  const isAway = useRef(false)
  useEffect(() => {
    // Those that come while people are elsewhere wait for them here. One that was answered leaves the others as they are.
    if (!isFocused || codes.split(',').every(code => shown.current.includes(code))) return
    shown.current = codes
    isAway.current = false
    open()
  }, [codes, isFocused])

  const openProfile = (profileId: string) => {
    if (!profileId) return
    // Whoever looks at a profile first comes back to the invitations.
    isAway.current = true
    shown.current = ''
    sheet.current?.close()
    openScreen('MenuStack', { screen: 'ProfileOverviewScreen', params: { profileId } })
  }

  return (
    <BottomSheetModal
      ref={sheet}
      accessibilityLabel="Circle invitations"
      backgroundColor={colorPalette.cyan[900]}
      handleIndicatorStyle={styles.handle}
      onDismissAction={() => isAway.current || onClose?.()}
      snapPoints={[HEIGHT]}
    >
      <View style={[styles.content, { paddingBottom: bottom + normalize(16) }]}>
        <Icon
          accessibilityLabel="Close"
          color={colorPalette.white}
          name="Close"
          onPress={() => sheet.current?.close()}
          size={normalize(18)}
          style={styles.close}
        />
        <SheetScrollView contentContainerStyle={styles.middle} showsVerticalScrollIndicator={false} style={styles.fill}>
          <View style={styles.texts}>
            <Text h4 role="heading" style={styles.title}>
              You have a Circle invite!
            </Text>
            <Text style={styles.text}>
              <Text style={[styles.text, styles.bold]}>Wenlow Circles</Text> help you plan your next dream trip with
              your favorite groups.
            </Text>
          </View>
          <View>
            <Image
              accessible={false}
              accessibilityLabel=""
              contentFit="fill"
              source={DoubleDottedLines}
              style={styles.lines}
            />
            <Carousel onPage={setPage} page={activePage}>
              {invites.map(invite => (
                <CircleInviteCard
                  invite={invite}
                  key={invite.InvitationCode}
                  onAccept={acceptCircleInvitation}
                  onDecline={declineCircleInvitation}
                  onRedirectToProfile={openProfile}
                />
              ))}
            </Carousel>
          </View>
        </SheetScrollView>
        <ProgressivePaginatedDots activePage={activePage} pages={invites} />
      </View>
    </BottomSheetModal>
  )
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  fill: { flex: 1 },
  handle: { backgroundColor: colorPalette.white, height: 5, opacity: 0.6, width: 135 },
  close: { alignSelf: 'flex-start', marginLeft: normalize(16) },
  middle: { flexGrow: 1, gap: normalize(24), justifyContent: 'center', paddingBottom: normalize(16) },
  texts: { gap: normalize(8), paddingHorizontal: normalize(24) },
  title: { color: colorPalette.white, fontWeight: '700', textAlign: 'center' },
  text: { color: colorPalette.white, fontSize: 16, lineHeight: 22, textAlign: 'center' },
  bold: { fontWeight: '700' },
  // Runs behind the cards.
  lines: { height: normalize(122), left: 0, position: 'absolute', right: 0, top: -normalize(26) },
})
