import {
  confirmUserAttribute,
  fetchUserAttributes,
  sendUserAttributeVerificationCode,
  updateUserAttribute,
} from '@/platform/identity'

import { doOnce } from './changes'

/** The code that proves an e-mail address or phone number. Without a value it is the one that the account has. */
export const attributeCode = (attributeKey: 'email' | 'phone_number', value: string) => {
  const isConfirmed = async () => {
    const known = await fetchUserAttributes()
    return known[`${attributeKey}_verified`] === 'true' && (!value || known[attributeKey] === value)
  }

  return {
    confirm: (confirmationCode: string) =>
      doOnce(() => confirmUserAttribute({ userAttributeKey: attributeKey, confirmationCode }), isConfirmed),

    resend: async () => {
      if (value) {
        const { nextStep } = await updateUserAttribute({ userAttribute: { attributeKey, value } })
        // A changed address gets its code with the change.
        if (nextStep.updateAttributeStep !== 'DONE') return
      }
      await sendUserAttributeVerificationCode({ userAttributeKey: attributeKey })
    },
  }
}
