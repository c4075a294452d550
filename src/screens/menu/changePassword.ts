import { updatePassword } from '@/platform/identity'
import { sendWithCheck } from '@/services/utils/changes'
import { isOutcomeUnknown } from '@/services/utils/failure'

/** Returns the password change of one screen, which takes its earlier attempts into account. */
export const createPasswordChange = () => {
  /** New passwords of attempts without a response, any of which may be set. */
  const unanswered = new Set<string>()

  return async (oldPassword: string, newPassword: string) => {
    // Succeeds only if the new password is already set.
    const isSet = async () => {
      await updatePassword({ oldPassword: newPassword, newPassword })
      return true
    }
    try {
      await sendWithCheck(() => updatePassword({ oldPassword, newPassword }), isSet)
    } catch (error) {
      if (isOutcomeUnknown(error)) unanswered.add(newPassword)
      // An earlier attempt that worked makes the old password a wrong one.
      else if (unanswered.has(newPassword) && (await isSet().catch(() => false))) return
      throw error
    }
  }
}
