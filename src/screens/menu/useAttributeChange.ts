import { showAlert } from '@/platform/alert'
import { updateUserAttribute } from '@/platform/identity'
import { goBack, openScreen } from '@/platform/navigation'
import { captureSession, createSessionGuard } from '@/platform/session'
import { useScreenActiveCheck } from '@/platform/useScreenActiveCheck'
import { ProfileService } from '@/services/api/ProfileService'
import { useAuthContext } from '@/services/contexts/AuthContext'
import { useProfileContext } from '@/services/contexts/ProfileContext'
import { provenAttribute } from '@/services/utils/attributeCode'
import { isOutcomeUnknown, SOMETHING_WENT_WRONG, showFailure } from '@/services/utils/failure'

export type AttributeName = 'email' | 'phone_number'

type TakeStep = ReturnType<typeof createSessionGuard>

const attributes = {
  email: {
    taken: 'An account with this email already exists.',
    isTaken: async (Email: string) => (await ProfileService.checkEmailExists({ Email })).Exists,
    toProfile: (email: string) => ({ email }),
  },
  phone_number: {
    taken: 'An account with this phone number already exists.',
    isTaken: async (Phone: string) => (await ProfileService.checkPhoneExists({ Phone })).Exists,
    toProfile: (phoneNumber: string) => ({ phoneNumber }),
  },
}

/** Copies a confirmed email address or phone number to the profile and the auth state. */
export const useSaveConfirmed = (name: AttributeName) => {
  const { auth, updateAuth } = useAuthContext()
  const { updateProfile } = useProfileContext()
  const isOpen = useScreenActiveCheck()
  return async (value: string, takeStep: TakeStep) => {
    const isSameSession = captureSession()
    try {
      await takeStep(() => updateProfile(attributes[name].toProfile(value)))
    } catch (error) {
      // The screen itself reports failures only while it is open.
      if (!isOpen() && isSameSession()) showFailure(error)
      throw error
    }
    await takeStep(() => updateAuth({ userAttributes: { ...auth.userAttributes, ...provenAttribute(name, value) } }))
  }
}

/** Repeating the request after a lost response is safe: the service sends the same code again. */
const changeAttribute = async (attributeKey: AttributeName, value: string, takeStep: TakeStep) => {
  const send = () => takeStep(() => updateUserAttribute({ userAttribute: { attributeKey, value } }))
  const { nextStep } = await send().catch(error => {
    if (isOutcomeUnknown(error)) return send()
    throw error
  })
  return nextStep.updateAttributeStep
}

/** Submission of a new email address or phone number. */
export const useAttributeChange = (name: AttributeName) => {
  const saveConfirmed = useSaveConfirmed(name)

  const change = async (value: string) => {
    const takeStep = createSessionGuard()
    if (await attributes[name].isTaken(value)) return () => showAlert(attributes[name].taken)
    if ((await changeAttribute(name, value, takeStep)) === 'CONFIRM_ATTRIBUTE_WITH_CODE') {
      const params = { attributeName: name, attributeValue: value }
      return () => openScreen('MenuStack', { screen: 'VerifyEmailOrPhoneScreen', params })
    }
    await saveConfirmed(value, takeStep)
    return goBack
  }

  return {
    change,
    onDone: (goOn: () => void) => goOn(),
    onFailure: () => showAlert(SOMETHING_WENT_WRONG),
  }
}
