import { updatePassword } from '@/platform/identity'
import { onSignOut } from '@/platform/session'
import { sendWithCheck } from '@/services/utils/changes'
import { isOutcomeUnknown, nameOf } from '@/services/utils/failure'

/** What was sent without ever being answered. It may have become the password. */
let maybeCurrent: string | undefined
onSignOut(() => (maybeCurrent = undefined))

const change = (oldPassword: string, newPassword: string) =>
  sendWithCheck(
    () => updatePassword({ oldPassword, newPassword }),
    // Only where the new password is set already does it pass for the old one.
    async () => {
      await updatePassword({ oldPassword: newPassword, newPassword })
      return true
    },
  )

export const changePassword = async (oldPassword: string, newPassword: string) => {
  try {
    await change(oldPassword, newPassword).catch(error => {
      // Whoever tries again after a lost answer gives the password that was right before.
      if (maybeCurrent === undefined || nameOf(error) !== 'NotAuthorizedException') throw error
      return change(maybeCurrent, newPassword)
    })
    maybeCurrent = undefined
  } catch (error) {
    if (isOutcomeUnknown(error)) maybeCurrent = newPassword
    throw error
  }
}
