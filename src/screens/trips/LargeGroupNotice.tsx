import { Image, StyleSheet, View } from 'react-native'

import alertRed from '@assets/marks/alertRed.png'
import { openAddress } from '@/platform/openAddress'
import { settings } from '@/platform/settings'
import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

const NO_BREAK = '\u00a0'

/** Large groups that one person pays for are booked by an agent. */
export const LargeGroupNotice = () => (
  <View role="alert" style={styles.box}>
    <Image source={alertRed} style={styles.mark} />
    <Text body_1 style={styles.text}>
      Uh Oh! The party size your booking for is over 9 people, please contact a Wenlow agent at{' '}
      <Text
        body_1
        onPress={() => openAddress(`tel:${settings.supportPhone.replaceAll(' ', '')}`)}
        role="link"
        style={styles.phone}
      >
        {settings.supportPhone.replaceAll(' ', NO_BREAK)}
      </Text>
      , or adjust your group size.
    </Text>
  </View>
)

const styles = StyleSheet.create({
  box: {
    backgroundColor: '#fdecea',
    borderRadius: normalize(15),
    flexDirection: 'row',
    gap: normalize(12),
    padding: normalize(14),
  },
  mark: { height: normalize(24), width: normalize(24) },
  text: { flex: 1 },
  phone: { color: colorPalette.cyan[1000], fontWeight: '700' },
})
