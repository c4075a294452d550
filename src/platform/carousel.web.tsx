import { useEffect, useRef } from 'react'
import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native'

import type { CarouselProps } from './carouselTypes'

/** How far the mouse goes before it is clear that it pulls. */
const SLOP = 10
const AT_REST_MS = 120

/** Pages that are swiped sideways; the mouse pulls them, and arrow keys turn them. */
export const Carousel = ({ children, onPage }: CarouselProps) => {
  const strip = useRef<ScrollView>(null)
  const latest = useRef(onPage)
  useEffect(() => {
    latest.current = onPage
  })

  useEffect(() => {
    const element = strip.current?.getScrollableNode() as HTMLElement
    const pageAt = (left: number) => Math.round(left / element.clientWidth)

    let resting: ReturnType<typeof setTimeout>
    const follow = () => {
      clearTimeout(resting)
      resting = setTimeout(() => {
        // A pulled strip goes to its page by itself, so the browser may hold it there only now.
        if (!drag) element.style.scrollSnapType = ''
        latest.current(pageAt(element.scrollLeft))
      }, AT_REST_MS)
    }

    let drag: { x: number; left: number } | undefined
    const press = (event: PointerEvent) => {
      if (event.pointerType === 'mouse' && event.button === 0) drag = { x: event.clientX, left: element.scrollLeft }
    }
    const pull = (event: PointerEvent) => {
      const way = drag ? drag.x - event.clientX : 0
      if (!drag || Math.abs(way) < SLOP) return
      element.style.scrollSnapType = 'none'
      element.scrollLeft = drag.left + way
    }
    const letGo = (event: PointerEvent) => {
      const way = drag ? drag.x - event.clientX : 0
      if (drag && Math.abs(way) >= SLOP) {
        const page = pageAt(drag.left) + Math.sign(way)
        strip.current?.scrollTo({ animated: true, x: page * element.clientWidth })
        follow()
      }
      drag = undefined
    }
    // The browser would carry a picture away.
    const keepPicture = (event: Event) => event.preventDefault()

    element.addEventListener('scroll', follow, { passive: true })
    element.addEventListener('pointerdown', press)
    element.addEventListener('dragstart', keepPicture)
    window.addEventListener('pointermove', pull)
    window.addEventListener('pointerup', letGo)
    return () => {
      clearTimeout(resting)
      element.removeEventListener('scroll', follow)
      element.removeEventListener('pointerdown', press)
      element.removeEventListener('dragstart', keepPicture)
      window.removeEventListener('pointermove', pull)
      window.removeEventListener('pointerup', letGo)
    }
  }, [])

  return (
    <ScrollView
      ref={strip}
      contentContainerStyle={styles.pages}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
    >
      {children.map((page, index) => (
        <View key={index} style={styles.page}>
          {page}
        </View>
      ))}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, scrollSnapType: 'x mandatory', width: '100%' } as ViewStyle,
  // As wide as the strip; all pages but the first reach beyond it.
  pages: { width: '100%' },
  page: { flexShrink: 0, scrollSnapAlign: 'start', width: '100%' } as ViewStyle,
})
