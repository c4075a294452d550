import { Pressable, StyleSheet, View } from 'react-native'

import { Icon, type IconProps } from '@/ui/icon/Icon'
import { Text } from '@/ui/text/Text'
import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'

type SummaryBarProps = {
  title: string
  summary: string
  icon: Pick<IconProps, 'name' | 'color'>
  onPress: () => void
  /** Called by the icon, if it doesn't open the search form. */
  onBack?: () => void
}

const LONG_TITLE = 35

/** Summary of a search; a press opens its form. */
export const SummaryBar = ({ title, summary, icon, onPress, onBack }: SummaryBarProps) => {
  const bar = [styles.bar, title.length > LONG_TITLE && styles.tall]
  const glyph = <Icon {...icon} size={normalize(20)} />
  const texts = (
    <>
      <Text numberOfLines={2} style={styles.title}>
        {title}
      </Text>
      <Text numberOfLines={2} style={styles.summary}>
        {summary}
      </Text>
    </>
  )
  return onBack ? (
    <View style={bar}>
      <Pressable
        aria-label="Back"
        onPress={onBack}
        role="button"
        style={({ pressed }) => [styles.back, pressed && styles.pressed]}
      >
        {glyph}
      </Pressable>
      <Pressable onPress={onPress} role="button" style={({ pressed }) => [styles.texts, pressed && styles.pressed]}>
        {texts}
      </Pressable>
    </View>
  ) : (
    <Pressable onPress={onPress} role="button" style={({ pressed }) => [bar, pressed && styles.pressed]}>
      {glyph}
      <View style={styles.texts}>{texts}</View>
    </Pressable>
  )
}

const EDGE = 14
const GAP = normalize(8)
const HIGH = normalize(8)

const styles = StyleSheet.create({
  bar: {
    alignItems: 'center',
    backgroundColor: colorPalette.white,
    borderColor: colorPalette.black[300],
    borderRadius: 16,
    borderWidth: 1,
    flexDirection: 'row',
    gap: GAP,
    paddingLeft: EDGE,
    paddingRight: 30,
    paddingVertical: HIGH,
  },
  tall: { paddingVertical: normalize(12) },
  // Extends the touch area to the bar's edges.
  back: {
    alignSelf: 'stretch',
    justifyContent: 'center',
    marginLeft: -EDGE,
    marginRight: -GAP,
    marginVertical: -HIGH,
    paddingLeft: EDGE,
    paddingRight: GAP,
  },
  pressed: { opacity: 0.75 },
  texts: { flex: 1 },
  title: { fontSize: normalize(15), fontWeight: '700', lineHeight: normalize(16.5) },
  summary: { color: colorPalette.black[500], fontSize: normalize(14), lineHeight: normalize(18) },
})
