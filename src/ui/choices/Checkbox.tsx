import { Pressable, StyleSheet } from 'react-native'

import { Icon } from '@/ui/icon/Icon'
import { Text } from '@/ui/text/Text'
import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'

type CheckboxProps = {
  label?: string
  checked?: boolean
  /** Partly checked. */
  mixed?: boolean
  onPress?: () => void
  /** Without effect. */
  disabled?: boolean
  'aria-label'?: string
}

export const Checkbox = ({
  label,
  checked = false,
  mixed = false,
  onPress,
  'aria-label': ariaLabel,
}: CheckboxProps) => (
  <Pressable
    aria-checked={mixed ? 'mixed' : checked}
    aria-label={ariaLabel ?? label}
    onPress={() => onPress?.()}
    role="checkbox"
    style={styles.row}
  >
    <Icon
      color={mixed || checked ? colorPalette.cyan[900] : colorPalette.black[400]}
      name={mixed ? 'MinusSquare' : checked ? 'CheckboxChecked' : 'Checkbox'}
      size={normalize(24)}
    />
    <Text style={styles.label}>{label}</Text>
  </Pressable>
)

const styles = StyleSheet.create({
  row: { alignItems: 'center', alignSelf: 'flex-start', flexDirection: 'row' },
  label: { flexShrink: 1, marginHorizontal: 4 },
})
