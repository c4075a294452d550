/*
 * Dims the screen and centres a white box on it, without waiting for a press. `useModalOpening`
 * decides when the dialog is rendered: first after 500 ms, and on iOS again after a refused
 * attempt. There is no prop for closing, so the parent closes the box by no longer rendering it.
 */
import type { ReactNode } from 'react'
import { Modal, StyleSheet, View } from 'react-native'

import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'

import { useModalOpening } from './useModalOpening'

/**
 * `height` is a minimum before scaling; taller children stretch the box.
 */
type Props = { label: string; height: number; onShow?: () => void; children: ReactNode }

const ignoreBack = () => undefined

/** A white box over the screen, which only the app closes. */
export const Panel = ({ label, height, onShow, children }: Props) => {
  const opening = useModalOpening()
  // The children aren't mounted before the dialog opens.
  if (!opening.isOpen) return null
  const show = () => {
    // The hook has to learn of the opening: on iOS it otherwise takes the dialog as refused and
    // removes it after 1000 ms.
    opening.onShow()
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
