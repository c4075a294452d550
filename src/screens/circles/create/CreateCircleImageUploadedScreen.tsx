import { useRef } from 'react'
import { StyleSheet } from 'react-native'

import { openScreen } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import type { SheetRef } from '@/platform/sheet'
import { Button } from '@/ui'
import { useLatestRequest } from '@/ui/forms/useAction'
import { WizardFrame } from '@/ui/forms/WizardFrame'
import { CoverPhoto } from '@/ui/photos/CoverPhoto'
import { cropCover } from '@/ui/photos/cropCover'
import { normalize } from '@/ui/theme'

import { LeaveCircleSheet } from './LeaveCircleSheet'
import { useCreateCircle } from './useCreateCircle'

type Params = { name: string; imageUrl: string; croppedImage: string; imageExtension?: string }

export const CreateCircleImageUploadedScreen: ScreenOf<Params> = ({ route: { params } }) => {
  const { name, imageUrl, croppedImage, imageExtension } = params
  const leaveSheet = useRef<SheetRef>(null)
  const { create, isSending } = useCreateCircle()
  const { run } = useLatestRequest()

  const cropAgain = () =>
    void run(() => cropCover(imageUrl), {
      onDone: selectedImageUrl => {
        if (!selectedImageUrl) return
        openScreen('CirclesStack', {
          screen: 'CreateCircleImageCrop',
          params: { name, selectedImageUrl, selectedImageExt: imageExtension, selectedOriginalImageUrl: imageUrl },
        })
      },
    })

  return (
    <>
      <WizardFrame
        description="You can add circle group members from your phone contacts or add manually"
        footer={
          <Button
            disabled={isSending}
            fullWidth
            loader={isSending}
            onPress={() => create({ Name: name, FilePath: croppedImage, FileExtension: imageExtension ?? '' })}
            text="Next"
          />
        }
        isSending={isSending}
        onExit={() => leaveSheet.current?.present()}
        title="Create your Circle and invite members!"
      >
        <CoverPhoto photo={croppedImage} />
        <Button onPress={cropAgain} style={styles.edit} text="Edit photo" type="secondary" />
      </WizardFrame>
      <LeaveCircleSheet bottomSheetModalRef={leaveSheet} leaveCreateCircle />
    </>
  )
}

const styles = StyleSheet.create({
  edit: { alignSelf: 'center', marginTop: normalize(16) },
})
