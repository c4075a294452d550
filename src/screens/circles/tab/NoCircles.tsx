/*
 * Explains circles to a user who has none to show and leads to the screen that creates one. Two
 * exported variants differ in picture, text and button width, and share one private layout.
 * Neither takes props or reads data, so the caller decides when they apply.
 */
import firstCircleLogo from '@assets/marks/firstCircleLogo.png'
import CirclesImg from '@assets/pictures/GettingStarted1.webp'
import { Image, type ImageProps } from 'expo-image'
import { ScrollView, StyleSheet } from 'react-native'

import { openScreen } from '@/platform/navigation'
import { Button, Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

/**
 * Stands alone for the YOU MANAGE filter and follows the definition of a circle in the general
 * variant, so an edit changes both.
 */
const START =
  'You can create as many Circles as you like to collaborate on trip planning with different groups of people.'

/**
 * Empty state for a user without any circle; it passes no button width and so gets the full-width
 * button.
 */
export const FirstCircle = () => (
  <NoCircles
    picture={CirclesImg}
    pictureStyle={styles.large}
    text={`A Circle is a group of people that you plan to travel with. ${START}`}
  />
)

/** Empty state of the YOU MANAGE filter. */
export const ManageCircle = () => (
  <NoCircles buttonWidth={normalize(250)} picture={firstCircleLogo} pictureStyle={styles.small} text={START} />
)

type Props = {
  picture: ImageProps['source']
  pictureStyle: ImageProps['style']
  text: string
  /** Full width by default. */
  buttonWidth?: number
}

/**
 * A given width also centres the button and switches `fullWidth` off, so the two don't compete.
 */
const NoCircles = ({ picture, pictureStyle, text, buttonWidth }: Props) => (
  <ScrollView contentContainerStyle={styles.view}>
    <Image contentFit="contain" source={picture} style={pictureStyle} />
    <Text h4 role="heading" style={styles.title}>
      Create your first Circle
    </Text>
    <Text h6_1 style={styles.text}>
      {text}
    </Text>
    <Button
      fullWidth={!buttonWidth}
      onPress={() => openScreen('CirclesStack', { screen: 'CreateCircleNameScreen' })}
      style={[styles.button, buttonWidth ? { alignSelf: 'center', width: buttonWidth } : undefined]}
      text="Create Circle"
    />
  </ScrollView>
)

/**
 * `flexGrow` lets the content fill the screen and be centred when it is short, yet still scroll
 * when it is taller than the screen.
 */
const styles = StyleSheet.create({
  view: { alignItems: 'center', flexGrow: 1, justifyContent: 'center', padding: normalize(24) },
  large: { height: normalize(220), width: '100%' },
  small: { height: normalize(96), width: normalize(96) },
  title: { fontWeight: '700', marginTop: normalize(20), textAlign: 'center' },
  text: { color: colorPalette.black[500], marginTop: normalize(8), textAlign: 'center' },
  button: { marginTop: normalize(24) },
})
