import type { Backend } from '../../frame'
import { settingsOf } from './notify'
import { faceOf } from './profiles'

interface Letter {
  kind: 'circle-invite' | 'trip-invite'
  /** Recipients without an address are looked up by user id. */
  to: { userId?: string | null; email: string; phone: string }
  /** User id of the sender. */
  by: string
  /** "join the Circle “Friends”" */
  deed: string
  /** Personal message of the sender. */
  message: string
}

/** Sends the invitation by e-mail or text message, unless the recipient has disabled them. */
export const writeInvitation = (
  backend: Backend,
  { kind, to: { userId, email, phone }, by, deed, message }: Letter,
) => {
  const to = email || phone || (userId && backend.findPerson(userId)?.email)
  if (!to || (userId && settingsOf(backend.db)[userId]?.IsAllEmailEnabled === false)) return
  const text = `${faceOf(backend, by).Name} invites you to ${deed} on Wenlow.\n\n${message}`.trim()
  backend.sendMessage({ to, kind, text })
}
