import { type ReactNode, useEffect, useRef } from 'react'

import { announce } from '@/platform/announce'

const wordsOf = (node: ReactNode): string => {
  if (Array.isArray(node)) return node.map(wordsOf).join('')
  return typeof node === 'string' || typeof node === 'number' ? String(node) : ''
}

/** Tells a live text's words when they change; those of an alert also when it appears. */
export const LiveText = ({ isAlert, children }: { isAlert: boolean; children: ReactNode }) => {
  const words = wordsOf(children).trim()
  const told = useRef(isAlert ? '' : words)
  useEffect(() => {
    if (words !== told.current) announce(words)
    told.current = words
  }, [words])
  return null
}
