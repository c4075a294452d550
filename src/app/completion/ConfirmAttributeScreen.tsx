import type { NativeStackScreenProps } from '@react-navigation/native-stack'

import { confirmUserAttribute, sendUserAttributeVerificationCode, updateUserAttribute } from '@/platform/identity'
import { goBack, openScreen } from '@/platform/navigation'
import { useIsOpen } from '@/platform/useIsOpen'
import { useAuthContext } from '@/services/contexts/AuthContext'
import { CodeVerificationForm } from '@/ui/forms/CodeVerificationForm'
import { useCodeEntry } from '@/ui/forms/useCodeEntry'

import type { RootRoutes } from '../routes'
import { AuthScreen } from '../sign-in/AuthScreen'
import { BusyMark } from '../sign-in/BusyMark'
import { firstScreenOf, startWith } from './startWith'

type Props = NativeStackScreenProps<RootRoutes, 'ConfirmAttributeScreen'>

export const ConfirmAttributeScreen = ({ route }: Props) => {
  const { attributeKey, attributeValue } = route.params
  const { auth, updateAuth } = useAuthContext()
  const isOpen = useIsOpen()
  const isNewPhone = attributeKey === 'phone_number' && attributeValue !== ''
  const leave = () => (isNewPhone ? goBack() : openScreen('TabNavigator'))

  const { form, isBusy } = useCodeEntry({
    confirm: async confirmationCode => {
      await confirmUserAttribute({ userAttributeKey: attributeKey, confirmationCode })
      const next = await firstScreenOf(auth.user?.userId)
      // Somebody else may have signed in meanwhile; this address isn't theirs.
      if (!isOpen()) return
      const confirmed = { [attributeKey]: attributeValue, [`${attributeKey}_verified`]: 'true' }
      updateAuth({ userAttributes: { ...auth.userAttributes, ...confirmed } })
      startWith(next)
    },
    resend: async () => {
      if (attributeValue) {
        const { nextStep } = await updateUserAttribute({ userAttribute: { attributeKey, value: attributeValue } })
        // A changed address gets its code with the change.
        if (nextStep.updateAttributeStep !== 'DONE') return
      }
      await sendUserAttributeVerificationCode({ userAttributeKey: attributeKey })
    },
    startAgain: leave,
  })
  const label = attributeKey === 'email' ? 'Email' : 'Phone'

  return (
    <AuthScreen title="Sign Up" onBack={leave}>
      <CodeVerificationForm
        {...form}
        header={`Verify ${label}`}
        subHeader={`Verify yourself by entering the code we just sent to your ${label}. Your code will expire in 5 minutes.`}
      />
      {isBusy && <BusyMark />}
    </AuthScreen>
  )
}
