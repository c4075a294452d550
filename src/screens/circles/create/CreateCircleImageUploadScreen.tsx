import { useRef } from 'react'
import { StyleSheet } from 'react-native'

import type { ScreenOf } from '@/platform/screenOf'
import type { SheetRef } from '@/platform/sheet'
import { Button, Text } from '@/ui'
import { WizardFrame } from '@/ui/forms/WizardFrame'
import { CoverPhoto } from '@/ui/photos/CoverPhoto'
import { colorPalette, normalize } from '@/ui/theme'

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
      <WizardFrame
        description="Select a photo, that represents your Circle from your camera, you can change it anytime!"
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
        title="Now let’s add a cover photo"
      >
        <CoverPhoto
          onPick={() =>
            void openCirclePhotos({ name, nextScreen: 'CreateCircleImageCrop' }, { text: 'Cancel', style: 'cancel' })
          }
        />
        <Text style={styles.hint}>
          This photo will later be used for the profile image of your Circle page. We recommend using an image in a
          landscape orientation.
        </Text>
      </WizardFrame>
      <LeaveCircleSheet
        bottomSheetModalRef={leaveSheet}
        leaveCreateCircle
        onBackdropPress={() => leaveSheet.current?.dismiss()}
      />
    </>
  )
}

const styles = StyleSheet.create({
  hint: {
    color: colorPalette.black[500],
    fontSize: normalize(14),
    lineHeight: normalize(20),
    marginTop: normalize(16),
    textAlign: 'center',
  },
})
