import { type ReactNode, useEffect, useState } from 'react'
import { Modal, Platform, StyleSheet, View } from 'react-native'

import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'

/** Closing time of a modal or of the payment provider's sheet. A modal that opens earlier closes with them. */
export const MODAL_GONE_MS = 500

/** A modal that hasn't opened by then was refused. */
const OPENED_MS = 1000

type Props = { label: string; height: number; onShow?: () => void; children: ReactNode }

const ignoreBack = () => undefined

/** A white box over the screen, which only the app closes. */
export const Panel = ({ label, height, onShow, children }: Props) => {
  const [isOpen, setOpen] = useState(false)
  const [isShown, setShown] = useState(false)
  // iOS refuses a modal while the payment provider's sheet is open, and React Native doesn't try again.
  const isDone = isOpen && (isShown || Platform.OS !== 'ios')
  useEffect(() => {
    if (isDone) return
    const timer = setTimeout(() => setOpen(!isOpen), isOpen ? OPENED_MS : MODAL_GONE_MS)
    return () => clearTimeout(timer)
  }, [isDone, isOpen])
  if (!isOpen) return null
  const show = () => {
    setShown(true)
    onShow?.()
  }
  return (
    <Modal animationType="fade" aria-label={label} onRequestClose={ignoreBack} onShow={show} transparent>
      <View style={styles.screen}>
        <View style={[styles.panel, { minHeight: normalize(height) }]}>{children}</View>
      </View>
    </Modal>
  )
}

const styles = StyleSheet.create({
  screen: {
    alignItems: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
    flex: 1,
    justifyContent: 'center',
    padding: normalize(24),
  },
  panel: {
    alignItems: 'center',
    alignSelf: 'stretch',
    backgroundColor: colorPalette.white,
    borderRadius: 8,
    justifyContent: 'center',
    padding: normalize(16),
  },
})
