import { Image } from 'expo-image'
import { Pressable, StyleSheet, View } from 'react-native'

import MoreButton from '@assets/marks/MoreButton.png'
import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'
import { DateChip } from '@/ui/tiles/DateChip'

type Props = { displayDate: string; text?: string; moreLabel: string; onMore?: () => void }

/** The dates of an item of the plan, and what the planner can do with it. */
export const PlanCardHead = ({ displayDate, text, moreLabel, onMore }: Props) => (
  <View style={[styles.head, !displayDate && styles.low]}>
    <View style={styles.texts}>
      <DateChip text={displayDate} />
      {text ? (
        <Text body_1 style={styles.text}>
          {text}
        </Text>
      ) : null}
    </View>
    {onMore ? (
      <Pressable
        aria-label={moreLabel}
        hitSlop={5}
        onPress={onMore}
        role="button"
        style={({ pressed }) => [styles.more, pressed && styles.pressed]}
      >
        <Image accessibilityLabel="" source={MoreButton} style={styles.dots} />
      </Pressable>
    ) : null}
  </View>
)

const styles = StyleSheet.create({
  head: { flexDirection: 'row', gap: normalize(12), justifyContent: 'space-between' },
  low: { alignItems: 'center' },
  texts: { alignItems: 'flex-start', flex: 1, gap: normalize(8) },
  text: { color: colorPalette.black[500] },
  more: {
    alignItems: 'center',
    backgroundColor: colorPalette.black[200],
    borderRadius: 100,
    height: normalize(34),
    justifyContent: 'center',
    width: normalize(34),
  },
  pressed: { opacity: 0.75 },
  dots: { height: 20, width: 20 },
})
