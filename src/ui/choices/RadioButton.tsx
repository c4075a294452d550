import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'

import { Icon } from '@/ui/icon/Icon'
import { Text } from '@/ui/text/Text'
import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'

type RadioButtonProps = {
  label?: string
  checked?: boolean
  onPress?: () => void
  style?: StyleProp<ViewStyle>
  /** Without effect. */
  disabled?: boolean
}

/** Wrap several in a view with the role "radiogroup", so that arrow keys work. */
export const RadioButton = ({ label, checked = false, onPress, style }: RadioButtonProps) => (
  <Pressable
    aria-checked={checked}
    aria-label={label}
    onPress={() => onPress?.()}
    role="radio"
    style={[styles.row, style]}
  >
    <Icon
      color={checked ? colorPalette.cyan[900] : colorPalette.black[400]}
      name={checked ? 'RadioChecked' : 'RadioButton'}
      size={normalize(22)}
    />
    <Text body_1 style={styles.label}>
      {label}
    </Text>
  </Pressable>
)

const styles = StyleSheet.create({
  row: { alignItems: 'center', alignSelf: 'flex-start', flexDirection: 'row' },
  label: { flexShrink: 1, fontWeight: '600', marginHorizontal: 4 },
})
