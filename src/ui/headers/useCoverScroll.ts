import { useEffect, useRef, useState } from 'react'
import { Animated, type ScrollView } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { normalize, SCREEN_HEIGHT } from '@/ui/theme'

/** The bar and the strip of tabs that stay in view. */
export const HEADER = normalize(94)

export const COVER_HEIGHT = normalize(246)

/** So tall is the page at least: the header stays where it is when a short tab follows a long one. */
export const LEAST_PAGE_HEIGHT = SCREEN_HEIGHT + COVER_HEIGHT - HEADER

/**
 * Moves a page whose header lies on its cover, as `DetailsHeader` does. The header follows the finger by `scrollY`;
 * nothing is drawn anew for that.
 */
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

  /** For another tab: it begins at its top, with the header as it stands. */
  const showTabTop = () => {
    const underHeader = COVER_HEIGHT - HEADER - top
    if (scrolled.current > underHeader) page.current?.scrollTo({ animated: false, y: underHeader })
  }

  return { page, scrollY, onScroll, showTabTop }
}
