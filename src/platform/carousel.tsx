import { useLayoutEffect, useRef, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import type { CarouselProps } from './carouselTypes'
import { screenWidth } from './window'

export const Carousel = ({
  children,
  page,
  onPage,
  pageWidth = screenWidth,
  inset = 0,
  bounces = true,
  style,
}: CarouselProps) => {
  const strip = useRef<ScrollView>(null)
  const inView = useRef(page)
  const [start] = useState({ x: page * pageWidth, y: 0 })

  // Inserting or removing pages before the current one must not move it.
  const count = useRef(children.length)
  useLayoutEffect(() => {
    const isTurned = count.current === children.length
    count.current = children.length
    if (inView.current === page) return
    inView.current = page
    const turn = () => strip.current?.scrollTo({ animated: isTurned, x: page * pageWidth })
    turn()
    // Android scrolls before it has mounted the new pages, and stops at the last old one.
    if (!isTurned) requestAnimationFrame(turn)
  }, [page, pageWidth, children.length])

  return (
    <ScrollView
      ref={strip}
      bounces={bounces}
      contentContainerStyle={{ paddingHorizontal: inset }}
      contentOffset={start}
      decelerationRate="fast"
      // Limits a fast swipe to one page.
      disableIntervalMomentum
      horizontal
      onMomentumScrollEnd={({ nativeEvent }) => {
        inView.current = Math.round(nativeEvent.contentOffset.x / pageWidth)
        onPage(inView.current)
      }}
      overScrollMode={bounces ? 'auto' : 'never'}
      showsHorizontalScrollIndicator={false}
      snapToInterval={pageWidth}
      style={[styles.strip, style]}
    >
      {children.map((content, index) => (
        <View key={content.key} aria-hidden={!inset && index !== page} style={{ width: pageWidth }}>
          {content}
        </View>
      ))}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
})
