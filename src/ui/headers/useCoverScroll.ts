import { useEffect, useRef, useState } from 'react'
import { Animated, type ScrollView } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { normalize, SCREEN_HEIGHT } from '@/ui/theme'

/** Height of the bar and the tab strip, which stay visible. */
export const HEADER = normalize(94)

export const COVER_HEIGHT = normalize(246)

/** Keeps the scroll position when a short tab replaces a long one. */
export const LEAST_PAGE_HEIGHT = SCREEN_HEIGHT + COVER_HEIGHT - HEADER

/** Scroll state of a page with a `DetailsHeader`. `scrollY` animates the header without re-renders. */
export const useCoverScroll = () => {
  const { top } = useSafeAreaInsets()
  const page = useRef<ScrollView>(null)
  const scrolled = useRef(0)
  const [scrollY] = useState(() => new Animated.Value(0))
  const [onScroll] = useState(() =>
    Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], { useNativeDriver: false }),
  )
  useEffect(() => {
    const id = scrollY.addListener(({ value }) => {
      scrolled.current = value
    })
    return () => scrollY.removeListener(id)
  }, [scrollY])

  /** Scrolls another tab to its top and keeps the header's state. */
  const showTabTop = () => {
    const underHeader = COVER_HEIGHT - HEADER - top
    if (scrolled.current > underHeader) page.current?.scrollTo({ animated: false, y: underHeader })
  }

  return { page, scrollY, onScroll, showTabTop }
}
