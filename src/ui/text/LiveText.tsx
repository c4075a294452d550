import { type ReactNode, useEffect, useRef } from 'react'

import { announce } from '@/platform/announce'

const wordsOf = (node: ReactNode): string => {
  if (Array.isArray(node)) return node.map(wordsOf).join('')
  return typeof node === 'string' || typeof node === 'number' ? String(node) : ''
}

/**
 * Tells an iPhone's screen reader these words when they change; those of an alert also when it appears. `Text` has one in
 * itself. Other views with `aria-live` need one beside it: iPhones don't know them.
 */
export const LiveText = ({ isAlert = false, children }: { isAlert?: boolean; children: ReactNode }) => {
  const words = wordsOf(children).trim()
  const told = useRef(isAlert ? '' : words)
  useEffect(() => {
    if (words !== told.current) announce(words)
    told.current = words
  }, [words])
  return null
}
