import infoCircleRed from '@assets/marks/infoCircleRed.png'
import TickGreen from '@assets/marks/TickGreen.png'
import { Image, Pressable, StyleSheet, View } from 'react-native'

import { Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

const ELLIPSIS = normalize(12)

type Props = {
  label: string
  /** True shows a tick instead of a text. */
  value: string | boolean
  /** Marks a missing value. */
  isMissing?: boolean
  onPress: () => void
}

export const TripDetailRow = ({ label, value, isMissing = false, onPress }: Props) => (
  <Pressable
    aria-label={[label, value === true ? 'added' : value, isMissing && 'missing'].filter(Boolean).join(', ')}
    onPress={onPress}
    role="button"
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
  >
    <View style={styles.heading}>
      <Text h6 style={styles.label}>
        {label}
      </Text>
      {isMissing ? <Image source={infoCircleRed} style={styles.mark} /> : null}
    </View>
    {value === true ? (
      <Image source={TickGreen} style={styles.tick} />
    ) : (
      <Text body_1 numberOfLines={3} style={styles.value}>
        {value}
      </Text>
    )}
    <Icon color={colorPalette.black[400]} name="ArrowRight" size={normalize(16)} />
  </Pressable>
)

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    borderBottomColor: colorPalette.gray[400],
    borderBottomWidth: 1,
    flexDirection: 'row',
    gap: normalize(10),
    minHeight: normalize(58),
    paddingVertical: normalize(10),
  },
  pressed: { opacity: 0.5 },
  heading: { alignItems: 'center', flex: 1, flexDirection: 'row', gap: 6 },
  label: { flexShrink: 1, fontWeight: '700' },
  mark: { height: normalize(16), width: normalize(16) },
  value: {
    color: colorPalette.black[500],
    // Chromium draws the ellipsis of right-aligned lines beyond the text's edge, where it would be clipped.
    marginRight: -ELLIPSIS,
    maxWidth: normalize(167) + ELLIPSIS,
    paddingRight: ELLIPSIS,
    textAlign: 'right',
  },
  tick: { height: normalize(20), width: normalize(20) },
})
