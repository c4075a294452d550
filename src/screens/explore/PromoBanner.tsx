/*
 * Shows a promotional card on Home whose button opens the first step of creating a circle. The
 * card has no state or props.
 */
import friends from '@assets/pictures/PromoBanner2.webp'
import { Image, StyleSheet, View } from 'react-native'

import { openScreen } from '@/platform/navigation'
import { Button } from '@/ui/button/Button'
import { Text } from '@/ui/text/Text'
import { colorPalette, normalize } from '@/ui/theme'

/**
 * The picture comes first so that the text and the button are drawn over it. It is hidden from
 * screen readers and takes no touches.
 */
export const PromoBanner = () => (
  <View style={styles.banner}>
    <Image aria-hidden resizeMode="cover" source={friends} style={styles.picture} />
    <Text role="heading" style={styles.title}>
      Be a Team Captain!
    </Text>
    <Text body_1>{'Make team travel a \nfun part of the game.'}</Text>
    <Button
      onPress={() => openScreen('CirclesStack', { screen: 'CreateCircleNameScreen' })}
      small
      style={styles.button}
      text="Get Started"
      type="primary"
    />
  </View>
)

/**
 * The height is fixed and the button is placed from the bottom edge, outside the flow, so longer
 * text would run into it rather than push it down. Hiding the overflow clips the picture to the
 * rounded corners.
 */
const styles = StyleSheet.create({
  banner: {
    // The picture's background colour.
    backgroundColor: '#fff4e2',
    borderRadius: normalize(16),
    height: normalize(152),
    marginHorizontal: normalize(16),
    overflow: 'hidden',
    paddingLeft: normalize(20),
    paddingTop: normalize(18),
  },
  // Without `auto`, phones size the picture relative to the padded area.
  picture: { ...StyleSheet.absoluteFill, height: 'auto', pointerEvents: 'none', width: 'auto' },
  title: {
    color: colorPalette.orange[900],
    fontSize: normalize(18),
    fontWeight: '700',
    lineHeight: normalize(24),
    marginBottom: normalize(4),
  },
  button: { bottom: normalize(10), left: normalize(20), position: 'absolute' },
})
