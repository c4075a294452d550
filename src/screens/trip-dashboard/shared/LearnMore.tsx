import { Image } from 'expo-image'
import { StyleSheet, View } from 'react-native'

import infoCircle from '@assets/marks/infoCircle.png'
import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

/** Offers the explanation of something that people may see for the first time. */
export const LearnMore = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <View style={styles.box}>
    <Image accessibilityLabel="" source={infoCircle} style={styles.mark} tintColor={colorPalette.info[900]} />
    <View style={styles.texts}>
      <Text body_1>{text}</Text>
      <Text body_1 onPress={onPress} style={styles.link}>
        Read more
      </Text>
    </View>
  </View>
)

const styles = StyleSheet.create({
  box: {
    backgroundColor: colorPalette.info[300],
    borderRadius: 10,
    flexDirection: 'row',
    gap: normalize(10),
    padding: normalize(12),
  },
  mark: { height: normalize(20), width: normalize(20) },
  texts: { alignItems: 'flex-start', flex: 1, gap: normalize(2) },
  link: { color: colorPalette.info[900], fontWeight: '700' },
})
