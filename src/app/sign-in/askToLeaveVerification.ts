import { showAlert } from '@/platform/alert'

/** An account that isn't confirmed yet can be confirmed later, so leaving only needs a second thought. */
export const askToLeaveVerification = (onLeave: () => void) =>
  showAlert(
    'Account Verification',
    'Are you sure you do not want to complete the account verification? You can login with your credentials and proceed with the verification process again in future.',
    [
      { text: 'Yes', onPress: onLeave },
      { text: 'No', style: 'cancel' },
    ],
  )
