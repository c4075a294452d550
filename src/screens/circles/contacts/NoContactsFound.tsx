import NoContacts from '@assets/marks/NoContacts.png'
import { Image } from 'expo-image'
import { StyleSheet, View } from 'react-native'

import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

export const NoContactsFound = ({ text }: { text: string }) => (
  <View style={styles.empty}>
    <Image source={NoContacts} style={styles.picture} />
    <Text h5 role="heading" style={styles.title}>
      No contacts found
    </Text>
    <Text body_1 style={styles.text}>
      {text}
    </Text>
  </View>
)

const styles = StyleSheet.create({
  empty: { alignItems: 'center', flex: 1, justifyContent: 'center', padding: normalize(24) },
  picture: { height: normalize(96), width: normalize(96) },
  title: { fontWeight: '700', marginTop: normalize(12), textAlign: 'center' },
  text: { color: colorPalette.black[500], marginTop: normalize(6), maxWidth: normalize(260), textAlign: 'center' },
})
