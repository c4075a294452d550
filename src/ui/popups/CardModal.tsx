import type { ReactNode } from 'react'
import { type ColorValue, Modal, ScrollView, StyleSheet, View } from 'react-native'

import { InOverlayContext } from '@/platform/inOverlayContext'
import { AboveKeyboard } from '@/platform/keyboardScroll'
import { Icon } from '@/ui/icon/Icon'
import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'

import { useClosedByBack } from './useClosedByBack'

type CardModalProps = {
  visible?: boolean
  /** Read by screen readers. */
  label: string
  /** Called by the close glyph and by Back. */
  onClose: () => void
  /** Keeps the card open while a request runs. */
  disabled?: boolean
  /** A press outside the card closes it. */
  closesBeside?: boolean
  /** Any press closes it, also on the card. */
  closesOnPress?: boolean
  closeSize?: number
  closeColor?: ColorValue
  /** Called once the card has disappeared, except on Android. */
  onDismiss?: () => void
  children: ReactNode
}

const takeTouches = () => true

export const CardModal = ({
  visible = true,
  label,
  onClose,
  disabled = false,
  closesOnPress = false,
  closesBeside = closesOnPress,
  closeSize = 20,
  closeColor = colorPalette.black[400],
  onDismiss,
  children,
}: CardModalProps) => {
  const closeTopOverlay = useClosedByBack(() => {
    if (!disabled) onClose()
  }, visible)

  const content = (
    <>
      <View style={[styles.close, disabled && styles.off]}>
        <Icon
          accessibilityLabel="Close"
          color={closeColor}
          name="Close"
          onPress={disabled ? undefined : onClose}
          size={normalize(closeSize)}
        />
      </View>
      <InOverlayContext value>{children}</InOverlayContext>
    </>
  )

  return (
    <Modal
      animationType="fade"
      aria-label={label}
      onDismiss={onDismiss}
      onRequestClose={closeTopOverlay}
      statusBarTranslucent
      transparent
      visible={visible}
    >
      <AboveKeyboard style={styles.dim}>
        <View style={styles.screen}>
          {/* Not a button: the first focus belongs to a control of the card. */}
          <View
            aria-hidden
            onResponderRelease={closesBeside ? onClose : undefined}
            onStartShouldSetResponder={takeTouches}
            style={StyleSheet.absoluteFill}
          />
          <View style={styles.card}>
            <ScrollView keyboardShouldPersistTaps="handled">
              <View
                onResponderRelease={closesOnPress ? onClose : undefined}
                onStartShouldSetResponder={closesOnPress ? takeTouches : undefined}
                style={styles.content}
              >
                {content}
              </View>
            </ScrollView>
          </View>
        </View>
      </AboveKeyboard>
    </Modal>
  )
}

const styles = StyleSheet.create({
  dim: { backgroundColor: 'rgba(0, 0, 0, 0.5)', flex: 1 },
  screen: {
    alignItems: 'center',
    flex: 1,
    justifyContent: 'center',
    padding: normalize(15),
  },
  card: {
    backgroundColor: colorPalette.white,
    borderRadius: 16,
    maxHeight: '90%',
    maxWidth: 400,
    overflow: 'hidden',
    width: '100%',
  },
  content: { alignItems: 'center', padding: normalize(20) },
  close: { alignSelf: 'flex-end' },
  off: { opacity: 0.5 },
})
