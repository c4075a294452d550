import { useEffect, useRef } from 'react'
import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native'

import type { CarouselProps } from './carouselTypes'

/** How far the mouse goes before it is clear that it pulls. */
const SLOP = 10
const AT_REST_MS = 120

/** Pages that are swiped sideways; the mouse pulls them, and arrow keys turn them. */
export const Carousel = ({ children, page, onPage, style }: CarouselProps) => {
  const strip = useRef<ScrollView>(null)
  const inView = useRef(page)
  const resting = useRef<ReturnType<typeof setTimeout>>(undefined)
  const latest = useRef(onPage)
  useEffect(() => {
    latest.current = onPage
  })

  useEffect(() => {
    const element = strip.current?.getScrollableNode() as HTMLElement
    const pageAt = (left: number) => Math.round(left / element.clientWidth)

    const follow = () => {
      clearTimeout(resting.current)
      resting.current = setTimeout(() => {
        // A pulled strip goes to its page by itself, so the browser may hold it there only now.
        if (!drag) element.style.scrollSnapType = ''
        inView.current = pageAt(element.scrollLeft)
        latest.current(inView.current)
      }, AT_REST_MS)
    }

    let drag: { x: number; left: number } | undefined
    const press = (event: PointerEvent) => {
      if (event.pointerType === 'mouse' && event.button === 0) drag = { x: event.clientX, left: element.scrollLeft }
    }
    const pull = (event: PointerEvent) => {
      const way = drag ? drag.x - event.clientX : 0
      if (!drag || Math.abs(way) < SLOP) return
      // The strip then gets the click too, and not the card under the mouse.
      element.setPointerCapture(event.pointerId)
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
      clearTimeout(resting.current)
      element.removeEventListener('scroll', follow)
      element.removeEventListener('pointerdown', press)
      element.removeEventListener('dragstart', keepPicture)
      window.removeEventListener('pointermove', pull)
      window.removeEventListener('pointerup', letGo)
    }
  }, [])

  useEffect(() => {
    if (inView.current === page) return
    inView.current = page
    clearTimeout(resting.current)
    const element = strip.current?.getScrollableNode() as HTMLElement
    strip.current?.scrollTo({ animated: true, x: page * element.clientWidth })
  }, [page])

  return (
    <ScrollView
      ref={strip}
      contentContainerStyle={styles.pages}
      horizontal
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
  strip: { flexGrow: 0, scrollSnapType: 'x mandatory', width: '100%' } as ViewStyle,
  // As wide as the strip; all pages but the first reach beyond it.
  pages: { width: '100%' },
  page: { flexShrink: 0, scrollSnapAlign: 'start', width: '100%' } as ViewStyle,
})
