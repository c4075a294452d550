/*
 * Shows a card over a dimmed screen, with a title, a picture, a lower text and one or two buttons.
 * Whether it is visible is the caller's state: the close glyph, a tap beside the card and the
 * buttons all call `setModalVisible(false)`, and the card goes once the caller passes
 * `isModalVisible` as false. Touches are sorted by two nested views, of which the inner one keeps
 * taps on the card from closing it. The buttons also run the caller's handlers, after the request
 * to close.
 */
import bachelorCircle from '@assets/pictures/bachelorCircle.webp'
import CircleCreatedModalImg from '@assets/pictures/CircleCreatedModalImg.webp'
import { Image, Modal, ScrollView, StyleSheet, View } from 'react-native'

import { Button } from '@/ui/button/Button'
import { Icon } from '@/ui/icon/Icon'
import { Text } from '@/ui/text/Text'
import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'

import { useClosedByBack } from './useClosedByBack'

type ModalPopUpProps = {
  isModalVisible: boolean
  setModalVisible: (isVisible: boolean) => void
  title: string
  /**
   * Without it, the title stands alone: it changes from `h2` to `h4` and gets a larger margin
   * below.
   */
  titleDesc?: string
  /**
   * Shown only while `bottomTitleDesc` is absent or empty.
   */
  bottomTitle?: string
  /** Its value isn't shown: it replaces `bottomTitle` by a fixed invitation to explore trips. */
  bottomTitleDesc?: string
  /**
   * Only the exact value 'home' has an effect. Any other value, or none, gives the other picture
   * and the taller content.
   */
  circleImgName?: string
  primaryButtonText: string
  /** Called after the card has closed. */
  primaryButtonNavigate: () => void
  /**
   * The second button exists only with this text; a handler alone doesn't show it.
   */
  secondaryButtonText?: string
  secondaryButtonNavigate?: () => void
}

/**
 * Given both to the overlay hook and to the dialog's `onRequestClose`, so that neither of them
 * closes the card.
 */
const stay = () => undefined
/**
 * The innermost view that answers true gets the touch. The card answers too, so a tap on it ends
 * there, while a tap beside it reaches the screen view, whose release closes the card.
 */
const takeTouches = () => true

export const ModalPopUp = ({
  isModalVisible,
  setModalVisible,
  title,
  titleDesc,
  bottomTitle,
  bottomTitleDesc,
  circleImgName,
  primaryButtonText,
  primaryButtonNavigate,
  secondaryButtonText,
  secondaryButtonNavigate,
}: ModalPopUpProps) => {
  const isHome = circleImgName === 'home'
  const close = () => setModalVisible(false)

  // Back has no effect while the card is open.
  useClosedByBack(stay, isModalVisible)

  // Must stay below the hook, which has to run in every render, whether the card is visible or
  // not.
  if (!isModalVisible) return null
  return (
    <Modal animationType="fade" aria-label={title} onRequestClose={stay} transparent>
      <View onResponderRelease={close} onStartShouldSetResponder={takeTouches} style={styles.screen}>
        <View onStartShouldSetResponder={takeTouches} style={styles.card}>
          <ScrollView contentContainerStyle={isHome ? styles.homeContent : styles.content}>
            <View style={styles.top}>
              <Icon
                accessibilityLabel="Close"
                color={colorPalette.black[400]}
                name="Close"
                onPress={close}
                size={normalize(20)}
              />
            </View>
            <View style={[styles.texts, !titleDesc && styles.alone]}>
              <Text h2={Boolean(titleDesc)} h4={!titleDesc} role="heading" style={styles.title}>
                {title}
              </Text>
              {titleDesc ? (
                <Text h6_1 style={styles.description}>
                  {titleDesc}
                </Text>
              ) : null}
            </View>
            <Image resizeMode="cover" source={isHome ? bachelorCircle : CircleCreatedModalImg} style={styles.picture} />
            <View style={[styles.texts, styles.bottom]}>
              {bottomTitleDesc ? (
                <>
                  <Text h4 style={styles.title}>
                    Explore Trips
                  </Text>
                  <Text h6_1 style={styles.description}>
                    Search for destinations to plan your next adventure together!
                  </Text>
                </>
              ) : (
                <Text h6 style={styles.title}>
                  {bottomTitle}
                </Text>
              )}
            </View>
            <View style={styles.button}>
              <Button
                fullWidth
                onPress={() => {
                  // The request to close goes first. If the handler shows the card again through
                  // the same state, its later call wins.
                  close()
                  primaryButtonNavigate()
                }}
                text={primaryButtonText}
                type="primary"
              />
              {secondaryButtonText ? (
                <Button
                  fullWidth
                  onPress={() => {
                    close()
                    // Without a handler, the second button just closes the card.
                    secondaryButtonNavigate?.()
                  }}
                  text={secondaryButtonText}
                  type="secondary"
                />
              ) : null}
            </View>
          </ScrollView>
        </View>
      </View>
    </Modal>
  )
}

/**
 * `alone` follows `texts` in the style list, so its bottom margin of 25 replaces 20. `bottom`
 * grows into what the other parts leave of the content's minimum height, which keeps the buttons
 * at the lower edge of a short card.
 */
const styles = StyleSheet.create({
  screen: { alignItems: 'center', backgroundColor: 'rgba(0, 0, 0, 0.5)', flex: 1, justifyContent: 'center' },
  card: {
    backgroundColor: colorPalette.white,
    borderRadius: 20,
    boxShadow: '0 8px 24px rgba(0, 0, 0, 0.2)',
    maxHeight: '96%',
    overflow: 'hidden',
    width: '95%',
  },
  // Not on the card, where it would win over `maxHeight` and move the close glyph out of low windows.
  content: { minHeight: normalize(600) },
  homeContent: { minHeight: normalize(550) },
  top: { alignItems: 'flex-end', padding: normalize(18) },
  texts: { alignItems: 'center', gap: normalize(6), marginBottom: normalize(20), paddingHorizontal: normalize(20) },
  alone: { marginBottom: normalize(25) },
  title: { fontWeight: '700', textAlign: 'center' },
  description: { color: colorPalette.black[500], textAlign: 'center' },
  picture: { height: normalize(241), width: '100%' },
  bottom: { flex: 1, justifyContent: 'center', marginVertical: normalize(16) },
  button: { padding: normalize(16), paddingTop: 0 },
})
