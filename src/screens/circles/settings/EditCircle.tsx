/*
 * Lets the owner rename a circle, replace its cover or delete it, with the requests going through
 * the circle context. The typed name is local state, while a picked or cropped photo lives in the
 * route parameters, where the photo grid returns its result. Both stay drafts until the save
 * button sends them in one update. A successful save opens the circle's details; a successful
 * deletion opens the Circles tab and passes it the name for its toast.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { openScreen } from '@/platform/navigation'
import { type ScreenOf, useScreen } from '@/platform/screenOf'
import { useCircleContext } from '@/services/contexts/CircleContext'
import type { PickedPhotoParams } from '@/services/records/routes'
import { getImageCDNUrl } from '@/services/utils/urls'
import { Text } from '@/ui'
import { EditFrame } from '@/ui/forms/EditFrame'
import { useSave } from '@/ui/forms/useAction'
import { CoverToChange } from '@/ui/photos/CoverToChange'
import { cropCover } from '@/ui/photos/cropCover'
import { normalize } from '@/ui/theme'

import { CircleNameInput } from '../CircleNameInput'
import { changedNameError } from '../circleNameRules'
import { useCirclePhotos } from '../useCirclePhotos'
import { CircleCode } from './CircleCode'
import { EndCircle } from './EndCircle'

type Params = { id: string; name: string } & PickedPhotoParams

/** The settings of a circle that the user owns. */
export const EditCircle: ScreenOf<Params> = ({ route: { params } }) => {
  const { id, selectedImageUrl: newPhoto, selectedImageExt } = params
  const navigation = useScreen<Params>()
  const { circles, updateCircle, deleteCircle } = useCircleContext()
  // Undefined while the circles aren't loaded or when the list lacks this id. The name then falls
  // back to the route parameter, and the code stays undefined.
  const circle = circles?.Records.find(({ Id }) => Id === id)
  const knownName = circle?.Name ?? params.name
  // Undefined until the user types, so an untouched field follows the stored name. A cleared field
  // is kept by `??`, so the old name doesn't jump back into it.
  const [typedName, setName] = useState<string>()
  const name = typedName ?? knownName
  // Delays only the message under the input until its first blur; an invalid name disables saving
  // at once.
  const [isTouched, setTouched] = useState(false)
  const { save, isSaving } = useSave()
  const openPhotos = useCirclePhotos({
    text: 'OK',
    onPress: () => openScreen('TabNavigator', { screen: 'Circles' }),
  })
  const photo = newPhoto ?? getImageCDNUrl(circle?.ImageUrl)
  // Spaces at the ends don't count as a change: "Family " against a stored "Family" gives false,
  // so saving stays disabled unless there is a new photo.
  const hasNewName = name.trim() !== knownName
  // A stored name that breaks a rule must not block a new cover.
  const error = hasNewName ? changedNameError(name) : undefined

  // Sends the photo fields only for a newly picked or cropped photo, so a mere change of name
  // doesn't upload the cover again.
  const saveCircle = () =>
    void save(
      () =>
        updateCircle(id, {
          Name: name.trim(),
          ...(newPhoto && { FilePath: newPhoto, FileExtension: selectedImageExt }),
        }),
      { onDone: () => openScreen('CirclesStack', { screen: 'CircleDetails', params: { circleId: id } }) },
    )

  // The grid hands `id` and `name` back with the photo, and this screen needs both to find its
  // circle again.
  const pick = () => openPhotos({ id, name: knownName, nextScreen: 'EditCircle' })
  // Crops the photo on display, whether new or stored. Without a result from the cropper, the
  // parameters and the preview stay as they are.
  const cropAgain = async () => {
    const selectedImageUrl = await cropCover(photo)
    if (selectedImageUrl) navigation.setParams({ selectedImageUrl })
  }

  return (
    <EditFrame
      canSave={!error && Boolean(hasNewName || newPhoto)}
      isRunning={isSaving}
      onSave={saveCircle}
      title="Circle Settings"
    >
      <CircleCode code={circle?.Code} />
      <View style={styles.section}>
        <Text h5 role="heading" style={styles.heading}>
          Your Circle Name
        </Text>
        <CircleNameInput
          error={isTouched ? error : undefined}
          name={name}
          onBlur={() => setTouched(true)}
          setName={setName}
        />
      </View>
      <View style={styles.section}>
        <Text h5 role="heading" style={styles.heading}>
          Update cover photo
        </Text>
        <Text body_1>Select a photo, that represents your Circle from your camera, you can change it anytime!</Text>
      </View>
      <CoverToChange
        hint="This photo will later be used for the profile image of your Circle page. We recommend using an image in a landscape orientation."
        onEdit={() => void cropAgain()}
        onPick={pick}
        onUpload={pick}
        photo={photo}
      />
      <EndCircle
        buttonText="Delete Circle"
        description="Deleting this Circle will permanently remove this Circle for all members."
        isSecondary
        onConfirm={() => deleteCircle(id)}
        onDone={() => openScreen('TabNavigator', { screen: 'Circles', params: { deletedCircleName: knownName } })}
        question="Are you sure you want to delete this Circle?"
      />
    </EditFrame>
  )
}

const styles = StyleSheet.create({
  section: { gap: normalize(8) },
  heading: { fontWeight: '700' },
})
