import plane from '@assets/marks/airplaneActive.png'
import { Image } from 'expo-image'
import { StyleSheet, View } from 'react-native'

import { showAlert } from '@/platform/alert'
import { openAppSettings } from '@/platform/openAppSettings'
import { notifications } from '@/platform/permissions'
import { BookingConfirmation, type BookingProgress, checkoutStyles } from '@/screens/booking'
import { PermissionUtils } from '@/services/utils/PermissionUtils'
import { CHANNEL } from '@/services/utils/payments'
import { Button, Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

type Props = BookingProgress & { code: string }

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
      // Browsers have no settings page to open.
      [
        { text: 'Cancel', style: 'cancel' },
        ...(CHANNEL === 'Web' ? [] : [{ text: 'Open Settings', onPress: () => void openAppSettings() }]),
      ],
    )
  } catch {
    showAlert('Error', 'Unable to request notification permission. Please try again or check your device settings.', [
      { text: 'OK' },
    ])
  }
}

const titles = { confirmed: 'Your booking details', cancelled: 'Your Flight booking has been canceled' }

export const FlightBookingStatus = (props: Props) => (
  <BookingConfirmation
    {...props}
    below={props.isOwnBooking && !props.isBookingFailed ? <CheckIn /> : null}
    titles={titles}
  />
)

const CheckIn = () => (
  <>
    <View style={styles.checkIn}>
      <Image source={plane} style={styles.mark} />
      <View style={styles.texts}>
        <Text body_1 style={checkoutStyles.bold}>
          Check-in opens 24-72 hours before your flight
        </Text>
        <Text body_1>If you have notifications enabled, we can let you know when it&apos;s time to check-in.</Text>
      </View>
    </View>
    <Button
      onPress={() => void enableNotifications()}
      style={styles.enable}
      text="Enable Notifications"
      type="tertiary"
    />
  </>
)

const styles = StyleSheet.create({
  checkIn: {
    alignItems: 'center',
    borderColor: colorPalette.black[300],
    borderRadius: 10,
    borderWidth: 1,
    flexDirection: 'row',
    gap: normalize(12),
    padding: normalize(14),
  },
  mark: { height: normalize(32), width: normalize(32) },
  texts: { flex: 1, gap: normalize(4) },
  enable: { alignSelf: 'center' },
})
