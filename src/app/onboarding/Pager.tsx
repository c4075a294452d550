import { Children, type ReactNode, useEffect, useRef, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { SCREEN_WIDTH } from '@/ui/theme'

type Props = {
  page: number
  /** Called with each page on which the pager comes to rest after a swipe. */
  onSettle: (page: number) => void
  children: ReactNode
}

/** Pages side by side, turned by a swipe or by a new `page`. The first and the last one are the ends. */
export const Pager = ({ page, onSettle, children }: Props) => {
  const scroller = useRef<ScrollView>(null)
  // The browser wraps each page, so that a page can't take its size from the pager.
  const [{ width, height }, setSize] = useState({ width: SCREEN_WIDTH, height: 0 })
  const settled = useRef(page)
  const pages = Children.toArray(children)

  useEffect(() => {
    if (settled.current === page) return
    scroller.current?.scrollTo({ x: page * width, animated: true })
  }, [page, width])

  return (
    <ScrollView
      horizontal
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
      onScroll={({ nativeEvent }) => {
        const place = nativeEvent.contentOffset.x / width
        const nearest = Math.round(place)
        // A page that fills the window is one at rest; the browser tells no other sign of it.
        if (Math.abs(place - nearest) > 0.005 || nearest === settled.current) return
        settled.current = nearest
        onSettle(nearest)
      }}
      pagingEnabled
      ref={scroller}
      scrollEventThrottle={16}
      showsHorizontalScrollIndicator={false}
      style={styles.pager}
    >
      {pages.map((content, index) => (
        <View key={index} aria-hidden={index !== page} style={{ width, height }}>
          {content}
        </View>
      ))}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  pager: {
    flex: 1,
  },
})
