import { useState } from 'react'
import { StyleSheet } from 'react-native'

import { openScreen } from '@/platform/navigation'
import { type ScreenOf, useScreen } from '@/platform/screenOf'
import type { PickedPhotoParams } from '@/services/records/routes'
import { getImageCDNUrl } from '@/services/utils/urls'
import { Text } from '@/ui'
import { CodeToCopy } from '@/ui/fields/CodeToCopy'
import { EditFrame } from '@/ui/forms/EditFrame'
import { CoverToChange } from '@/ui/photos/CoverToChange'
import { cropCover } from '@/ui/photos/cropCover'
import { showDone } from '@/ui/toasts/showDone'

import { TripNameInput, tripNameError } from '../answers/TripNameInput'
import { openPhotoGrid, useCoverPhotos } from '../cover/useCoverPhotos'
import { DeleteTrip } from './DeleteTrip'
import { useIsPlanner } from './useIsPlanner'
import { useTripEdit } from './useTripEdit'

/** Edits name and cover and deletes the trip. Only the photo picker's return opens this route. */
export const TripsSettings: ScreenOf<PickedPhotoParams | undefined> = ({ route }) => {
  const navigation = useScreen<PickedPhotoParams>()
  const { trip, isRunning, saveTrip } = useTripEdit(() => {
    openScreen('TripsStack', { screen: 'TripsDetails' })
    showDone({ text1: 'Trip details updated!' })
  })
  const isPlanner = useIsPlanner()
  const [name, setName] = useState(trip.name ?? '')
  const newPhoto = route.params?.imageUrl
  const photo = newPhoto ?? getImageCDNUrl(trip.image)
  const error = tripNameError(name)
  const hasNewName = !error && name !== trip.name

  const cropAgain = async () => {
    const imageUrl = await cropCover(photo)
    if (imageUrl) navigation.setParams({ imageUrl })
  }

  const photos = useCoverPhotos()
  const pick = () => openPhotoGrid({}, 'TripsSettings')
  const upload = () => photos.pick({}, 'TripsSettings', () => openScreen('TabNavigator', { screen: 'Home' }))

  return (
    <EditFrame
      canSave={Boolean(hasNewName || newPhoto)}
      isRunning={isRunning}
      onSave={isPlanner ? () => void saveTrip(hasNewName ? { name } : {}, newPhoto) : undefined}
      savesFromHeader
      title="Trip Settings"
    >
      <CodeToCopy code={trip.code} copied="Trip ID copied" label="TRIP ID" placeholder="0" />
      {isPlanner ? (
        <>
          <Text h5 style={styles.heading}>
            Your Trip Name
          </Text>
          <TripNameInput error={error} name={name} setName={setName} />
          <Text h5 style={styles.heading}>
            Update cover photo
          </Text>
          <Text body_1>Select a photo, that represents your Trip from your photos, you can change it anytime!</Text>
          <CoverToChange
            hint="This photo will later be used for the profile image of your Trip page. We recommend using an image in a landscape orientation."
            onEdit={() => void cropAgain()}
            onPick={pick}
            onUpload={upload}
            photo={photo}
          />
          <DeleteTrip trip={trip} />
        </>
      ) : null}
    </EditFrame>
  )
}

const styles = StyleSheet.create({
  heading: { fontWeight: '700' },
})
