import { useEffect, useRef } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import type { CarouselProps } from './carouselTypes'
import { screenWidth } from './window'

/** Pages that are swiped sideways. */
export const Carousel = ({ children, page, onPage, style }: CarouselProps) => {
  const strip = useRef<ScrollView>(null)
  const inView = useRef(page)

  useEffect(() => {
    if (inView.current === page) return
    inView.current = page
    strip.current?.scrollTo({ animated: true, x: page * screenWidth })
  }, [page])

  return (
    <ScrollView
      ref={strip}
      horizontal
      onMomentumScrollEnd={({ nativeEvent }) => {
        inView.current = Math.round(nativeEvent.contentOffset.x / screenWidth)
        onPage(inView.current)
      }}
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      style={[styles.strip, style]}
    >
      {children.map((content, index) => (
        <View key={index} aria-hidden={index !== page} style={styles.page}>
          {content}
        </View>
      ))}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  page: { width: screenWidth },
})
