import sendTo from '@assets/marks/send-2.png'
import { Image } from 'expo-image'
import { Pressable, StyleSheet } from 'react-native'

import { getDirection } from '@/services/utils/urls'
import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

export const DirectionsLink = ({ center }: { center: { lat: number; lng: number } }) => (
  <Pressable
    hitSlop={8}
    onPress={() => getDirection(center.lat, center.lng, '')}
    role="link"
    style={({ pressed }) => [styles.link, pressed && styles.pressed]}
  >
    <Image source={sendTo} style={styles.arrow} />
    <Text h6 style={styles.text}>
      Get Directions
    </Text>
  </Pressable>
)

const styles = StyleSheet.create({
  link: {
    alignItems: 'center',
    alignSelf: 'flex-start',
    flexDirection: 'row',
    gap: normalize(6),
    marginTop: normalize(4),
  },
  pressed: { opacity: 0.6 },
  arrow: { height: normalize(24), width: normalize(24) },
  text: { color: colorPalette.cyan[900], fontWeight: '700' },
})
