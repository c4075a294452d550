/*
 * Draws one pill for choosing hotels by stars, either with that many stars or with the number of
 * unrated hotels. It acts as a checkbox but doesn't hold its state: a press hands its own
 * `starQuantity` to the caller, who then changes `active`.
 */
import { Pressable, StyleSheet } from 'react-native'

import { counted } from '@/services/utils/texts'
import { Text } from '@/ui/text/Text'
import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'
import { touchBeyond } from '@/ui/touch/touchBeyond'

import { Stars } from './Stars'

type StarRatingProps = {
  /** 0 means unrated. */
  starQuantity: number
  /** Number of unrated hotels. */
  count?: number
  /**
   * Sets the checked state, the pill's colours and the picture used for the stars.
   */
  active?: boolean
  /**
   * Gets the same number whether the pill is being checked or unchecked, and 0 from the unrated
   * one.
   */
  onPress: (starQuantity: number) => void
}

/**
 * The unrated pill has no label of its own, as its text already names it. A missing `count` is
 * shown as 0.
 */
export const StarRating = ({ starQuantity, count, active = false, onPress }: StarRatingProps) => (
  <Pressable
    aria-checked={active}
    aria-label={starQuantity ? counted(starQuantity, 'star') : undefined}
    hitSlop={touchBeyond}
    onPress={() => onPress(starQuantity)}
    role="checkbox"
    style={({ pressed }) => [styles.pill, active && styles.active, pressed && styles.pressed]}
  >
    {starQuantity ? (
      <Stars inactive={!active} style={styles.star} times={starQuantity} />
    ) : (
      <Text h6 style={styles.unrated}>{`Unrated (${count ?? 0})`}</Text>
    )}
  </Pressable>
)

const styles = StyleSheet.create({
  pill: {
    alignItems: 'center',
    alignSelf: 'flex-start',
    borderColor: colorPalette.black[300],
    borderRadius: 100,
    borderWidth: 1.5,
    flexDirection: 'row',
    gap: normalize(4),
    justifyContent: 'space-between',
    minHeight: normalize(34),
    paddingHorizontal: normalize(15),
    paddingVertical: normalize(5),
  },
  active: { backgroundColor: colorPalette.cyan[50], borderColor: colorPalette.cyan[500] },
  pressed: { opacity: 0.6 },
  star: { height: normalize(18), width: normalize(18) },
  unrated: { color: colorPalette.black[500], fontWeight: '500' },
})
