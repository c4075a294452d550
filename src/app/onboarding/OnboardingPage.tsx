import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native'

import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

type Props = {
  picture: ImageSourcePropType
  title: string
  description: string
}

export const OnboardingPage = ({ picture, title, description }: Props) => (
  <View style={styles.page}>
    <Image aria-hidden resizeMode="contain" source={picture} style={styles.picture} />
    <View style={styles.texts}>
      <Text h5 role="heading" style={styles.title}>
        {title}
      </Text>
      <Text body_2 style={styles.description}>
        {description}
      </Text>
    </View>
  </View>
)

const styles = StyleSheet.create({
  page: {
    flex: 1,
  },
  picture: {
    flex: 1,
    width: '100%',
    minHeight: 0,
  },
  texts: {
    minHeight: normalize(180),
    paddingHorizontal: normalize(30),
  },
  title: {
    fontWeight: 'bold',
    textAlign: 'center',
  },
  description: {
    marginTop: normalize(16),
    lineHeight: normalize(20),
    textAlign: 'center',
    color: colorPalette.black[500],
  },
})
