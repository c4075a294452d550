import { useFocusEffect } from '@react-navigation/native'
import { type ReactNode, useCallback } from 'react'
import { ScrollView, StyleSheet } from 'react-native'

import { AboveKeyboard } from '@/platform/keyboardScroll'
import { setCurrentActiveItem } from '@/services/store/bulkBookingSlice'
import { useAppDispatch } from '@/services/store/hooks'
import { Button, Text } from '@/ui'
import { ScreenFooter } from '@/ui/footers/ScreenFooter'
import { colorPalette, normalize } from '@/ui/theme'

import { TripPlanCheckoutHeader } from './TripPlanCheckoutHeader'

type Props = {
  position: number
  title: string
  canSave?: boolean
  /** A price request is running. */
  isLoading?: boolean
  onSaveAndApply: () => void
  children: ReactNode
}

/** The frame of the confirm steps, which show and change the search that was saved with an item. */
export const PlanStep = ({ position, title, canSave = true, isLoading = false, onSaveAndApply, children }: Props) => {
  const dispatch = useAppDispatch()

  // The store's edit actions change its current item, which must be the one on screen.
  useFocusEffect(
    useCallback(() => {
      dispatch(setCurrentActiveItem(position))
    }, [dispatch, position]),
  )

  return (
    <AboveKeyboard style={styles.screen}>
      <TripPlanCheckoutHeader currentActiveBookingItem={position} />
      <ScrollView
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        style={styles.scroller}
      >
        <Text h5 aria-level={1} role="heading" style={styles.title}>
          {title}
        </Text>
        <Text body_1 style={styles.text}>
          Please check and adjust your booking details as needed, if you need to add more travelers or change dates
          please do so now.
        </Text>
        {children}
      </ScrollView>
      <ScreenFooter>
        <Button
          disabled={!canSave || isLoading}
          fullWidth
          loader={isLoading}
          onPress={onSaveAndApply}
          text="Save & Apply"
        />
      </ScreenFooter>
    </AboveKeyboard>
  )
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colorPalette.white, flex: 1 },
  scroller: { flex: 1 },
  content: { gap: normalize(12), padding: normalize(16), paddingBottom: normalize(32) },
  title: { fontWeight: '700' },
  text: { color: colorPalette.black[500], marginBottom: normalize(8) },
})
