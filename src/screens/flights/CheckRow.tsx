import { Pressable, StyleSheet, View } from 'react-native'

import { Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

type Props = { label: string; price: string; isChecked: boolean; onPress: () => void }

export const CheckRow = ({ label, price, isChecked, onPress }: Props) => (
  <Pressable
    aria-checked={isChecked}
    onPress={onPress}
    role="checkbox"
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
  >
    <View style={styles.texts}>
      <Text h6 numberOfLines={1}>
        {label}
      </Text>
      <Text body_1 style={styles.price}>
        {price}
      </Text>
    </View>
    <Icon
      color={isChecked ? colorPalette.cyan[900] : colorPalette.black[400]}
      name={isChecked ? 'CheckboxChecked' : 'Checkbox'}
      size={normalize(22)}
    />
  </Pressable>
)

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: normalize(12),
    paddingHorizontal: normalize(16),
    paddingVertical: normalize(10),
  },
  pressed: { opacity: 0.6 },
  texts: { flex: 1, gap: 2 },
  price: { color: colorPalette.black[500] },
})
