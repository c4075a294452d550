import noTrips from '@assets/marks/NoTrips.png'
import { Image } from 'expo-image'
import { StyleSheet, View } from 'react-native'

import { Text } from '@/ui'
import { normalize } from '@/ui/theme'

export const NoBookings = ({ text }: { text: string }) => (
  <View style={styles.view}>
    <Image source={noTrips} style={styles.picture} />
    <Text h5 role="heading" style={styles.text}>
      {text}
    </Text>
  </View>
)

const styles = StyleSheet.create({
  view: { alignItems: 'center', gap: normalize(16), paddingVertical: normalize(32) },
  picture: { height: normalize(96), width: normalize(96) },
  text: { fontWeight: '700', textAlign: 'center' },
})
