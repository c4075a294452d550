import { useEffect, useState } from 'react'
import { Platform } from 'react-native'

/** Closing time of a modal or of the payment provider's sheet. A modal that opens earlier closes with them. */
export const MODAL_GONE_MS = 500

/** A modal that hasn't opened by then was refused. */
const OPENED_MS = 1000

/**
 * Opens a modal without a press: render it while `isOpen`, and pass `onShow` to it. iOS refuses a modal while another one
 * or the payment provider's sheet is open, and React Native doesn't try again, so this hook does.
 */
export const useModalOpening = () => {
  const [isOpen, setOpen] = useState(false)
  const [isShown, setShown] = useState(false)
  const isDone = isOpen && (isShown || Platform.OS !== 'ios')
  useEffect(() => {
    if (isDone) return
    const timer = setTimeout(() => setOpen(!isOpen), isOpen ? OPENED_MS : MODAL_GONE_MS)
    return () => clearTimeout(timer)
  }, [isDone, isOpen])
  return { isOpen, isShown, onShow: () => setShown(true) }
}
