import aboutUs from '@assets/pictures/about-us.webp'
import { Image, StyleSheet } from 'react-native'

import { Text } from '@/ui'
import { normalize } from '@/ui/theme'

import { InfoFrame } from './InfoFrame'

const paragraphs = [
  'Wenlow believes that travel starts a better tomorrow for everyone. That is why we have built a travel platform for exploring the world more meaningfully, together with the people you care about.',
  'It is more than a tool: it is our calling.',
  'Our name recalls a famous traveler and writer of history. He went to meet strangers with an open mind and wrote down what he learned from them, and his boldness built bridges between cultures. The name Wenlow stands for this mission.',
  'Be curious. Every place has something to teach: how people live, what they celebrate, what they cook and what they sing. When we share what we learn, we build a culture of connection and understanding that belongs to all of us.',
  'We want you to become the next great explorer. Where will you go first?',
]

export const AboutUsScreen = () => (
  <InfoFrame title="About Us">
    <Image source={aboutUs} style={styles.picture} />
    <Text h2 role="heading" style={styles.heading}>
      About Us
    </Text>
    {paragraphs.map(paragraph => (
      <Text body_1 key={paragraph} style={styles.paragraph}>
        {paragraph}
      </Text>
    ))}
  </InfoFrame>
)

const styles = StyleSheet.create({
  picture: { borderRadius: 10, height: normalize(190), width: '100%' },
  heading: { fontWeight: '700', marginTop: normalize(20) },
  paragraph: { marginTop: normalize(12) },
})
