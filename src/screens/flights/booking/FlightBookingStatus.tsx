import { Image } from 'expo-image'
import { StyleSheet, View } from 'react-native'

import plane from '@assets/marks/airplaneActive.png'
import { showAlert } from '@/platform/alert'
import { openSettings } from '@/platform/openSettings'
import { notifications } from '@/platform/permissions'
import { BookingCode, checkoutStyles, type useBookingPoll } from '@/screens/booking'
import { CHANNEL } from '@/services/utils/payments'
import { PermissionUtils } from '@/services/utils/PermissionUtils'
import { Button, LoadingSpinner, Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

type Props = Pick<
  ReturnType<typeof useBookingPoll>,
  'isBookingInProgress' | 'isBookingConfirmed' | 'isBookingFailed' | 'isBookingCancelled'
> & { code: string }

const enableNotifications = async () => {
  try {
    await PermissionUtils.checkNotificationPermission()
    if ((await notifications.request()) === 'granted') {
      return showAlert(
        'Notifications Enabled',
        'You will now receive notifications about your flight updates and travel information.',
        [{ text: 'OK' }],
      )
    }
    showAlert(
      'Permission Denied',
      'To enable notifications, please go to Settings > Notifications and allow notifications for this app.',
      // A browser has no such page.
      [
        { text: 'Cancel', style: 'cancel' },
        ...(CHANNEL === 'Web' ? [] : [{ text: 'Open Settings', onPress: () => void openSettings() }]),
      ],
    )
  } catch {
    showAlert('Error', 'Unable to request notification permission. Please try again or check your device settings.', [
      { text: 'OK' },
    ])
  }
}

/** How a flight's booking stands. */
export const FlightBookingStatus = ({ code, ...progress }: Props) => {
  const { isBookingInProgress, isBookingConfirmed, isBookingFailed, isBookingCancelled } = progress
  const isBooked = isBookingConfirmed || isBookingCancelled
  return (
    <View aria-live="polite" style={[checkoutStyles.section, styles.status]}>
      {!isBooked && !isBookingFailed ? (
        <View style={styles.row}>
          <Text h5 role="heading" style={styles.inProgress}>
            Your booking is in Progress
          </Text>
          {isBookingInProgress ? <LoadingSpinner color={colorPalette.cyan[900]} /> : null}
        </View>
      ) : null}
      {isBooked ? (
        <>
          <Text h6 style={isBookingConfirmed ? styles.confirmed : styles.canceled}>
            {isBookingConfirmed ? 'Confirmed' : 'Canceled'}
          </Text>
          <Text h4 role="heading" style={checkoutStyles.heading}>
            {isBookingConfirmed ? 'Your booking details' : 'Your Flight booking has been canceled'}
          </Text>
          {/* Companions of the trip don't get to see it. */}
          {code ? <BookingCode code={code} /> : null}
          <View style={[styles.row, styles.checkIn]}>
            <Image accessibilityLabel="" source={plane} style={styles.mark} />
            <View style={styles.texts}>
              <Text body_1 style={checkoutStyles.bold}>
                Check-in opens 24-72 hours before your flight
              </Text>
              <Text body_1>
                If you have notifications enabled, we can let you know when it&apos;s time to check-in.
              </Text>
            </View>
          </View>
          <Button onPress={() => void enableNotifications()} style={styles.enable} text="Enable Notifications" type="tertiary" />
        </>
      ) : null}
      {isBookingFailed ? (
        <Text h5 role="heading" style={checkoutStyles.heading}>
          Your booking cannot be completed.
        </Text>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  status: { gap: normalize(12) },
  row: { alignItems: 'center', flexDirection: 'row', gap: normalize(12) },
  inProgress: { color: colorPalette.cyan[900], flexShrink: 1, fontWeight: '700' },
  confirmed: { color: colorPalette.success[800], fontWeight: '700' },
  canceled: { color: colorPalette.error[900], fontWeight: '700' },
  checkIn: { borderColor: colorPalette.black[300], borderRadius: 10, borderWidth: 1, padding: normalize(14) },
  mark: { height: normalize(32), width: normalize(32) },
  texts: { flex: 1, gap: normalize(4) },
  enable: { alignSelf: 'center' },
})
