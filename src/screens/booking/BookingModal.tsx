import { type ReactNode, useEffect, useState } from 'react'
import { Modal, StyleSheet, View } from 'react-native'

import { LoadingSpinner, Text } from '@/ui'
import { Icon } from '@/ui/icon/Icon'
import type { TextProps } from '@/ui/text/Text'
import { colorPalette, normalize } from '@/ui/theme'

/** Closing time of the provider's sheet and of these panels. A modal that opens earlier closes with them. */
export const MODAL_GONE_MS = 500

type PanelProps = { label: string; children: ReactNode }

const ignoreBack = () => undefined

const Panel = ({ label, children }: PanelProps) => {
  const [isVisible, setVisible] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setVisible(true), MODAL_GONE_MS)
    return () => clearTimeout(timer)
  }, [])
  if (!isVisible) return null
  return (
    <Modal animationType="fade" aria-label={label} onRequestClose={ignoreBack} transparent>
      <View style={styles.screen}>
        <View style={styles.panel}>{children}</View>
      </View>
    </Modal>
  )
}

const Line = (props: TextProps) => <Text aria-live="polite" h5 role="alert" {...props} />

type Props = { isModalVisible?: boolean; isErrorModalVisible?: boolean }

/** Shows the progress or the failure of a payment; only its flags close it. */
export const BookingModal = ({ isModalVisible = false, isErrorModalVisible = false }: Props) => (
  <>
    {isModalVisible ? (
      <Panel label="Booking">
        <LoadingSpinner color={colorPalette.cyan[900]} />
        <View style={styles.words}>
          <Line style={styles.bold}>Hang tight!</Line>
          <Line style={styles.bold}>We&apos;re booking your selection</Line>
        </View>
      </Panel>
    ) : null}
    {isErrorModalVisible ? (
      <Panel label="Payment failed">
        <Icon color={colorPalette.error[900]} name="AlertCircle" size={48} />
        <Line style={[styles.bold, styles.title]}>Your Payment Failed</Line>
        <Line style={styles.quiet}>Please try again</Line>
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
