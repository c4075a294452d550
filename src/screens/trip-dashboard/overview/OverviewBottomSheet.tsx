import excited from '@assets/marks/star-struck.png'
import { type RefObject, useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { useOpenWhenIdle } from '@/platform/openWhenIdle'
import { SheetScrollView } from '@/platform/sheet'
import { type OwnTraveller, TravelerCounters } from '@/screens/trips'
import { useUpdateTripTravellerMutation } from '@/services/api/tripsApi'
import { useAuthContext } from '@/services/contexts/AuthContext'
import { showNotSaved } from '@/services/utils/failure'
import { BottomSheetModal, Button, Text } from '@/ui'
import { FormArea } from '@/ui/forms/FormArea'
import { useSave } from '@/ui/forms/useAction'
import type { SheetRef } from '@/ui/sheets/BottomSheetModal'
import { colorPalette, normalize } from '@/ui/theme'

import { WelcomeModal } from './WelcomeModal'

type Props = {
  bottomSheetRef: RefObject<SheetRef | null>
  tripId: string | undefined
  traveler: OwnTraveller
  isGoingStatus: boolean | null
}

/** Asks for the size of the traveller's party on the first visit. */
export const OverviewBottomSheet = ({ bottomSheetRef, tripId, traveler, isGoingStatus }: Props) => {
  const { bottom } = useSafeAreaInsets()
  const [adultsCount, setAdultsCount] = useState(traveler.AdultsCount || 1)
  const [childrenCount, setChildrenCount] = useState(traveler.ChildrenCount ?? 0)
  const [isWelcomeDue, setWelcomeDue] = useState(false)
  const [isWelcome, setWelcome] = useState(false)
  const userId = useAuthContext().auth.user?.userId
  const [updateTripTraveller] = useUpdateTripTravellerMutation()
  const { save, isSaving } = useSave()

  // The response arrives late, and the user may have opened another overlay meanwhile.
  useOpenWhenIdle(isWelcomeDue, () => {
    setWelcomeDue(false)
    setWelcome(true)
  })

  const welcome = () => {
    bottomSheetRef.current?.close()
    setWelcomeDue(true)
  }

  const start = () => {
    if (!tripId) return welcome()
    const body = {
      isGoing: isGoingStatus,
      TravelOptions: traveler.TravelOptions ?? [],
      AdultsCount: adultsCount,
      ChildrenCount: childrenCount || null,
    }
    void save(() => updateTripTraveller({ tripId, userId, body }).unwrap(), {
      onDone: welcome,
      onFailure: showNotSaved,
    })
  }

  return (
    <>
      <BottomSheetModal
        accessibilityLabel="You're going on a Trip!"
        closeLeft
        ref={bottomSheetRef}
        snapPoints={['75%']}
        withCloseButton
      >
        <View style={styles.sheet}>
          <SheetScrollView contentContainerStyle={styles.content}>
            <Image accessible={false} source={excited} style={styles.face} />
            <Text h3 role="heading" style={styles.title}>
              {"Woohoo!\nYou're going on a Trip!"}
            </Text>
            <Text body_1 style={styles.text}>
              Let us know how many you're booking for. Don't worry, your destination and dates are already provided by
              your Planner but can be adjusted.
            </Text>
            <FormArea isSending={isSaving}>
              <TravelerCounters
                adults={adultsCount}
                kids={childrenCount}
                setAdults={setAdultsCount}
                setKids={setChildrenCount}
              />
            </FormArea>
          </SheetScrollView>
          <View style={[styles.footer, { paddingBottom: bottom + normalize(10) }]}>
            <Button disabled={isSaving} fullWidth loader={isSaving} onPress={start} text="Let's travel!" />
          </View>
        </View>
      </BottomSheetModal>
      <WelcomeModal onClose={() => setWelcome(false)} visible={isWelcome} />
    </>
  )
}

const styles = StyleSheet.create({
  sheet: { flex: 1 },
  content: { paddingBottom: normalize(16), paddingHorizontal: normalize(16) },
  face: { height: normalize(50), marginTop: normalize(34), width: normalize(50) },
  title: { fontWeight: '700', marginTop: normalize(10) },
  text: { color: colorPalette.black[500], marginVertical: normalize(12) },
  footer: {
    borderTopColor: colorPalette.black[300],
    borderTopWidth: 1,
    paddingHorizontal: normalize(16),
    paddingTop: normalize(10),
  },
})
