import type { NativeStackScreenProps } from '@react-navigation/native-stack'

import { goBack, openScreen } from '@/platform/navigation'
import { useAuthContext } from '@/services/contexts/AuthContext'
import { attributeCode, provenAttribute } from '@/services/utils/attributeCode'
import { CodeVerificationForm } from '@/ui/forms/CodeVerificationForm'
import { useCodeEntry } from '@/ui/forms/useCodeEntry'

import type { RootRoutes } from '../routes'
import { AuthScreen } from '../sign-in/AuthScreen'
import { firstScreenOf, startWith } from './startWith'

type Props = NativeStackScreenProps<RootRoutes, 'ConfirmAttributeScreen'>

export const ConfirmAttributeScreen = ({ route }: Props) => {
  const { attributeKey, attributeValue } = route.params
  const { auth, updateAuth } = useAuthContext()
  const isNewPhone = attributeKey === 'phone_number' && attributeValue !== ''
  const leave = () => (isNewPhone ? goBack() : openScreen('TabNavigator'))

  const proof = attributeCode(attributeKey, attributeValue)
  const entry = useCodeEntry({
    confirm: async code => {
      await proof.confirm(code)
      return firstScreenOf(auth.user?.userId)
    },
    onDone: next => {
      updateAuth({ userAttributes: { ...auth.userAttributes, ...provenAttribute(attributeKey, attributeValue) } })
      startWith(next)
    },
    resend: proof.resend,
    startAgain: leave,
  })
  const label = attributeKey === 'email' ? 'Email' : 'Phone'

  return (
    <AuthScreen title="Sign Up" onBack={leave}>
      <CodeVerificationForm
        {...entry}
        header={`Verify ${label}`}
        subHeader={`Verify yourself by entering the code we just sent to your ${label}. Your code will expire in 5 minutes.`}
      />
    </AuthScreen>
  )
}
