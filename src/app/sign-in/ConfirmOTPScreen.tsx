import { confirmSignIn } from '@/platform/identity'
import { goBack } from '@/platform/navigation'
import { AsyncStorageUtils } from '@/services/storage/AsyncStorageUtils'
import { CodeVerificationForm } from '@/ui/forms/CodeVerificationForm'
import { untilReplaced } from '@/ui/forms/useAction'
import { useCodeEntry } from '@/ui/forms/useCodeEntry'

import { AuthScreen } from './AuthScreen'
import { requestCode } from './logIn'
import { SIGNUP_USERNAME } from './pendingSignUp'
import { signInFlow } from './signInFlow'

export const ConfirmOTPScreen = () => {
  const entry = useCodeEntry({
    confirm: async challengeResponse => {
      const { isSignedIn, nextStep } = await confirmSignIn({ challengeResponse })
      if (!isSignedIn || nextStep.signInStep !== 'DONE') return
      await AsyncStorageUtils.removeValue(SIGNUP_USERNAME)
      await untilReplaced()
    },
    resend: async () => void (await requestCode(signInFlow.get().username)),
    startAgain: goBack,
  })

  return (
    <AuthScreen title=" Log In ">
      <CodeVerificationForm
        {...entry}
        header="Verify Phone"
        subHeader="Verify yourself by entering the code we just sent to your phone number. Your code will expire in 5 minutes."
        isSignUp={false}
      />
    </AuthScreen>
  )
}
