import { updatePassword } from '@/platform/identity'
import { onSignOut } from '@/platform/session'
import { sendWithCheck } from '@/services/utils/changes'
import { isOutcomeUnknown, nameOf } from '@/services/utils/failure'

/** The new password of a request without a response: it may be valid already. */
let possiblyCurrent: string | undefined
onSignOut(() => (possiblyCurrent = undefined))

const change = (oldPassword: string, newPassword: string) =>
  sendWithCheck(
    () => updatePassword({ oldPassword, newPassword }),
    // Succeeds only if the new password is already set.
    async () => {
      await updatePassword({ oldPassword: newPassword, newPassword })
      return true
    },
  )

export const changePassword = async (oldPassword: string, newPassword: string) => {
  try {
    await change(oldPassword, newPassword).catch(error => {
      // After a lost response the user enters the previous password again.
      if (possiblyCurrent === undefined || nameOf(error) !== 'NotAuthorizedException') throw error
      return change(possiblyCurrent, newPassword)
    })
    possiblyCurrent = undefined
  } catch (error) {
    if (isOutcomeUnknown(error)) possiblyCurrent = newPassword
    throw error
  }
}
