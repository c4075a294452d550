import { useState } from 'react'

import { goBack, openScreen } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import { useCreateTripFromName } from '@/services/api/useCreateTripFromName'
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

import { newTripNameError, TripNameInput } from '../answers/TripNameInput'
import { TripNamePage } from './TripNamePage'

const CREATION_FAILED = 'Failed to save the post: '

type Params = {
  /** Only creates the trip, without the steps of exploring by theme. */
  onlyCreateScreen?: boolean
  /** With the next two: the trip is created for an offer, and the source screen opens again. */
  fromAddToTripFlow?: boolean
  sourceScreen?: 'AddToTripList' | 'AddToTripPlan'
  sourceParams?: ToTripListParams & ToTripPlanParams
  circleId?: string
  themeName?: string
}

/** Names a new trip: for an offer that is being saved, for quick creation with a cover photo, or to explore by theme. */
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
  const createTripFromName = useCreateTripFromName()
  const { run, isRunning } = useAction()
  const [name, setName] = useState(onlyCreateScreen ? '' : (themeName ?? ''))
  const [isPristine, setPristine] = useState(true)
  const [isExplained, setExplained] = useState(false)
  const error = newTripNameError(name)

  useFirstVisit('isWhatAreTripsPopupSeen', () => setExplained(!onlyCreateScreen))

  const submit = () => {
    if (fromAddToTripFlow && sourceScreen && sourceParams) {
      const make = async () => {
        const id = await createTripFromName(name)
        if (id) WenlowUserSettings.addTripToBuilderFlowList(id).catch(console.warn)
        return id
      }
      return run(make, {
        log: CREATION_FAILED,
        onDone: id =>
          id && openScreen('ExploreStack', { screen: sourceScreen, params: { ...sourceParams, refreshTrips: true } }),
      })
    }
    // The context still holds the circle viewed last, which must not be linked to this trip.
    if (!onlyCreateScreen || !circleId) setCurrentCircleDetails(undefined)
    if (onlyCreateScreen) {
      return openScreen('TripsStack', { screen: 'CreateTripsImageUploadScreen', params: { tripName: name, circleId } })
    }
    return run(() => createTripFromName(name), {
      log: CREATION_FAILED,
      onDone: id => {
        if (!id) return
        dispatch(setTripExploreId(id))
        // ThemesPage saves the theme on the selected trip.
        dispatch(setSelectedTrip({ id, name }))
        openScreen('ExploreStack', { screen: 'ThemesPage', params: {} })
      },
    })
  }

  return (
    <TripNamePage
      field={
        <TripNameInput
          error={isPristine ? '' : error}
          name={name}
          placeholder={onlyCreateScreen ? 'Trip name' : name}
          setName={text => {
            setName(text)
            setPristine(false)
            dispatch(setCurrentTripName(text))
          }}
        />
      }
      footer={
        <ExploreFooter
          activePage={0}
          buttonText={fromAddToTripFlow ? 'Create' : undefined}
          isDisabled={Boolean(error)}
          isOpened={isExplained}
          isRunning={isRunning}
          nextPage={() => void submit()}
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
            // The empty place at the left would go back by default.
            onLeftIconPress={() => undefined}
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
