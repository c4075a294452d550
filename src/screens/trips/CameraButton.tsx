import { Pressable, StyleSheet } from 'react-native'

import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

type Props = { label: string; onPress: () => void; size: number }

export const CameraButton = ({ label, onPress, size }: Props) => {
  const side = normalize(size)
  return (
    <Pressable
      aria-label={label}
      onPress={onPress}
      role="button"
      style={({ pressed }) => [
        styles.button,
        { borderRadius: side / 2, height: side, width: side },
        pressed && styles.pressed,
      ]}
    >
      <Icon color={colorPalette.white} name="Camera" size={side * 0.44} />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', backgroundColor: colorPalette.cyan[900], justifyContent: 'center' },
  pressed: { backgroundColor: colorPalette.cyan[1000] },
})
