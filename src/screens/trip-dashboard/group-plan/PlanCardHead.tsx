/*
 * Lays out the head of a plan card: date chip and optional text on the left, a button for more on
 * the right.
 */
import { StyleSheet, View } from 'react-native'

import { Text } from '@/ui'
import { MoreButton } from '@/ui/button/RoundButton'
import { colorPalette, normalize } from '@/ui/theme'
import { DateChip } from '@/ui/tiles/DateChip'

/**
 * Without onMore there is no button, and moreLabel goes unused. An empty displayDate centres the
 * row vertically, so the button lines up with the text alone.
 */
type Props = { displayDate: string; text?: string; moreLabel: string; onMore?: () => void }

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
    {onMore ? <MoreButton aria-label={moreLabel} onPress={onMore} /> : null}
  </View>
)

const styles = StyleSheet.create({
  head: { flexDirection: 'row', gap: normalize(12), justifyContent: 'space-between' },
  low: { alignItems: 'center' },
  texts: { alignItems: 'flex-start', flex: 1, gap: normalize(8) },
  text: { color: colorPalette.black[500] },
})
