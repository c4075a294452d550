import type { ReactNode } from 'react'
import { Animated, StyleSheet } from 'react-native'

import { LEAST_PAGE_HEIGHT, type useCoverScroll } from './useCoverScroll'

type Props = Pick<ReturnType<typeof useCoverScroll>, 'page' | 'onScroll'> & {
  children: ReactNode
}

/** What scrolls under a `DetailsHeader`: a `PageCover`, then the open tab. */
export const CoverScroller = ({ page, onScroll, children }: Props) => (
  <Animated.ScrollView
    contentContainerStyle={styles.content}
    keyboardShouldPersistTaps="handled"
    onScroll={onScroll}
    ref={page}
    scrollEventThrottle={16}
    showsVerticalScrollIndicator={false}
    style={styles.scroller}
  >
    {children}
  </Animated.ScrollView>
)

const styles = StyleSheet.create({ scroller: { flex: 1 }, content: { minHeight: LEAST_PAGE_HEIGHT } })
