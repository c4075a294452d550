import { StyleSheet, View } from 'react-native'

import { LoadingSpinner, Text } from '@/ui'
import { Icon } from '@/ui/icon/Icon'
import { Panel } from '@/ui/popups/Panel'
import type { TextProps } from '@/ui/text/Text'
import { colorPalette, normalize } from '@/ui/theme'

const Line = (props: TextProps) => <Text aria-live="polite" h5 role="alert" {...props} />

type Props = { isModalVisible?: boolean; isErrorModalVisible?: boolean; didShowError?: () => void }

/** Shows the progress or the failure of a payment; only its flags close it. */
export const BookingModal = ({ isModalVisible = false, isErrorModalVisible = false, didShowError }: Props) => (
  <>
    {isModalVisible ? (
      <Panel height={160} label="Booking">
        <LoadingSpinner color={colorPalette.cyan[900]} />
        <View style={styles.words}>
          <Line style={styles.bold}>Hang tight!</Line>
          <Line style={styles.bold}>We&apos;re booking your selection</Line>
        </View>
      </Panel>
    ) : null}
    {isErrorModalVisible ? (
      <Panel height={160} label="Payment failed" onShow={didShowError}>
        <Icon color={colorPalette.error[900]} name="AlertCircle" size={48} />
        <Line style={[styles.bold, styles.title]}>Your Payment Failed</Line>
        <Line style={styles.quiet}>Please try again</Line>
      </Panel>
    ) : null}
  </>
)

const styles = StyleSheet.create({
  words: { alignItems: 'center', marginTop: 30 },
  bold: { fontWeight: '700', textAlign: 'center' },
  title: { marginTop: normalize(8) },
  quiet: { color: colorPalette.black[500], textAlign: 'center' },
})
