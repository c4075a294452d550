import { useRef } from 'react'

import type { ScreenOf } from '@/platform/screenOf'
import type { SheetRef } from '@/platform/sheet'
import { Button } from '@/ui'
import { CoverStep } from '@/ui/photos/CoverStep'

import { useCirclePhotos } from '../useCirclePhotos'
import { LeaveCircleSheet } from './LeaveCircleSheet'
import { useCreateCircle } from './useCreateCircle'

export const CreateCircleImageUploadScreen: ScreenOf<{ name: string }> = ({ route: { params } }) => {
  const { name } = params
  const leaveSheet = useRef<SheetRef>(null)
  const { create, isSending } = useCreateCircle()
  const openPhotos = useCirclePhotos({ text: 'Cancel', style: 'cancel' })

  return (
    <>
      <CoverStep
        footer={
          <>
            <Button disabled fullWidth text="Next" />
            <Button
              fullWidth
              disabled={isSending}
              loader={isSending}
              onPress={() => create({ Name: name, FilePath: '', FileExtension: '' })}
              text="Skip & Create Circle"
              type="tertiary"
            />
          </>
        }
        isSending={isSending}
        onExit={() => leaveSheet.current?.present()}
        onPick={() => openPhotos({ name, nextScreen: 'CreateCircleImageCrop' })}
      />
      <LeaveCircleSheet bottomSheetModalRef={leaveSheet} leaveCreateCircle />
    </>
  )
}
