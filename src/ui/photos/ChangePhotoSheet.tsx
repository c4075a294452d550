import type { RefObject } from 'react'
import { StyleSheet, View } from 'react-native'

import type { SheetRef } from '@/platform/sheet'
import { Button } from '@/ui/button/Button'
import { BottomSheetModal } from '@/ui/sheets/BottomSheetModal'
import { normalize } from '@/ui/theme'

type Props = { ref: RefObject<SheetRef | null>; onUpload: () => void; onEdit: () => void }

export const ChangePhotoSheet = ({ ref, onUpload, onEdit }: Props) => {
  const close = () => ref.current?.dismiss()
  const closeAnd = (next: () => void) => () => {
    close()
    next()
  }
  return (
    <BottomSheetModal
      accessibilityLabel="Change photo"
      closeLeft
      ref={ref}
      snapPoints={[normalize(310)]}
      withCloseButton
    >
      <View style={styles.content}>
        <Button fullWidth onPress={closeAnd(onUpload)} text="Upload photo" type="primary" />
        <Button fullWidth onPress={closeAnd(onEdit)} text="Edit photo" type="primary" />
        <Button fullWidth onPress={close} text="Cancel" type="secondary" />
      </View>
    </BottomSheetModal>
  )
}

const styles = StyleSheet.create({
  content: { gap: normalize(8), paddingHorizontal: normalize(16), paddingTop: normalize(40) },
})
