/*
 * Fills the space it is given with a message that a search found nothing, and puts one button
 * below it whose text and action come from the caller. The message block takes the free height and
 * centres its content, while an invisible spacer under the text pushes the visible part upward.
 */
import emptySearch from '@assets/marks/Empty-search.png'
import { Image } from 'expo-image'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

import { isAndroid } from '@/services/utils/device'
import { Button, Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

type Props = {
  buttonText: string
  /**
   * Called without arguments, so the press event never reaches the handler.
   */
  handleButtonPress: () => void
  /** The screen has no other title. */
  isTitle?: boolean
  /**
   * Applied after the component's own container style, so a caller can override the background,
   * the padding or the flex.
   */
  style?: StyleProp<ViewStyle>
}

export const EmptySearchResult = ({ buttonText, handleButtonPress, isTitle, style }: Props) => (
  <View style={[styles.view, style]}>
    <View style={styles.message}>
      <Image source={emptySearch} style={styles.picture} />
      <View role="status">
        <Text aria-level={isTitle ? 1 : undefined} h5 role="heading" style={styles.text}>
          Sorry, we don’t have any results matching your search. Try changing some details.
        </Text>
      </View>
      <View style={styles.lift} />
    </View>
    <Button onPress={() => handleButtonPress()} style={styles.button} text={buttonText} type="primary" />
  </View>
)

const styles = StyleSheet.create({
  view: {
    alignItems: 'center',
    backgroundColor: colorPalette.black[200],
    flex: 1,
    paddingBottom: normalize(50),
    paddingHorizontal: normalize(30),
  },
  message: { alignItems: 'center', flex: 1, justifyContent: 'center' },
  // Raises the message by half of this height, and shrinks on low screens.
  lift: { flexShrink: 1, height: 2 * normalize(isAndroid ? 65 : 95) },
  picture: { height: normalize(40), width: normalize(40) },
  text: { fontWeight: '700', marginVertical: normalize(32), textAlign: 'center' },
  button: { alignSelf: 'center', paddingHorizontal: normalize(20) },
})
