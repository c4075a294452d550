import DoubleDottedLines from '@assets/marks/DoubleDottedLines.png'
import { Image } from 'expo-image'
import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { Carousel } from '@/platform/carousel'
import { LightStatusBar } from '@/platform/lightStatusBar'
import { type SheetRef, SheetScrollView } from '@/platform/sheet'
import type { TripInvite } from '@/services/records/trips'
import { BottomSheetModal, Button, PaginatedDots, Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

import { InviteCard } from './InviteCard'

type Props = {
  tripInviteData: TripInvite[]
  handleRedirectToTripDetails: (tripId: string) => void
  onClosed: () => void
}

/** New trip invitations, one page each. It opens as soon as it is there, and stands above every screen. */
export const InviteSheet = ({ tripInviteData, handleRedirectToTripDetails, onClosed }: Props) => {
  const { top, bottom } = useSafeAreaInsets()
  const sheet = useRef<SheetRef>(null)
  const [activePage, setActivePage] = useState(0)
  const inView = tripInviteData[activePage] ?? tripInviteData[0]

  useEffect(() => sheet.current?.present(), [])

  const goToTrip = () => {
    if (inView) handleRedirectToTripDetails(inView.TripId)
    // The sheet goes with its tab, so it can't tell of its closing.
    onClosed()
  }

  return (
    <BottomSheetModal
      ref={sheet}
      accessibilityLabel="Trip invitations"
      backgroundColor={colorPalette.cyan[900]}
      handleComponent={null}
      onDismissAction={onClosed}
      snapPoints={['100%']}
    >
      <LightStatusBar />
      <View style={[styles.content, { paddingTop: top + normalize(12), paddingBottom: bottom + normalize(16) }]}>
        <Icon
          accessibilityLabel="Close"
          color={colorPalette.white}
          name="Close"
          onPress={() => sheet.current?.close()}
          size={30}
          style={styles.close}
        />
        <SheetScrollView contentContainerStyle={styles.middle} showsVerticalScrollIndicator={false} style={styles.fill}>
          <Text h4 role="heading" style={styles.title}>
            Your suitcase is calling! You’re invited on a Trip!
          </Text>
          <View>
            <Image
              accessible={false}
              accessibilityLabel=""
              contentFit="fill"
              source={DoubleDottedLines}
              style={styles.lines}
            />
            <Carousel page={activePage} onPage={setActivePage}>
              {tripInviteData.map(invite => (
                <InviteCard key={invite.TripId} invite={invite} />
              ))}
            </Carousel>
          </View>
        </SheetScrollView>
        <View style={styles.footer}>
          <Button onPress={goToTrip} style={styles.button} text="Go To Trip" type="secondary" />
          <PaginatedDots activePage={activePage} pages={tripInviteData} />
        </View>
      </View>
    </BottomSheetModal>
  )
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  fill: { flex: 1 },
  close: { alignSelf: 'flex-end', marginRight: normalize(16) },
  middle: { flexGrow: 1, gap: normalize(20), justifyContent: 'center', paddingVertical: normalize(8) },
  title: { color: colorPalette.white, fontWeight: '700', paddingHorizontal: normalize(24), textAlign: 'center' },
  // Runs behind the cards.
  lines: { height: 122, left: 0, position: 'absolute', right: 0, top: 25 },
  footer: { alignItems: 'center', gap: normalize(14), paddingTop: normalize(12) },
  button: { alignSelf: 'center', maxWidth: '90%', width: 316 },
})
