import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { dragScrollByMouse, SLOP } from './browser/mouseDragScroll'
import { prefersReducedMotion } from './browser/prefersReducedMotion'
import { useScrollStop } from './browser/useScrollStop'
import type { CarouselProps } from './carouselTypes'

const AT_REST_MS = 120

/** Pages can be dragged by mouse and turned by arrow keys. */
export const Carousel = ({ children, page, onPage, pageWidth, inset = 0, label = 'Pages', style }: CarouselProps) => {
  const strip = useRef<ScrollView>(null)
  useScrollStop(strip)
  const inView = useRef(page)
  const resting = useRef<ReturnType<typeof setTimeout>>(undefined)
  const reportPage = useEffectEvent(onPage)

  useEffect(() => {
    const element = strip.current?.getScrollableNode() as unknown as HTMLElement
    const widthOf = () => pageWidth ?? element.clientWidth
    const pageAt = (left: number) => Math.round(left / widthOf())
    // Reading the width forces a layout, so it is avoided for the first page.
    if (inView.current) element.scrollLeft = inView.current * widthOf()

    const follow = () => {
      clearTimeout(resting.current)
      resting.current = setTimeout(() => {
        // Snapping during a mouse drag would pull the page back.
        if (!mouse.isHeld()) element.style.scrollSnapType = ''
        inView.current = pageAt(element.scrollLeft)
        reportPage(inView.current)
      }, AT_REST_MS)
    }

    const mouse = dragScrollByMouse(element, {
      onStart: () => (element.style.scrollSnapType = 'none'),
      onEnd: (from, way) => {
        const page = pageAt(from) + (Math.abs(way) < SLOP ? 0 : Math.sign(way))
        strip.current?.scrollTo({ animated: !prefersReducedMotion(), x: page * widthOf() })
        follow()
      },
    })

    const turn = (event: KeyboardEvent) => {
      const by = { ArrowLeft: -1, ArrowRight: 1 }[event.key]
      if (!by || event.defaultPrevented || event.target instanceof HTMLInputElement) return
      event.preventDefault()
      // The focused control is on the page that leaves, so the strip itself takes the focus.
      if (event.target !== element) {
        element.tabIndex = -1
        element.focus({ preventScroll: true })
      }
      // Set before the page has arrived, so that a second press turns to the next one.
      const last = (element.firstElementChild?.childElementCount ?? 1) - 1
      inView.current = Math.min(last, Math.max(0, inView.current + by))
      strip.current?.scrollTo({ animated: !prefersReducedMotion(), x: inView.current * widthOf() })
    }

    // Browsers don't scroll to a focused neighbour that is partly visible.
    const showFocused = ({ target }: FocusEvent) => {
      const focused = target as HTMLElement
      const page = Array.from(element.firstElementChild?.children ?? []).findIndex(one => one.contains(focused))
      if (page >= 0 && focused.matches(':focus-visible'))
        strip.current?.scrollTo({ animated: !prefersReducedMotion(), x: page * widthOf() })
    }

    element.addEventListener('focusin', showFocused)
    element.addEventListener('scroll', follow, { passive: true })
    element.addEventListener('keydown', turn)
    return () => {
      clearTimeout(resting.current)
      mouse.stop()
      element.removeEventListener('focusin', showFocused)
      element.removeEventListener('scroll', follow)
      element.removeEventListener('keydown', turn)
    }
  }, [pageWidth])

  // Inserting or removing pages before the current one must not move it.
  const count = useRef(children.length)
  useLayoutEffect(() => {
    const isTurned = count.current === children.length
    count.current = children.length
    if (inView.current === page) return
    inView.current = page
    clearTimeout(resting.current)
    const element = strip.current?.getScrollableNode() as unknown as HTMLElement
    const animated = isTurned && !prefersReducedMotion()
    strip.current?.scrollTo({ animated, x: page * (pageWidth ?? element.clientWidth) })
  }, [page, pageWidth, children.length])

  return (
    <ScrollView
      ref={strip}
      aria-label={label}
      contentContainerStyle={pageWidth ? [styles.narrow, { paddingHorizontal: inset }] : styles.pages}
      horizontal
      role="group"
      showsHorizontalScrollIndicator={false}
      style={[styles.strip, { scrollPaddingLeft: inset }, style]}
    >
      {children.map((content, index) => (
        <View
          key={content.key}
          aria-hidden={!inset && index !== page}
          style={[styles.page, pageWidth ? { width: pageWidth } : null]}
          // Pages out of view can't be focused.
          {...{ inert: !inset && index !== page }}
        >
          {content}
        </View>
      ))}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, scrollSnapType: 'x mandatory', width: '100%' },
  // One page wide; the other pages overflow.
  pages: { width: '100%' },
  narrow: { alignSelf: 'flex-start' },
  page: { flexShrink: 0, scrollSnapAlign: 'start', scrollSnapStop: 'always', width: '100%' },
})
