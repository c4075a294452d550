/*
 * Lists circles as cards with recycled rows and reports the scroll offset to its parent. `scrollY`
 * belongs to the parent, which uses it for the header, so this list only writes to it. Opening a
 * circle is left to `onOpen`.
 */
import { type Animated, StyleSheet, View } from 'react-native'

import { FlashList } from '@/platform/longList'
import type { Circle } from '@/services/records/social'
import { normalize } from '@/ui/theme'

import { CircleCardItem } from './CircleCardItem'

type Props = {
  circles: Circle[]
  userId: string | undefined
  /** Set to the list's scroll offset. */
  scrollY: Animated.Value
  onOpen: (circle: Circle) => void
}

/**
 * The offset is written from JavaScript in `onScroll`, with events at most about every 16 ms,
 * roughly once a frame at 60 Hz. Keys come from the circle's id, so they must be unique within
 * `circles`.
 */
export const CircleGroupList = ({ circles, userId, scrollY, onOpen }: Props) => (
  <FlashList
    ItemSeparatorComponent={Gap}
    contentContainerStyle={styles.list}
    data={circles}
    keyExtractor={({ Id }) => Id}
    // FlashList would keep the offset and hide rows inserted at the top.
    maintainVisibleContentPosition={{ disabled: true }}
    onScroll={({ nativeEvent }) => scrollY.setValue(nativeEvent.contentOffset.y)}
    renderItem={({ item }) => <CircleCardItem item={item} onPress={() => onOpen(item)} userId={userId} />}
    scrollEventThrottle={16}
    showsVerticalScrollIndicator={false}
  />
)

const Gap = () => <View style={styles.gap} />

const styles = StyleSheet.create({
  list: { padding: normalize(16), paddingBottom: normalize(120) },
  gap: { height: normalize(15) },
})
