import { updatePassword } from '@/platform/identity'
import { sendWithCheck } from '@/services/utils/changes'

export const changePassword = (oldPassword: string, newPassword: string) =>
  sendWithCheck(
    () => updatePassword({ oldPassword, newPassword }),
    // Succeeds only if the new password is already set.
    async () => {
      await updatePassword({ oldPassword: newPassword, newPassword })
      return true
    },
  )
