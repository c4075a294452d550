import { type ReactNode, useEffect, useState } from 'react'
import { Modal, StyleSheet, View } from 'react-native'

import { LoadingSpinner, Text } from '@/ui'
import { Icon } from '@/ui/icon/Icon'
import { colorPalette, normalize } from '@/ui/theme'

/** How long the provider's sheet, or one of these panels, takes to close. What opens over it until then goes with it. */
export const MODAL_GONE_MS = 500

type PanelProps = { label: string; children: ReactNode }

const stay = () => undefined

const Panel = ({ label, children }: PanelProps) => {
  const [isFree, setFree] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setFree(true), MODAL_GONE_MS)
    return () => clearTimeout(timer)
  }, [])
  if (!isFree) return null
  return (
    <Modal animationType="fade" aria-label={label} onRequestClose={stay} transparent>
      <View style={styles.screen}>
        <View aria-live="polite" style={styles.panel}>
          {children}
        </View>
      </View>
    </Modal>
  )
}

type Props = { isModalVisible?: boolean; isErrorModalVisible?: boolean }

/** Says how a payment goes. Nothing in it can be pressed: it goes by itself. */
export const BookingModal = ({ isModalVisible = false, isErrorModalVisible = false }: Props) => (
  <>
    {isModalVisible ? (
      <Panel label="Booking">
        <LoadingSpinner color={colorPalette.cyan[900]} />
        <View style={styles.words}>
          <Text h5 style={styles.bold}>
            Hang tight!
          </Text>
          <Text h5 style={styles.bold}>
            We&apos;re booking your selection
          </Text>
        </View>
      </Panel>
    ) : null}
    {isErrorModalVisible ? (
      <Panel label="Payment failed">
        <Icon color={colorPalette.error[900]} name="AlertCircle" size={48} />
        <Text h5 style={[styles.bold, styles.title]}>
          Your Payment Failed
        </Text>
        <Text h5 style={styles.quiet}>
          Please try again
        </Text>
      </Panel>
    ) : null}
  </>
)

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
    height: normalize(160),
    justifyContent: 'center',
    paddingHorizontal: normalize(16),
  },
  words: { alignItems: 'center', marginTop: 30 },
  bold: { fontWeight: '700', textAlign: 'center' },
  title: { marginTop: normalize(8) },
  quiet: { color: colorPalette.black[500], textAlign: 'center' },
})
