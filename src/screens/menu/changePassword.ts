import { updatePassword } from '@/platform/identity'
import { doOnce } from '@/services/utils/failure'

export const changePassword = (oldPassword: string, newPassword: string) =>
  doOnce(
    () => updatePassword({ oldPassword, newPassword }),
    // Only where the new password is set already does it pass for the old one.
    async () => {
      await updatePassword({ oldPassword: newPassword, newPassword })
      return true
    },
  )
