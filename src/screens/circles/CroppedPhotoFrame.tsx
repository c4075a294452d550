import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { goBack } from '@/platform/navigation'
import { Button, Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { CoverPhoto } from './CoverPhoto'

type Props = { photo?: string; hint?: string; onSave: () => void }

/** Shows the part of a photo that was just chosen, before it is taken over. */
export const CroppedPhotoFrame = ({ photo, hint, onSave }: Props) => {
  const { top, bottom } = useSafeAreaInsets()
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <View style={styles.header}>
        <Text h6_1 role="heading" style={styles.title}>
          Crop
        </Text>
        {hint ? (
          <Text body_2 style={styles.hint}>
            {hint}
          </Text>
        ) : null}
      </View>
      <View style={styles.photo}>{photo ? <CoverPhoto photo={photo} /> : null}</View>
      <View style={[styles.footer, { paddingBottom: bottom || normalize(16) }]}>
        <Button fullWidthRow onPress={goBack} text="Cancel" type="secondary" />
        <Button disabled={!photo} fullWidthRow onPress={onSave} text="Save" type="primary" />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colorPalette.white, flex: 1 },
  header: { alignItems: 'center', gap: normalize(4), justifyContent: 'center', minHeight: normalize(64) },
  title: { fontWeight: '700' },
  hint: { color: colorPalette.black[500] },
  photo: { flex: 1, justifyContent: 'center', paddingBottom: normalize(40), paddingHorizontal: normalize(15) },
  footer: {
    borderTopColor: colorPalette.black[300],
    borderTopWidth: 1,
    flexDirection: 'row',
    gap: normalize(16),
    paddingHorizontal: normalize(30),
    paddingTop: normalize(10),
  },
})
