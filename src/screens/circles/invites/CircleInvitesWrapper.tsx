import { useAuthContext } from '@/services/contexts/AuthContext'

import { CircleInvitesSheet } from './CircleInvitesSheet'
import { useCircleInvites } from './useCircleInvites'

type Props = {
  onOpen?: () => void
  /** Also called when the last invitation was answered. */
  onClose?: () => void
}

/** Shows new invitations into other people's circles, over whatever is in view. Home holds it. */
export const CircleInvitesWrapper = ({ onOpen, onClose }: Props) => {
  const { updateAuth } = useAuthContext()
  const invites = useCircleInvites()

  const tell = (listener?: () => void) => () => {
    updateAuth({ isInvitesChecked: true })
    listener?.()
  }

  return invites.length > 0 ? (
    <CircleInvitesSheet invites={invites} onClose={tell(onClose)} onOpen={tell(onOpen)} />
  ) : null
}
