import { useEffect, useEffectEvent, useRef } from 'react'

import { useAuthContext } from '@/services/contexts/AuthContext'

import { CircleInvitesSheet } from './CircleInvitesSheet'
import { useCircleInvites } from './useCircleInvites'

type Props = {
  onOpen?: () => void
  /** Also called after the last invitation was answered. */
  onClose?: () => void
}

/** Mounted by the Home tab. */
export const CircleInvitesWrapper = ({ onOpen, onClose }: Props) => {
  const { updateAuth } = useAuthContext()
  const { invites, markSeen } = useCircleInvites()

  const open = () => {
    updateAuth({ isInvitesChecked: true })
    onOpen?.()
  }
  const close = () => {
    markSeen()
    updateAuth({ isInvitesChecked: true })
    onClose?.()
  }

  // The sheet unmounts with its last invitation, without a close event.
  const hasInvites = invites.length > 0
  const hadInvites = useRef(false)
  const end = useEffectEvent(close)
  useEffect(() => {
    if (hadInvites.current && !hasInvites) end()
    hadInvites.current = hasInvites
  }, [hasInvites])

  return hasInvites ? <CircleInvitesSheet invites={invites} onClose={close} onOpen={open} /> : null
}
