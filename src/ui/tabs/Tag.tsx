import { Pressable, StyleSheet } from 'react-native'

import { convertToCapitalized } from '@/services/utils/texts'
import { Text } from '@/ui/text/Text'
import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'
import { touchBeyond } from '@/ui/touch/touchBeyond'

type TagProps = {
  label: string
  /** Shown in parentheses, unless it is 0. */
  count?: number | null
  active: boolean
  /** The look of filter chips. */
  filter?: boolean
  onPress?: () => void
}

export const Tag = ({ label, count, active, filter = false, onPress }: TagProps) => {
  const look = looks[`${filter ? 'filter' : 'tag'}${active ? 'Active' : ''}`]
  return (
    <Pressable
      aria-checked={active}
      disabled={!onPress}
      hitSlop={touchBeyond}
      onPress={() => onPress?.()}
      role="checkbox"
      style={({ pressed }) => [styles.chip, filter && styles.filter, look.chip, pressed && styles.pressed]}
    >
      <Text body_2 style={[styles.label, look.label]}>
        {convertToCapitalized(label) + (count ? ` (${count})` : '')}
      </Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  chip: {
    alignSelf: 'flex-start',
    borderRadius: 100,
    borderWidth: 1.5,
    paddingHorizontal: normalize(20),
    paddingVertical: normalize(4),
  },
  filter: { paddingHorizontal: normalize(15), paddingVertical: normalize(5) },
  pressed: { opacity: 0.6 },
  label: { fontWeight: '600' },
})

const { black, cyan, white } = colorPalette

const looks = {
  tag: StyleSheet.create({ chip: { borderColor: cyan[500] }, label: { color: cyan[900] } }),
  tagActive: StyleSheet.create({
    chip: { backgroundColor: cyan[900], borderColor: cyan[900] },
    label: { color: white },
  }),
  filter: StyleSheet.create({ chip: { borderColor: black[300] }, label: { color: black[500] } }),
  filterActive: StyleSheet.create({
    chip: { backgroundColor: cyan[50], borderColor: cyan[500] },
    label: { color: cyan[900] },
  }),
}
