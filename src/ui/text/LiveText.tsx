import { type ReactNode, useEffect, useRef } from 'react'

import { announce } from '@/platform/announce'

const wordsOf = (node: ReactNode): string => {
  if (Array.isArray(node)) return node.map(wordsOf).join('')
  return typeof node === 'string' || typeof node === 'number' ? String(node) : ''
}

/**
 * Replaces `aria-live` on iOS, which doesn't support it: announces its text on every change, and an alert also on
 * mount. `Text` includes one; other live regions need one beside them.
 */
export const LiveText = ({ isAlert = false, children }: { isAlert?: boolean; children: ReactNode }) => {
  const words = wordsOf(children).trim()
  const announced = useRef(isAlert ? '' : words)
  useEffect(() => {
    if (words !== announced.current) announce(words)
    announced.current = words
  }, [words])
  return null
}
