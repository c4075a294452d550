/*
 * Lays out a page of the Trip Builder and controls the steps between pages. The route name selects
 * the entry in `pages` that gives the progress, the target after cancelling and the place in the
 * order. The button lets the page store its answer and then opens the next page from the fresh
 * store state. The Close icon asks for confirmation before the draft is reset. While a trip is
 * being written, neither of the two reacts.
 */
import infoCircle from '@assets/marks/infoCircle.png'
import { type RouteProp, useRoute } from '@react-navigation/native'
import { type ReactNode, useRef } from 'react'
import { Image, Pressable, StyleSheet, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'

import { KeyboardFooter, KeyboardScrollView } from '@/platform/keyboardScroll'
import { goBack } from '@/platform/navigation'
import type { SheetRef } from '@/platform/sheet'
import { useAppSelector, useAppStore } from '@/services/store/hooks'
import { resetTripCreationState } from '@/services/store/tripsSlice'
import { Button, ProgressBar, Text } from '@/ui'
import { ScreenFooter } from '@/ui/footers/ScreenFooter'
import { FormArea } from '@/ui/forms/FormArea'
import { Icon } from '@/ui/icon'
import { QuestionSheet } from '@/ui/sheets/QuestionSheet'
import { colorPalette, normalize } from '@/ui/theme'
import { touchBeyond } from '@/ui/touch/touchBeyond'

import { openTripOrigin, openTripsTab } from './afterTripBuilder'
import { openNextPage, type Page, pages } from './pages'
import { TripBuilderInfoSheet } from './TripBuilderInfoSheet'

type Props = {
  question: string
  children: ReactNode
  buttonText?: string
  /** Stores the answer before the next page opens. Returns false to stay. */
  onNext: () => unknown
  /**
   * Enables the button, unless a trip is being written.
   */
  isComplete: boolean
}

/** Frame of the Trip Builder's pages. */
export const TripBuilderFrame = ({ question, children, buttonText = 'Next', onNext, isComplete }: Props) => {
  // The screen has to be registered under a key of `pages`. With another name the lookup below
  // would give undefined, and destructuring that throws.
  const page = useRoute<RouteProp<Record<Page, undefined>>>().name
  const { progress, cancelTo } = pages[page]
  // The store itself instead of a selected value, because the handlers need the state at the
  // moment they run. After `onNext` has dispatched, the values of this render are out of date.
  const store = useAppStore()
  // While the trip is being written, no page can cancel it.
  const isRunning = useAppSelector(({ trips }) => Boolean(trips.tripWrite))
  const infoSheet = useRef<SheetRef>(null)
  const cancelSheet = useRef<SheetRef>(null)
  // Only TravelersSize has this target. It has no Back arrow, and it is the page on which the info
  // sheet may open by itself.
  const isFirst = cancelTo === 'opener'

  const cancel = () => {
    // Taken before the reset, since `openTripOrigin` chooses its target from the source screen and
    // circle in this state.
    const state = store.getState().trips
    cancelSheet.current?.dismiss()
    store.dispatch(resetTripCreationState())
    // TravelersSize goes back to whatever opened it, PaymentSelector to the trips tab, and
    // TripBudget to the offer, circle or tab that the state names. No trip is passed along, as
    // none was created.
    if (isFirst) goBack()
    else if (cancelTo === 'trips') openTripsTab()
    else openTripOrigin(state)
  }

  // Only an exact `false` from `onNext` keeps the page open, so a handler that returns nothing
  // moves on. During a write the Close icon turns grey and loses its handler, but Back stays
  // usable, because the write doesn't depend on its page.
  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={styles.screen}>
      <View style={styles.header}>
        <Text h5 role="heading" style={styles.title}>
          Trip Builder
        </Text>
        <Pressable
          aria-label="How Trip Builder works"
          hitSlop={touchBeyond}
          onPress={() => infoSheet.current?.present()}
          role="button"
          style={styles.info}
        >
          <Image source={infoCircle} style={styles.infoMark} />
        </Pressable>
        <Icon
          accessibilityLabel="Cancel this trip"
          color={isRunning ? colorPalette.black[400] : undefined}
          name="Close"
          onPress={isRunning ? undefined : () => cancelSheet.current?.present()}
          size={normalize(28)}
        />
      </View>
      <View style={styles.progress}>
        <ProgressBar filled={progress} />
      </View>

      <KeyboardScrollView contentContainerStyle={styles.content} style={styles.scroller}>
        <Text h4 aria-level={1} role="heading" style={styles.question}>
          {question}
        </Text>
        <FormArea isSending={isRunning} style={styles.fields}>
          {children}
        </FormArea>
      </KeyboardScrollView>

      <KeyboardFooter>
        <ScreenFooter isRow>
          {isFirst ? null : <Icon accessibilityLabel="Back" name="ArrowLeft" onPress={goBack} size={normalize(30)} />}
          <Button
            disabled={!isComplete || isRunning}
            fullWidthRow={isFirst}
            loader={isRunning}
            onPress={() => onNext() !== false && openNextPage(page, store.getState().trips)}
            style={isFirst ? undefined : styles.button}
            text={buttonText}
          />
        </ScreenFooter>
      </KeyboardFooter>

      <QuestionSheet
        bottomSheetModalRef={cancelSheet}
        description="If you cancel, you will lose all your work towards creating this Trip."
        handleConfirm={cancel}
        question="Cancel creating this Trip?"
      />
      <TripBuilderInfoSheet opensOnFirstVisit={isFirst} sheet={infoSheet} />
    </SafeAreaView>
  )
}

/**
 * Shared by the header, the progress bar and the content, so that their side edges line up.
 */
const SIDES = normalize(16)

const styles = StyleSheet.create({
  screen: { backgroundColor: colorPalette.white, flex: 1 },
  header: { alignItems: 'center', flexDirection: 'row', paddingHorizontal: SIDES, paddingVertical: normalize(16) },
  title: { fontWeight: '700' },
  info: { marginLeft: normalize(8), marginRight: 'auto' },
  infoMark: { height: normalize(22), width: normalize(22) },
  // Gap between the progress bar and the scrolled content.
  progress: { paddingBottom: normalize(12), paddingHorizontal: SIDES },
  scroller: { flex: 1 },
  content: { gap: normalize(20), paddingBottom: normalize(28), paddingHorizontal: SIDES, paddingTop: normalize(16) },
  question: { fontWeight: '700' },
  fields: { gap: normalize(20) },
  button: { minWidth: normalize(150) },
})
