/*
 * Shows a titled number between a minus and a plus button. It doesn't store the count: a press
 * calls the caller's handler, and the number changes when a new `count` comes in. At a bound, the
 * button gets no handler, which `Step` turns into a disabled state.
 */
import { Pressable, StyleSheet, View } from 'react-native'

import { refusal } from '@/ui/button/refusal'
import { Text } from '@/ui/text/Text'
import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'

type ItemCounterProps = {
  /**
   * Also names the buttons for screen readers: "Adults" gives "Fewer: Adults" and "More: Adults".
   */
  title: string
  subTitle?: string
  subTitle2?: string
  /**
   * With `min` 1 and `max` 4, a count of 1 can only rise, 4 can only fall, and 2 can do both.
   */
  count: number
  min?: number
  /** Defaults to 0, which disables the plus button. */
  max?: number
  /**
   * Blocks the plus button only; the count can still be lowered to `min`.
   */
  isDisabled?: boolean
  /**
   * Gets no number, so the caller works out the new count.
   */
  onPressMinus: () => void
  onPressPlus: () => void
}

export const ItemCounter = ({
  title,
  subTitle,
  subTitle2,
  count,
  min = 0,
  max = 0,
  isDisabled = false,
  onPressMinus,
  onPressPlus,
}: ItemCounterProps) => (
  <View style={styles.row}>
    <View style={styles.texts}>
      <Text body_1 style={styles.title}>
        {title}
      </Text>
      {subTitle ? (
        <Text body_1 style={styles.subTitle}>
          {subTitle}
        </Text>
      ) : null}
      {subTitle2 ? <Text body_1>{subTitle2}</Text> : null}
    </View>
    <Step label={`Fewer: ${title}`} onPress={count > min ? onPressMinus : undefined} sign="-" />
    <Text aria-live="polite" h6_1 style={styles.count}>{` ${count} `}</Text>
    <Step label={`More: ${title}`} onPress={count < max && !isDisabled ? onPressPlus : undefined} sign="+" />
  </View>
)

/**
 * `label` is needed because the bare sign tells a screen reader too little.
 */
type StepProps = { sign: '-' | '+'; label: string; onPress?: () => void }

/** Disabled without `onPress`. */
const Step = ({ sign, label, onPress }: StepProps) => (
  <Pressable
    {...refusal(!onPress)}
    aria-label={label}
    onPress={onPress}
    role="button"
    style={({ pressed }) => [styles.step, onPress ? pressed && styles.pressed : styles.off]}
  >
    <Text h3 style={styles.sign}>
      {sign}
    </Text>
  </Pressable>
)

/**
 * `pressed` and `off` exclude each other: the first needs a handler, the second its absence.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row' },
  texts: { flex: 1, marginRight: normalize(12) },
  title: { fontSize: normalize(17), fontWeight: '700' },
  subTitle: { color: colorPalette.black[500] },
  count: { textAlign: 'center', width: normalize(40) },
  step: {
    alignItems: 'center',
    backgroundColor: colorPalette.black[200],
    borderRadius: 15,
    height: normalize(45),
    justifyContent: 'center',
    width: normalize(45),
  },
  pressed: { backgroundColor: colorPalette.black[300] },
  off: { cursor: 'auto', opacity: 0.5 },
  sign: { color: colorPalette.cyan[900], fontWeight: '300' },
})
