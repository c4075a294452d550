import { StyleSheet, View } from 'react-native'

import { Icon } from '@/ui/icon'
import { PicturePager, type PicturePagerProps } from '@/ui/photos/PicturePager'
import { colorPalette, normalize } from '@/ui/theme'

/** Picture pager with a placeholder glyph. */
export const HotelPictures = (props: PicturePagerProps) => (
  <View>
    <PicturePager {...props} />
    {props.pictures.length ? null : (
      <View pointerEvents="none" style={styles.none}>
        <Icon color={colorPalette.white} name="Stays" size={normalize(56)} />
      </View>
    )}
  </View>
)

const styles = StyleSheet.create({
  none: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
})
