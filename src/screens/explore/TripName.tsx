/*
 * Asks for a trip's name and then takes one of three ways, depending on the route's parameters.
 * For an offer it creates the trip and opens the source screen; for a plain trip it hands the name
 * to the photo upload; otherwise it creates the trip and goes on to the themes. The name is
 * validated on each render, and the footer button starts whichever way applies.
 */
import { useState } from 'react'

import { goBack, openScreen } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import { useMakeOneTrip } from '@/services/api/useMakeTrip'
import { useCircleContext } from '@/services/contexts/CircleContext'
import type { ToTripListParams, ToTripPlanParams } from '@/services/records/routes'
import { useFirstVisit } from '@/services/storage/useFirstVisit'
import { WenlowUserSettings } from '@/services/storage/WenlowUserSettings'
import { useAppDispatch } from '@/services/store/hooks'
import { setCurrentTripName, setSelectedTrip, setTripExploreId } from '@/services/store/tripsSlice'
import { ExploreFooter, HeaderStack } from '@/ui'
import { useAction } from '@/ui/forms/useAction'
import { Icon } from '@/ui/icon'
import { normalize } from '@/ui/theme'

import { TripNameInput, tripNameMistake } from './TripNameInput'
import { TripNamePage } from './TripNamePage'

const CREATION_FAILED = 'Failed to save the post: '

type Params = {
  /** Asks for the name alone, without the way through the themes. */
  onlyCreateScreen?: boolean
  /** With the next two: the trip is made for an offer, and its screen comes back. */
  fromAddToTripFlow?: boolean
  /**
   * Needed together with the parameters below and the flag above. If one of the three is absent,
   * the screen takes one of the other two ways.
   */
  sourceScreen?: 'AddToTripList' | 'AddToTripPlan'
  sourceParams?: ToTripListParams & ToTripPlanParams
  circleId?: string
  themeName?: string
}

/** Makes a trip from a name alone: for an offer that is being saved, with a cover photo, or to explore by theme. */
export const TripName: ScreenOf<Params | undefined> = ({ route: { params = {} } }) => {
  const {
    onlyCreateScreen = false,
    fromAddToTripFlow = false,
    sourceScreen,
    sourceParams,
    circleId,
    themeName,
  } = params
  const dispatch = useAppDispatch()
  const { setCurrentCircleDetails } = useCircleContext()
  const makeOneTrip = useMakeOneTrip()
  const { run, isRunning } = useAction()
  // A theme name serves as the suggested trip name, except when only the name is asked for; then
  // the field starts empty.
  const [name, setName] = useState(onlyCreateScreen ? '' : (themeName ?? ''))
  // Hides the mistake until the first edit, so an empty field doesn't open with an error. The
  // button is disabled by the mistake itself, even while it is hidden.
  const [isPristine, setPristine] = useState(true)
  const [isExplained, setExplained] = useState(false)
  const mistake = tripNameMistake(name)

  // The callback leaves the explanation closed when only a name is asked for.
  useFirstVisit('isWhatAreTripsPopupSeen', () => setExplained(!onlyCreateScreen))

  const goOn = () => {
    if (fromAddToTripFlow && sourceScreen && sourceParams) {
      const make = async () => {
        const id = await makeOneTrip(name)
        // Not awaited, and a failure is only logged: the trip already exists by then, so its id is
        // returned and the user moves on regardless.
        if (id) WenlowUserSettings.addTripToBuilderFlowList(id).catch(console.warn)
        return id
      }
      return run(make, {
        log: CREATION_FAILED,
        // Without an id the user stays here. `refreshTrips` comes after the spread, so it
        // overrides a value already in the source parameters.
        onDone: id =>
          id && openScreen('ExploreStack', { screen: sourceScreen, params: { ...sourceParams, refreshTrips: true } }),
      })
    }
    // Without a circle of its own the trip must not be linked to the one that was looked at last.
    if (!onlyCreateScreen || !circleId) setCurrentCircleDetails(undefined)
    // No trip is created on this way; the name and the circle id travel to the next screen as
    // parameters.
    if (onlyCreateScreen) {
      return openScreen('TripsStack', { screen: 'CreateTripsImageUploadScreen', params: { tripName: name, circleId } })
    }
    return run(() => makeOneTrip(name), {
      log: CREATION_FAILED,
      // The store is filled before navigating, so the next screen finds the new trip selected as
      // soon as it mounts.
      onDone: id => {
        if (!id) return
        dispatch(setTripExploreId(id))
        // The theme is saved on the selected trip.
        dispatch(setSelectedTrip({ id, name }))
        openScreen('ExploreStack', { screen: 'ThemesPage', params: {} })
      },
    })
  }

  return (
    <TripNamePage
      field={
        <TripNameInput
          mistake={isPristine ? '' : mistake}
          name={name}
          placeholder={onlyCreateScreen ? 'Trip name' : name}
          setName={text => {
            setName(text)
            setPristine(false)
            // Each edit also goes to the store, before the name is checked or a trip exists.
            dispatch(setCurrentTripName(text))
          }}
        />
      }
      footer={
        <ExploreFooter
          activePage={0}
          buttonText={fromAddToTripFlow ? 'Create' : undefined}
          isDisabled={Boolean(mistake)}
          isOpened={isExplained}
          isRunning={isRunning}
          nextPage={() => void goOn()}
          onlyCreateScreen={onlyCreateScreen}
          setIsOpened={setExplained}
        />
      }
      isSending={isRunning}
      header={
        onlyCreateScreen ? (
          <HeaderStack
            headerName="Create Trip"
            hideLeftIcon
            onRightIconPress={goBack}
            rightIcon={<Icon name="Close" size={normalize(30)} />}
            rightIconLabel="Close"
          />
        ) : (
          <HeaderStack headerName="Explore By Theme" />
        )
      }
    />
  )
}
