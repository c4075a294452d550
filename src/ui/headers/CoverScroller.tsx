import type { ReactNode } from 'react'
import { Animated, StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { HEADER, LEAST_PAGE_HEIGHT, type useCoverScroll } from './useCoverScroll'

type Props = Pick<ReturnType<typeof useCoverScroll>, 'page' | 'onScroll'> & {
  children: ReactNode
}

/** Scrolls below a `DetailsHeader`: a `PageCover`, then the open tab. */
export const CoverScroller = ({ page, onScroll, children }: Props) => {
  const { top } = useSafeAreaInsets()
  return (
    <Animated.ScrollView
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
      onScroll={onScroll}
      ref={page}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
      // Keeps focused elements from being scrolled below the header in browsers.
      style={[styles.scroller, { scrollPaddingTop: top + HEADER }]}
    >
      {children}
    </Animated.ScrollView>
  )
}

const styles = StyleSheet.create({ scroller: { flex: 1 }, content: { minHeight: LEAST_PAGE_HEIGHT } })
