import TickGreen from '@assets/marks/TickGreen.png'
import { useEffect, useRef, useState } from 'react'
import { Animated, Image, Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

import type { TripTraveller } from '@/services/records/trips'
import { useAppSelector, useAppStore } from '@/services/store/hooks'
import { setUserGoingStatus } from '@/services/store/tripsSlice'
import { Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { colorPalette } from '@/ui/theme'

import type { OwnTraveller } from './travellerAnswer'
import { useTripEdit } from './useTripEdit'

export enum GoingChoice {
  Going = 1,
  NotGoing = 2,
}

type Props = {
  /** Optimistic value. Null or absent: read from the store. */
  isGoingStatus?: boolean | null
  isOwner: boolean
  /** The signed-in user's traveller record, or its `travellerInfo`. */
  traveler: TripTraveller | OwnTraveller
  /** Called after a successful save. */
  setIsGoing?: (choice: GoingChoice) => void
  refetch?: () => void
  stylesObj?: StyleProp<ViewStyle>
}

const REACH = 122
/** Least horizontal movement of a drag in px; less is a tap. */
const SLOP = 6

const offsetOf = (isGoing: boolean | null) => (isGoing === null ? 0 : isGoing ? -REACH : REACH)

const moveTo = (knob: Animated.Value, isGoing: boolean | null) =>
  Animated.spring(knob, { toValue: offsetOf(isGoing), useNativeDriver: Platform.OS !== 'web' }).start()

/** Going switch: left for going, right for not going. */
export const GoingOption = ({ isGoingStatus, isOwner, traveler, setIsGoing, refetch, stylesObj }: Props) => {
  const store = useAppStore()
  const userGoingStatus = useAppSelector(({ trips }) => trips.userGoingStatus)
  const { trip, saveSetting, saveTraveller } = useTripEdit(() => refetch?.())
  const shown = isGoingStatus ?? (isOwner ? trip.setting?.IsOwnerGoing : userGoingStatus) ?? null
  // A planner without an answer is shown as going, and can confirm it.
  const isStored = !isOwner || shown === trip.setting?.IsOwnerGoing

  const [knob] = useState(() => new Animated.Value(0))
  const drag = useRef({ from: 0, startX: 0, offset: 0 })
  useEffect(() => moveTo(knob, shown), [knob, shown])

  const saveForTraveller = async (isGoing: boolean) => {
    const own = 'travellerInfo' in traveler ? traveler.travellerInfo : traveler
    if (!(await saveTraveller(own, { isGoing }))) return false
    if (store.getState().trips.selectedTrip.id === trip.id) store.dispatch(setUserGoingStatus(isGoing))
    return true
  }

  const choose = async (isGoing: boolean) => {
    moveTo(knob, isGoing)
    if (isGoing === shown && isStored) return
    const isSaved = await (isOwner ? saveSetting({ IsOwnerGoing: isGoing }) : saveForTraveller(isGoing))
    if (isSaved) setIsGoing?.(isGoing ? GoingChoice.Going : GoingChoice.NotGoing)
  }

  const release = () => {
    const { from, offset } = drag.current
    if (Math.abs(offset - from) >= SLOP) void choose(offset < 0)
    else if (shown === null) moveTo(knob, shown)
    else void choose(shown)
  }

  const appearance = appearances[`${shown}` as const]
  return (
    <View style={[styles.track, { backgroundColor: appearance.track }, stylesObj]}>
      {shown === null ? (
        <>
          <Text h6 onPress={() => void choose(true)} style={[styles.end, styles.left]}>
            Going
          </Text>
          <Text h6 onPress={() => void choose(false)} style={[styles.end, styles.right]}>
            Not Going
          </Text>
        </>
      ) : (
        <Text h5 style={[styles.answer, shown ? styles.besideLeft : styles.besideRight]}>
          {appearance.text}
        </Text>
      )}
      <Animated.View
        accessible
        accessibilityActions={[{ name: 'decrement' }, { name: 'increment' }]}
        // On iOS `role="slider"` isn't adjustable.
        accessibilityRole="adjustable"
        aria-label="Are you going on this trip?"
        aria-valuemax={1}
        aria-valuemin={-1}
        aria-valuenow={Math.sign(offsetOf(shown))}
        aria-valuetext={appearance.text}
        onAccessibilityAction={({ nativeEvent }) => void choose(nativeEvent.actionName === 'decrement')}
        onMoveShouldSetResponder={() => true}
        onResponderGrant={({ nativeEvent }) => {
          drag.current = { from: offsetOf(shown), offset: offsetOf(shown), startX: nativeEvent.pageX }
          // Otherwise an Android parent takes over the drag.
          return true
        }}
        onResponderMove={({ nativeEvent }) => {
          const { from, startX } = drag.current
          drag.current.offset = Math.max(-REACH, Math.min(REACH, from + nativeEvent.pageX - startX))
          knob.setValue(drag.current.offset)
        }}
        onResponderRelease={release}
        onResponderTerminate={() => moveTo(knob, shown)}
        onResponderTerminationRequest={() => false}
        onStartShouldSetResponder={() => true}
        style={[
          styles.knob,
          { backgroundColor: appearance.knob, borderColor: appearance.edge, transform: [{ translateX: knob }] },
        ]}
        {...onArrowKeys(isGoing => void choose(isGoing))}
      >
        {shown === null ? (
          <>
            <Icon color={colorPalette.white} name="ArrowLeft" size={22} />
            <Icon color={colorPalette.white} name="ArrowRight" size={22} />
          </>
        ) : shown ? (
          <Image source={TickGreen} style={styles.tick} />
        ) : (
          <Icon color={colorPalette.navyBlue[900]} name="Close" size={27} />
        )}
      </Animated.View>
    </View>
  )
}

const onArrowKeys = (choose: (isGoing: boolean) => void) =>
  Platform.OS === 'web' && {
    tabIndex: 0 as const,
    onKeyDown: ({ key }: { key: string }) => {
      if (key === 'ArrowLeft' || key === 'ArrowRight') choose(key === 'ArrowLeft')
    },
  }

const { cyan, navyBlue, success, white } = colorPalette

const appearances = {
  null: { track: white, knob: cyan[900], edge: cyan[900], text: 'Not answered' },
  true: { track: success[900], knob: white, edge: success[900], text: "You're Going!" },
  false: { track: navyBlue[900], knob: white, edge: navyBlue[900], text: 'Not Going' },
}

const styles = StyleSheet.create({
  track: {
    alignItems: 'center',
    alignSelf: 'center',
    borderColor: 'rgba(240, 249, 250, 1)',
    borderRadius: 29,
    borderWidth: 1,
    boxShadow: '0 3px 10px rgba(2, 29, 73, 0.18)',
    height: 58,
    justifyContent: 'center',
    marginBottom: 25,
    marginTop: 20,
    width: 294,
  },
  end: { fontWeight: '700', position: 'absolute' },
  left: { left: 28 },
  right: { right: 20 },
  answer: { color: white, fontWeight: '700' },
  besideLeft: { marginLeft: 40 },
  besideRight: { marginRight: 40 },
  knob: {
    alignItems: 'center',
    borderRadius: 27,
    borderWidth: 1,
    boxShadow: '0 2px 6px rgba(2, 29, 73, 0.24)',
    cursor: 'pointer',
    flexDirection: 'row',
    height: 54,
    justifyContent: 'center',
    left: 119,
    position: 'absolute',
    top: 1,
    width: 54,
    // Prevents scrolling during a drag.
    ...(Platform.OS === 'web' && { touchAction: 'none' }),
  },
  tick: { height: 27, width: 27 },
})
