import { type ReactNode, useEffect, useEffectEvent } from 'react'
import { Modal, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

import { closeOnBack, closeTop } from '@/platform/backHandlers'
import { Icon } from '@/ui/icon/Icon'
import { colorPalette, normalize } from '@/ui/theme'

type Props = {
  /** What a screen reader calls the window. */
  label: string
  onClose: () => void
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** A card over the dimmed screen. Its glyph, a press beside it and Back close it. */
export const CardWindow = ({ label, onClose, style, children }: Props) => {
  const close = useEffectEvent(onClose)
  useEffect(() => closeOnBack(() => close()), [])

  return (
    <Modal animationType="fade" aria-label={label} onRequestClose={closeTop} transparent>
      <View style={styles.screen}>
        <View
          aria-hidden
          onResponderRelease={onClose}
          onStartShouldSetResponder={() => true}
          style={[StyleSheet.absoluteFill, styles.dim]}
        />
        <View style={[styles.card, style]}>
          <View style={styles.close}>
            <Icon accessibilityLabel="Close" name="Close" onPress={onClose} size={normalize(18)} />
          </View>
          {children}
        </View>
      </View>
    </Modal>
  )
}

const styles = StyleSheet.create({
  screen: { alignItems: 'center', flex: 1, justifyContent: 'center', padding: normalize(24) },
  dim: { backgroundColor: colorPalette.black[900], opacity: 0.5 },
  card: {
    backgroundColor: colorPalette.white,
    borderRadius: 20,
    maxHeight: '100%',
    maxWidth: 400,
    padding: normalize(20),
    width: '100%',
  },
  close: { alignItems: 'flex-end' },
})
