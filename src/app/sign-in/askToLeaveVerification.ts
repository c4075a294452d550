import { showAlert } from '@/platform/alert'

export const askToLeaveVerification = (onLeave: () => void) =>
  showAlert(
    'Account Verification',
    'Are you sure you do not want to complete the account verification? You can login with your credentials and proceed with the verification process again in future.',
    [
      { text: 'Yes', onPress: onLeave },
      { text: 'No', style: 'cancel' },
    ],
  )
