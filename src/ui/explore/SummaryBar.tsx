import { Pressable, StyleSheet, View } from 'react-native'

import { Icon, type IconProps } from '@/ui/icon/Icon'
import { Text } from '@/ui/text/Text'
import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'

type SummaryBarProps = { title: string; summary: string; icon: Pick<IconProps, 'name' | 'color'>; onPress: () => void }

const LONG_TITLE = 35

/** Says in two lines what was searched for, and leads back to its form. */
export const SummaryBar = ({ title, summary, icon, onPress }: SummaryBarProps) => (
  <Pressable
    onPress={onPress}
    role="button"
    style={({ pressed }) => [styles.bar, title.length > LONG_TITLE && styles.tall, pressed && styles.pressed]}
  >
    <Icon {...icon} size={normalize(20)} />
    <View style={styles.texts}>
      <Text numberOfLines={2} style={styles.title}>
        {title}
      </Text>
      <Text numberOfLines={2} style={styles.summary}>
        {summary}
      </Text>
    </View>
  </Pressable>
)

const styles = StyleSheet.create({
  bar: {
    alignItems: 'center',
    backgroundColor: colorPalette.white,
    borderColor: colorPalette.black[300],
    borderRadius: 16,
    borderWidth: 1,
    flexDirection: 'row',
    gap: normalize(8),
    paddingHorizontal: 14,
    paddingVertical: normalize(8),
  },
  tall: { paddingVertical: normalize(12) },
  pressed: { opacity: 0.75 },
  texts: { flex: 1, gap: 2 },
  title: { fontSize: normalize(15), fontWeight: '700', lineHeight: normalize(20) },
  summary: { color: colorPalette.black[500], fontSize: normalize(14), lineHeight: normalize(18) },
})
