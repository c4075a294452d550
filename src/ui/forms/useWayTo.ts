import { useRef } from 'react'
import type { ScrollView, View } from 'react-native'

import { normalize } from '@/ui/theme/normalize'

/** Shows what the part belongs to. */
const ROOM_ABOVE = normalize(96)

// The toolkit's types leave it out.
type Page = ScrollView & { getInnerViewRef: () => View | null }

/** Brings people to a part of a long page, such as the field that still lacks something. */
export const useWayTo = <Name extends string>() => {
  const page = useRef<Page>(null)
  const parts = useRef(new Map<Name, View>())
  return {
    /** Belongs to the page's scroll view. */
    page,
    /** Belongs to the part of that name. */
    placeOf: (name: Name) => (part: View | null) => {
      if (part) parts.current.set(name, part)
      else parts.current.delete(name)
    },
    goTo: (name: Name) => {
      const content = page.current?.getInnerViewRef()
      if (!content) return
      parts.current
        .get(name)
        ?.measureLayout(content, (_x, y) => page.current?.scrollTo({ animated: true, y: Math.max(0, y - ROOM_ABOVE) }))
    },
  }
}
