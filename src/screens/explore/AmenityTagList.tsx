import { StyleSheet, View } from 'react-native'

import type { ThemeFacility } from '@/services/records/trips'
import { toggled } from '@/services/utils/toggled'
import { Tag } from '@/ui'
import { normalize } from '@/ui/theme'

type Props = {
  data?: ThemeFacility[]
  /** Ids, in the order of selection. */
  selectedTags: string[]
  setSelectedTags: (ids: string[]) => void
}

export const AmenityTagList = ({ data = [], selectedTags, setSelectedTags }: Props) => {
  const handleSelectTags = (id: string) => setSelectedTags(toggled(selectedTags, id))
  return (
    <View style={styles.tags}>
      {data.map(({ FacilityId, Name }) => (
        <Tag
          active={selectedTags.includes(FacilityId)}
          key={FacilityId}
          label={Name}
          onPress={() => handleSelectTags(FacilityId)}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: normalize(10) },
})
