import { useState } from 'react'
import { ActivityIndicator, StyleSheet } from 'react-native'

import { showAlert } from '@/platform/alert'
import { confirmSignIn, signIn } from '@/platform/identity'
import { goBack } from '@/platform/navigation'
import { AsyncStorageUtils } from '@/services/storage/AsyncStorageUtils'
import { colorPalette, normalize } from '@/ui/theme'

import { AuthHeader } from './AuthHeader'
import { AuthScreen } from './AuthScreen'
import { CodeVerificationForm } from './CodeVerificationForm'
import { SIGNUP_USERNAME, signInFlow } from './signInFlow'

export const ConfirmOTPScreen = () => {
  const [code, setCode] = useState('')
  const [errorMessage, setErrorMessage] = useState('')
  const [isBusy, setBusy] = useState(false)

  const confirm = async (challengeResponse: string) => {
    setErrorMessage('')
    setBusy(true)
    try {
      const { isSignedIn, nextStep } = await confirmSignIn({ challengeResponse })
      if (isSignedIn && nextStep.signInStep === 'DONE') await AsyncStorageUtils.removeValue(SIGNUP_USERNAME)
    } catch (error) {
      setBusy(false)
      if ((error as Error).name === 'CodeMismatchException') return setErrorMessage('Incorrect code.')
      showAlert(
        'Code Verification Failed',
        'There was a problem in code verification. Please start again the verification process.',
        [{ text: 'Ok', onPress: goBack }],
      )
    }
  }

  const resend = async () => {
    setCode('')
    setErrorMessage('')
    await signIn({
      username: signInFlow.get().username,
      options: { authFlowType: 'USER_AUTH', preferredChallenge: 'SMS_OTP' },
    })
  }

  return (
    <AuthScreen>
      <AuthHeader title=" Log In " />
      <CodeVerificationForm
        code={code}
        header="Verify Phone"
        subHeader="Verify yourself by entering the code we just sent to your phone number. Your code will expire in 5 minutes."
        errorMessage={errorMessage}
        onCodeChange={setCode}
        onSubmit={confirm}
        onResend={resend}
        isSignUp={false}
      />
      {isBusy && <ActivityIndicator size="large" color={colorPalette.cyan[900]} style={styles.busy} />}
    </AuthScreen>
  )
}

const styles = StyleSheet.create({
  busy: {
    marginTop: normalize(24),
  },
})
