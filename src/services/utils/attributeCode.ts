import {
  confirmUserAttribute,
  fetchUserAttributes,
  sendUserAttributeVerificationCode,
  updateUserAttribute,
} from '@/platform/identity'

import { sendWithCheck } from './changes'

/** Attribute changes after an address or phone number was verified. */
export const provenAttribute = (name: 'email' | 'phone_number', value: string) => ({
  [name]: value,
  [`${name}_verified`]: 'true',
})

/** Requests a verification code. Without a value, it goes to the current address. */
export const attributeCode = (attributeKey: 'email' | 'phone_number', value: string) => {
  const isConfirmed = async () => {
    const known = await fetchUserAttributes()
    return known[`${attributeKey}_verified`] === 'true' && (!value || known[attributeKey] === value)
  }

  return {
    confirm: (confirmationCode: string) =>
      sendWithCheck(() => confirmUserAttribute({ userAttributeKey: attributeKey, confirmationCode }), isConfirmed),

    resend: async () => {
      if (value) {
        const { nextStep } = await updateUserAttribute({ userAttribute: { attributeKey, value } })
        // Changing an attribute sends its code.
        if (nextStep.updateAttributeStep !== 'DONE') return
      }
      await sendUserAttributeVerificationCode({ userAttributeKey: attributeKey })
    },
  }
}
