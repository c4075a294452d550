import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import type { CarouselProps } from './carouselTypes'
import { dragScrollByMouse, SLOP } from './mouseDragScroll'
import { prefersReducedMotion } from './prefersReducedMotion'
import { useScrollStop } from './useScrollStop'

const AT_REST_MS = 120

/** Pages that are swiped sideways; the mouse pulls them, and arrow keys turn them. */
export const Carousel = ({ children, page, onPage, pageWidth, inset = 0, label = 'Pages', style }: CarouselProps) => {
  const strip = useRef<ScrollView>(null)
  useScrollStop(strip)
  const inView = useRef(page)
  const resting = useRef<ReturnType<typeof setTimeout>>(undefined)
  const tellPage = useEffectEvent(onPage)

  useEffect(() => {
    const element = strip.current?.getScrollableNode() as HTMLElement
    const widthOf = () => pageWidth ?? element.clientWidth
    const pageAt = (left: number) => Math.round(left / widthOf())
    // Asked for its width, the browser lays the whole screen out at once.
    if (inView.current) element.scrollLeft = inView.current * widthOf()

    const follow = () => {
      clearTimeout(resting.current)
      resting.current = setTimeout(() => {
        // A pulled strip goes to its page by itself, so the browser may hold it there only now.
        if (!mouse.isHeld()) element.style.scrollSnapType = ''
        inView.current = pageAt(element.scrollLeft)
        tellPage(inView.current)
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
      // What has the keyboard lies on the page that goes; the next stop is on the new one.
      if (event.target !== element) {
        element.tabIndex = -1
        element.focus({ preventScroll: true })
      }
      strip.current?.scrollTo({ animated: !prefersReducedMotion(), x: (inView.current + by) * widthOf() })
    }

    // The browser scrolls only to what is wholly hidden, and would leave a neighbour that looks in where it is.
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

  // A page that moves because others come or go before it stays where it is for the eye.
  const count = useRef(children.length)
  useLayoutEffect(() => {
    const isTurned = count.current === children.length
    count.current = children.length
    if (inView.current === page) return
    inView.current = page
    clearTimeout(resting.current)
    const element = strip.current?.getScrollableNode() as HTMLElement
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
          // The keyboard stays on the pages in view.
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
  // As wide as the strip; all pages but the first reach beyond it.
  pages: { width: '100%' },
  narrow: { alignSelf: 'flex-start' },
  page: { flexShrink: 0, scrollSnapAlign: 'start', scrollSnapStop: 'always', width: '100%' },
})
