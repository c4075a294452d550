import { Image, Pressable, StyleSheet, View } from 'react-native'

import copy from '@assets/marks/document-copy.png'
import { copyText } from '@/platform/clipboard'
import { showFailure } from '@/services/utils/failure'
import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'
import { showDone } from '@/ui/toasts/showDone'

import { checkoutStyles } from './checkoutStyles'

/** The code under which people find their booking again, ready to be copied. */
export const BookingCode = ({ code }: { code: string }) => {
  const copyCode = () =>
    copyText(code).then(() => showDone({ text1: 'Wenlow Booking Code copied' }), showFailure)
  return (
    <View style={styles.box}>
      <View>
        <Text body_1>Wenlow Booking Code</Text>
        <Text h4 style={checkoutStyles.bold}>
          {code}
        </Text>
      </View>
      <Pressable aria-label="Copy the booking code" hitSlop={10} onPress={copyCode} role="button">
        <Image source={copy} style={styles.mark} />
      </Pressable>
    </View>
  )
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    backgroundColor: colorPalette.cyan[300],
    borderRadius: 10,
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: normalize(14),
  },
  mark: { height: normalize(24), width: normalize(24) },
})
