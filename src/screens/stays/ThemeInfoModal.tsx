import { StyleSheet, View } from 'react-native'

import { Button, Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'
import { useToastOffset } from '@/ui/toasts/useToastOffset'

type Props = { visible: boolean; onDismiss: () => void; bottomInset?: number }

/** Callout that explains the theme switch below it. */
export const ThemeInfoModal = ({ visible, ...callout }: Props) => (visible ? <Callout {...callout} /> : null)

const Callout = ({ onDismiss, bottomInset = 0 }: Omit<Props, 'visible'>) => {
  const bottom = bottomInset + 16 + normalize(52)
  const onLayout = useToastOffset(bottom)
  return (
    <View aria-label="Trips with themes" onLayout={onLayout} role="dialog" style={[styles.callout, { bottom }]}>
      <Text h5 role="heading" style={styles.title}>
        Trips with themes
      </Text>
      <Text body_1 style={styles.text}>
        When you search from your Trip, your theme is applied to the results. You can temporarily turn it off from here.
      </Text>
      <Button onPress={onDismiss} style={styles.button} text="Got It!" textStyle={styles.buttonText} type="tertiary" />
      <View style={styles.pointer} />
    </View>
  )
}

const POINTER = normalize(12)

const styles = StyleSheet.create({
  callout: {
    backgroundColor: colorPalette.orange[900],
    borderRadius: 15,
    boxShadow: '0 4px 14px rgba(0, 0, 0, 0.3)',
    gap: normalize(8),
    left: normalize(32),
    maxWidth: normalize(320),
    padding: normalize(16),
    position: 'absolute',
    right: normalize(16),
    zIndex: 2,
  },
  title: { color: colorPalette.white, fontWeight: '700' },
  text: { color: colorPalette.white },
  button: { alignSelf: 'flex-end', backgroundColor: colorPalette.white },
  buttonText: { color: colorPalette.orange[900], fontSize: normalize(16) },
  pointer: {
    borderColor: 'transparent',
    borderLeftWidth: POINTER,
    borderRightWidth: POINTER,
    borderTopColor: colorPalette.orange[900],
    borderTopWidth: POINTER,
    bottom: -POINTER,
    height: 0,
    left: '50%',
    marginLeft: -POINTER,
    position: 'absolute',
    width: 0,
  },
})
