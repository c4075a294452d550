import { type ReactNode, useEffect, useState } from 'react'
import { Modal, StyleSheet, View } from 'react-native'

import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'

/** Closing time of a modal or of the payment provider's sheet. A modal that opens earlier closes with them. */
export const MODAL_GONE_MS = 500

type Props = { label: string; height: number; children: ReactNode }

const ignoreBack = () => undefined

/** A white box over the screen, which only the app closes. */
export const Panel = ({ label, height, children }: Props) => {
  const [isVisible, setVisible] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setVisible(true), MODAL_GONE_MS)
    return () => clearTimeout(timer)
  }, [])
  if (!isVisible) return null
  return (
    <Modal animationType="fade" aria-label={label} onRequestClose={ignoreBack} transparent>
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
