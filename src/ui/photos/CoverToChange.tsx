import pencil from '@assets/marks/edit.png'
import { useRef } from 'react'
import { Image, Pressable, StyleSheet, View } from 'react-native'

import type { SheetRef } from '@/platform/sheet'
import { Button } from '@/ui/button/Button'
import { Text } from '@/ui/text/Text'
import { colorPalette, normalize } from '@/ui/theme'

import { ChangePhotoSheet } from './ChangePhotoSheet'
import { CoverPhoto } from './CoverPhoto'

type Props = {
  /** Address of the photo, or "". */
  photo: string
  /** Shown without a photo. */
  hint: string
  /** Called without a photo. */
  onPick: () => void
  onUpload: () => void
  /** Crops the same photo again. */
  onEdit: () => void
}

/** Cover in the settings of a circle or a trip. */
export const CoverToChange = ({ photo, hint, onPick, onUpload, onEdit }: Props) => {
  const sheet = useRef<SheetRef>(null)
  const changePhoto = () => sheet.current?.present()
  return (
    <>
      <View>
        <CoverPhoto onPick={onPick} photo={photo} />
        {photo ? (
          <Pressable aria-label="Edit photo" onPress={changePhoto} role="button" style={styles.edit}>
            <Image accessible={false} source={pencil} style={styles.pencil} />
          </Pressable>
        ) : null}
      </View>
      {photo ? (
        <Button fullWidth onPress={changePhoto} text="Change photo" type="secondary" />
      ) : (
        <Text body_1 style={styles.hint}>
          {hint}
        </Text>
      )}
      <ChangePhotoSheet onEdit={onEdit} onUpload={onUpload} ref={sheet} />
    </>
  )
}

const styles = StyleSheet.create({
  edit: {
    alignItems: 'center',
    backgroundColor: colorPalette.white,
    borderRadius: normalize(22),
    bottom: normalize(10),
    height: normalize(44),
    justifyContent: 'center',
    position: 'absolute',
    right: normalize(10),
    width: normalize(44),
  },
  pencil: { height: normalize(22), width: normalize(22) },
  hint: { color: colorPalette.black[500], textAlign: 'center' },
})
