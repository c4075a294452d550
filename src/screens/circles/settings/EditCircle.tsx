import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { openScreen } from '@/platform/navigation'
import { type ScreenOf, useScreen } from '@/platform/screenOf'
import { useCircleContext } from '@/services/contexts/CircleContext'
import type { PickedPhotoParams } from '@/services/records/routes'
import { getImageCDNUrl } from '@/services/utils/urls'
import { Text } from '@/ui'
import { CodeToCopy } from '@/ui/fields/CodeToCopy'
import { EditFrame } from '@/ui/forms/EditFrame'
import { useAction } from '@/ui/forms/useAction'
import { CoverToChange } from '@/ui/photos/CoverToChange'
import { cropCover } from '@/ui/photos/cropCover'
import { normalize } from '@/ui/theme'

import { CircleNameInput } from '../CircleNameInput'
import { changedNameMistake } from '../circleNameRules'
import { openCirclePhotos } from '../openCirclePhotos'
import { EndCircle } from './EndCircle'

type Params = { id: string; name: string } & PickedPhotoParams

/** Where a circle's owner renames it, gives it another cover, or deletes it. */
export const EditCircle: ScreenOf<Params> = ({ route: { params } }) => {
  const { id, name: firstName, selectedImageUrl: newPhoto, selectedImageExt } = params
  const navigation = useScreen<Params>()
  const { circles, isLoading = false, updateCircle, deleteCircle } = useCircleContext()
  const circle = circles?.Records.find(({ Id }) => Id === id)
  const [name, setName] = useState(firstName)
  const [wasLeft, setLeft] = useState(false)
  const { run, isRunning } = useAction()
  const photo = newPhoto ?? getImageCDNUrl(circle?.ImageUrl)
  const hasNewName = name.trim() !== firstName
  // A name that the circle has is good enough, whoever gave it.
  const mistake = hasNewName ? changedNameMistake(name) : undefined

  const save = () =>
    void run(
      () =>
        updateCircle(id, {
          Name: name.trim(),
          ...(newPhoto && { FilePath: newPhoto, FileExtension: selectedImageExt }),
        }),
      { onDone: () => openScreen('CirclesStack', { screen: 'CircleDetails', params: { circleId: id } }) },
    )

  const pick = () =>
    void openCirclePhotos(
      { id, name: firstName, nextScreen: 'EditCircle' },
      { text: 'OK', onPress: () => openScreen('TabNavigator', { screen: 'Circles' }) },
    )
  const cutAnew = async () => {
    const selectedImageUrl = await cropCover(photo)
    if (selectedImageUrl) navigation.setParams({ selectedImageUrl })
  }

  return (
    <EditFrame
      canSave={!mistake && !isLoading && Boolean(hasNewName || newPhoto)}
      isRunning={isRunning}
      onSave={save}
      title="Circle Settings"
    >
      <CodeToCopy code={circle?.Code} copied="Circle ID is copied" label="CIRCLE ID" />
      <View style={styles.section}>
        <Text h5 role="heading" style={styles.heading}>
          Your Circle Name
        </Text>
        <CircleNameInput
          editable={!isRunning}
          mistake={wasLeft ? mistake : undefined}
          name={name}
          onBlur={() => setLeft(true)}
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
        onEdit={() => void cutAnew()}
        onPick={pick}
        onUpload={pick}
        photo={photo}
      />
      <EndCircle
        buttonText="Delete Circle"
        description="Deleting this Circle will permanently remove this Circle for all members."
        isQuiet
        onConfirm={() => deleteCircle(id)}
        onDone={() =>
          openScreen('TabNavigator', { screen: 'Circles', params: { deletedCircleName: circle?.Name ?? firstName } })
        }
        question="Are you sure you want to delete this Circle?"
      />
    </EditFrame>
  )
}

const styles = StyleSheet.create({
  section: { gap: normalize(8) },
  heading: { fontWeight: '700' },
})
