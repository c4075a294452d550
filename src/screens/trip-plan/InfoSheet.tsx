import howtriplistworks from '@assets/marks/howtriplistworks.png'
import tick from '@assets/marks/TickGreen.png'
import { Image } from 'expo-image'
import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { SheetScrollView } from '@/platform/sheet'
import { Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { BottomSheetModal, type SheetRef } from '@/ui/sheets/BottomSheetModal'
import { useForwardedSheetRef } from '@/ui/sheets/useForwardedSheetRef'
import { colorPalette, normalize } from '@/ui/theme'

type Props = { ref?: Ref<SheetRef>; title: string; lines: string[] }

export const InfoSheet = ({ ref, title, lines }: Props) => {
  const { bottom } = useSafeAreaInsets()
  const sheet = useForwardedSheetRef(ref)
  return (
    <BottomSheetModal accessibilityLabel={title} ref={sheet} snapPoints={['70%']}>
      <View style={styles.close}>
        <Icon accessibilityLabel="Close" name="Close" onPress={() => sheet.current?.close()} size={normalize(18)} />
      </View>
      <SheetScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom + normalize(24) }]}>
        <Image source={howtriplistworks} style={styles.picture} />
        <Text h4 role="heading" style={styles.title}>
          {title}
        </Text>
        {lines.map(line => (
          <View key={line} style={styles.line}>
            <Image contentFit="contain" source={tick} style={styles.tick} />
            <Text body_1 style={styles.text}>
              {line}
            </Text>
          </View>
        ))}
      </SheetScrollView>
    </BottomSheetModal>
  )
}

const styles = StyleSheet.create({
  close: { left: normalize(14), position: 'absolute', top: 0, zIndex: 1 },
  content: { gap: normalize(16), paddingHorizontal: normalize(16), paddingTop: normalize(24) },
  picture: { alignSelf: 'center', height: normalize(72), width: normalize(67) },
  title: { fontWeight: '700', marginBottom: normalize(4), textAlign: 'center' },
  line: { flexDirection: 'row', gap: normalize(14) },
  tick: { height: normalize(16), marginTop: normalize(3), width: normalize(24) },
  text: { color: colorPalette.black[500], flex: 1 },
})
