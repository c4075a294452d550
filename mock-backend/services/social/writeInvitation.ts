import type { Backend } from '../../frame'
import { settingsOf } from './notify'
import { faceOf } from './profiles'

interface Letter {
  kind: 'circle-invite' | 'trip-invite'
  /** Whoever has no address of their own here is found by the user id. */
  to: { userId?: string | null; email: string; phone: string }
  /** User id of the person who invites. */
  by: string
  /** "join the Circle “Friends”" */
  deed: string
  /** In the inviter's own words. */
  message: string
}

/** Invites somebody by e-mail or text message, unless they have turned that off. */
export const writeInvitation = (
  backend: Backend,
  { kind, to: { userId, email, phone }, by, deed, message }: Letter,
) => {
  const to = email || phone || (userId && backend.findPerson(userId)?.email)
  if (!to || (userId && settingsOf(backend.db)[userId]?.IsAllEmailEnabled === false)) return
  const text = `${faceOf(backend, by).Name} invites you to ${deed} on Wenlow.\n\n${message}`.trim()
  backend.sendMessage({ to, kind, text })
}
