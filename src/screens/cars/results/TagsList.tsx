import { Pressable, StyleSheet, View } from 'react-native'

import { toggled } from '@/services/utils/toggled'
import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

type Props = { data: string[]; selectedTags: string[]; setSelectedTags: (tags: string[]) => void }

export const TagsList = ({ data, selectedTags, setSelectedTags }: Props) => (
  <View style={styles.tags}>
    {data.map(tag => {
      const isPicked = selectedTags.includes(tag)
      return (
        <Pressable
          aria-checked={isPicked}
          hitSlop={5}
          key={tag}
          onPress={() => setSelectedTags(toggled(selectedTags, tag))}
          role="checkbox"
          style={({ pressed }) => [styles.tag, isPicked && styles.picked, pressed && styles.pressed]}
        >
          <Text style={[styles.name, isPicked && styles.pickedName]}>{tag}</Text>
        </Pressable>
      )
    })}
  </View>
)

const styles = StyleSheet.create({
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: normalize(10) },
  tag: {
    borderColor: colorPalette.black[300],
    borderRadius: 100,
    borderWidth: 1.5,
    paddingHorizontal: normalize(16),
    paddingVertical: normalize(6),
  },
  picked: { backgroundColor: colorPalette.cyan[300], borderColor: colorPalette.cyan[900] },
  pressed: { opacity: 0.6 },
  name: { color: colorPalette.black[500], fontSize: normalize(16), fontWeight: '500', lineHeight: normalize(22) },
  pickedName: { color: colorPalette.cyan[900] },
})
