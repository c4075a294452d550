import { Image } from 'expo-image'
import { Pressable, StyleSheet, View } from 'react-native'

import documentCopy from '@assets/marks/document-copy.png'
import tickCircle from '@assets/marks/tick-circle.png'
import { copyText } from '@/platform/clipboard'
import { showFailure } from '@/services/utils/failure'
import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'
import { showToast } from '@/ui/toasts/showToast'

const Tick = () => <Image accessible={false} source={tickCircle} style={styles.icon} />

/** What people copy to tell others which circle they mean. */
export const CircleCode = ({ code = '' }: { code?: string }) => {
  const copy = async () => {
    try {
      await copyText(code)
      showToast({
        bottomOffset: 50,
        position: 'bottom',
        props: { leftIcon: Tick },
        text1: 'Circle ID is copied',
        visibilityTime: 3000,
      })
    } catch (error) {
      showFailure(error)
    }
  }
  return (
    <View style={styles.box}>
      <View style={styles.texts}>
        <Text body_2 style={styles.label}>
          CIRCLE ID
        </Text>
        <Text h6 selectable style={styles.code}>
          {code}
        </Text>
      </View>
      <Pressable aria-label="Copy the Circle ID" hitSlop={10} onPress={() => void copy()} role="button">
        <Image accessible={false} source={documentCopy} style={styles.icon} />
      </Pressable>
    </View>
  )
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    backgroundColor: colorPalette.cyan[300],
    borderRadius: 15,
    flexDirection: 'row',
    gap: normalize(12),
    padding: normalize(16),
  },
  texts: { flex: 1 },
  label: { color: colorPalette.black[500] },
  code: { color: colorPalette.cyan[900], fontWeight: '700' },
  icon: { height: normalize(24), width: normalize(24) },
})
