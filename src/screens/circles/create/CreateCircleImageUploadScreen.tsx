import { useRef } from 'react'

import type { ScreenOf } from '@/platform/screenOf'
import type { SheetRef } from '@/platform/sheet'
import { Button } from '@/ui'
import { CoverStep } from '@/ui/photos/CoverStep'

import { openCirclePhotos } from '../openCirclePhotos'
import { LeaveCircleSheet } from './LeaveCircleSheet'
import { useMakeCircle } from './useMakeCircle'

/** Offers a cover photo for the new circle, or makes it without one. */
export const CreateCircleImageUploadScreen: ScreenOf<{ name: string }> = ({ route: { params } }) => {
  const { name } = params
  const leaveSheet = useRef<SheetRef>(null)
  const { make, isRunning } = useMakeCircle()

  return (
    <>
      <CoverStep
        footer={
          <>
            <Button disabled fullWidth text="Next" />
            <Button
              fullWidth
              loader={isRunning}
              onPress={() => make({ Name: name, FilePath: '', FileExtension: '' })}
              text="Skip & Create Circle"
              type="tertiary"
            />
          </>
        }
        onExit={() => leaveSheet.current?.present()}
        onPick={() =>
          void openCirclePhotos({ name, nextScreen: 'CreateCircleImageCrop' }, { text: 'Cancel', style: 'cancel' })
        }
      />
      <LeaveCircleSheet bottomSheetModalRef={leaveSheet} leaveCreateCircle />
    </>
  )
}
