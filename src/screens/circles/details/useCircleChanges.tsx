import { useState } from 'react'

import { useIsOpen } from '@/platform/useIsOpen'
import { useCircleContext } from '@/services/contexts/CircleContext'
import type { Circle } from '@/services/records/social'
import { showFailure } from '@/services/utils/failure'
import { Icon, type IconName } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'
import { showToast } from '@/ui/toasts/showToast'

const tell = (text1: string, name: IconName, color: string) =>
  showToast({
    props: { leftIcon: () => <Icon color={color} name={name} size={normalize(16)} /> },
    text1,
    visibilityTime: 4000,
  })

export const tellInvited = () => tell('We sent your invite(s)!', 'Send', colorPalette.info[900])
const tellRemoved = () => tell('Removed contact(s) from Circle.', 'Trash', colorPalette.error[900])

/** What a circle's owner does to its members and invitations, and who is ticked for it. Each change answers whether it worked. */
export const useCircleChanges = ({ Id: circleId, Members = [], Invitations = [] }: Circle) => {
  const { deleteCircleMembers, deleteCircleInvitations, resendCircleInvitations, getCircles } = useCircleContext()
  const isOpen = useIsOpen()
  const [tickedIds, setSelectedIds] = useState<string[]>([])
  // Somebody who is ticked may leave, or answer, on their own.
  const selectedIds = tickedIds.filter(id => [...Members, ...Invitations].some(({ Id }) => Id === id))

  const change = async (send: () => Promise<unknown>, tellDone: () => void, unanswered?: string) => {
    try {
      await send()
      setSelectedIds([])
      if (isOpen()) tellDone()
      return true
    } catch (error) {
      if (isOpen()) showFailure(error, unanswered)
      // Somebody may have answered or left meanwhile: the page shows who is there.
      void getCircles().catch(() => undefined)
      return false
    }
  }

  const removeMembers = (ids: string[]) => change(() => deleteCircleMembers(circleId, ids), tellRemoved)
  const removeInvitations = (ids: string[]) => change(() => deleteCircleInvitations(circleId, ids), tellRemoved)
  const resendInvitations = (ids: string[]) =>
    change(
      () => resendCircleInvitations(ids),
      tellInvited,
      "We can't tell whether your invites were sent. You can send them again.",
    )
  const removeOne = (id: string, isInvitation: boolean) =>
    isInvitation ? removeInvitations([id]) : removeMembers([id])

  return { selectedIds, setSelectedIds, removeMembers, removeInvitations, resendInvitations, removeOne }
}
