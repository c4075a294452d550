import { useEffect, useState } from 'react'

import { showAlert } from '@/platform/alert'
import { goBack, openScreen } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import { useIsOpen } from '@/platform/useIsOpen'
import { useMakeOneTrip } from '@/services/api/useMakeOneTrip'
import { useCircleContext } from '@/services/contexts/CircleContext'
import type { ToTripListParams, ToTripPlanParams } from '@/services/records/routes'
import { WenlowUserSettings } from '@/services/storage/WenlowUserSettings'
import { useAppDispatch } from '@/services/store/hooks'
import { setCurrentTripName, setSelectedTrip, setTripExploreId } from '@/services/store/tripsSlice'
import { failureText } from '@/services/utils/failure'
import { ExploreFooter, HeaderStack } from '@/ui'
import { Icon } from '@/ui/icon'
import { normalize } from '@/ui/theme'

import { TripNameInput, tripNameMistake } from './TripNameInput'
import { TripNamePage } from './TripNamePage'

const SEEN_AFTER_MS = 1000

type Params = {
  /** Asks for the name alone, without the way through the themes. */
  onlyCreateScreen?: boolean
  /** With the next two: the trip is made for an offer, and its screen comes back. */
  fromAddToTripFlow?: boolean
  sourceScreen?: 'AddToTripList' | 'AddToTripPlan'
  sourceParams?: ToTripListParams & ToTripPlanParams
  circleId?: string
  themeName?: string
}

/** Makes a trip from a name alone: for an offer that is being saved, with a cover photo, or to explore by theme. */
export const TripName: ScreenOf<Params | undefined> = ({ route: { params = {} } }) => {
  const isOpen = useIsOpen()
  const { onlyCreateScreen = false, fromAddToTripFlow = false, sourceScreen, sourceParams, circleId, themeName } = params
  const dispatch = useAppDispatch()
  const { setCurrentCircleDetails } = useCircleContext()
  const { makeOneTrip, isMaking } = useMakeOneTrip()
  const [name, setName] = useState(onlyCreateScreen ? '' : (themeName ?? ''))
  const [isPristine, setPristine] = useState(true)
  const [isExplained, setExplained] = useState(false)
  const mistake = tripNameMistake(name)

  useEffect(() => {
    const explain = async () => {
      if (!onlyCreateScreen && !(await WenlowUserSettings.isWhatAreTripsPopupSeen())) setExplained(true)
    }
    explain().catch(error => console.warn('It could not be read whether trips were explained:', error))
    // Who leaves at once has been here all the same, so the timer runs on.
    setTimeout(() => {
      WenlowUserSettings.setIsWhatAreTripsPopupSeen().catch(console.warn)
    }, SEEN_AFTER_MS)
  }, [onlyCreateScreen])

  const create = async () => {
    const { tripId, error } = await makeOneTrip(name)
    if (error) showAlert('Error', failureText(error))
    return tripId
  }

  const goOn = async () => {
    if (fromAddToTripFlow && sourceScreen && sourceParams) {
      const tripId = await create()
      if (!tripId) return
      WenlowUserSettings.addTripToBuilderFlowList(tripId).catch(console.warn)
      // Who has left meanwhile is not called back.
      if (!isOpen()) return
      openScreen('ExploreStack', { screen: sourceScreen, params: { ...sourceParams, refreshTrips: true } })
    } else if (onlyCreateScreen) {
      // Without a circle of its own the trip must not be linked to the one that was looked at last.
      if (!circleId) setCurrentCircleDetails(undefined)
      openScreen('TripsStack', { screen: 'CreateTripsImageUploadScreen', params: { tripName: name, circleId } })
    } else {
      setCurrentCircleDetails(undefined)
      const tripId = await create()
      if (!tripId || !isOpen()) return
      dispatch(setTripExploreId(tripId))
      // The theme is saved on the selected trip.
      dispatch(setSelectedTrip({ id: tripId, name }))
      openScreen('ExploreStack', { screen: 'ThemesPage', params: {} })
    }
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
            dispatch(setCurrentTripName(text))
          }}
        />
      }
      footer={
        <ExploreFooter
          activePage={0}
          buttonText={fromAddToTripFlow ? 'Create' : undefined}
          isDisabled={Boolean(mistake) || isMaking}
          isOpened={isExplained}
          nextPage={() => void goOn()}
          onlyCreateScreen={onlyCreateScreen}
          setIsOpened={setExplained}
        />
      }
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
