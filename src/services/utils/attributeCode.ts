import {
  confirmUserAttribute,
  fetchUserAttributes,
  sendUserAttributeVerificationCode,
  updateUserAttribute,
} from '@/platform/identity'

import { sendWithCheck } from './changes'

/** What changes in somebody's attributes when an address or a number is proven to be theirs. */
export const provenAttribute = (name: 'email' | 'phone_number', value: string) => ({
  [name]: value,
  [`${name}_verified`]: 'true',
})

/** The code that proves an e-mail address or phone number. Without a value it is the one that the account has. */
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
        // A changed address gets its code with the change.
        if (nextStep.updateAttributeStep !== 'DONE') return
      }
      await sendUserAttributeVerificationCode({ userAttributeKey: attributeKey })
    },
  }
}
