import circles from '@assets/pictures/GettingStarted1.webp'
import themes from '@assets/pictures/GettingStarted2.webp'
import votes from '@assets/pictures/GettingStarted3.webp'
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native'

import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

type Props = {
  picture: ImageSourcePropType
  title: string
  description: string
}

const OnboardingPage = ({ picture, title, description }: Props) => (
  <View style={styles.page}>
    <Image aria-hidden resizeMode="contain" source={picture} style={styles.picture} />
    <View style={styles.texts}>
      <Text h5 aria-level={1} role="heading" style={styles.title}>
        {title}
      </Text>
      <Text body_2 style={styles.description}>
        {description}
      </Text>
    </View>
  </View>
)

export const Page1 = () => (
  <OnboardingPage
    picture={circles}
    title="Wenlow Circles are groups of people you want to travel with"
    description="You can create as many Circles as you want and create trip wishlists and book trips with them."
  />
)

export const Page2 = () => (
  <OnboardingPage
    picture={themes}
    title="Explore travel destinations by experience based themes"
    description="Dream up your next trip together browsing themes around the experiences you want to share and adding them to your Circles wishlist to vote on."
  />
)

export const Page3 = () => (
  <OnboardingPage
    picture={votes}
    title="Share reactions on the wishlist to vote for your favorite trip options and book!"
    description="Everyone in your Circle gets to share how they feel about the wishlist options for your trip. Then you can select a winner and book it!"
  />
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
    textAlign: 'center',
    color: colorPalette.black[500],
  },
})
