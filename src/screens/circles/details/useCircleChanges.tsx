/*
 * Sends the owner's removals and repeated invitations and reports their outcome as toasts. The
 * public functions differ in the request and the message, and share the rest in change, which runs
 * them through save. Success empties the selection; a failure keeps it, so the same choice can be
 * sent again.
 */
import { useState } from 'react'

import { useCircleContext } from '@/services/contexts/CircleContext'
import type { Circle } from '@/services/records/social'
import { showFailure } from '@/services/utils/failure'
import { useSave } from '@/ui/forms/useAction'
import { Icon, type IconName } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'
import { showToast } from '@/ui/toasts/showToast'

const showCircleToast = (text1: string, name: IconName, color: string, bottomOffset: number) =>
  showToast({
    bottomOffset,
    props: { leftIcon: () => <Icon color={color} name={name} size={normalize(16)} /> },
    text1,
    visibilityTime: 4000,
  })

export const showInvited = (bottomOffset: number) =>
  showCircleToast('We sent your invite(s)!', 'Send', colorPalette.info[900], bottomOffset)
const showRemoved = (bottomOffset: number) =>
  showCircleToast('Removed contact(s) from Circle.', 'Trash', colorPalette.error[900], bottomOffset)

/** The owner's changes of members and invitations, and their selection; each resolves to true on success. */
export const useCircleChanges = ({ Id: circleId, Members = [], Invitations = [] }: Circle, toastBottom: number) => {
  const { deleteCircleMembers, deleteCircleInvitations, resendCircleInvitations, getCircles } = useCircleContext()
  const { save, isSaving } = useSave()
  // The raw ticks, which may include ids that are gone. If a and b are ticked and b leaves the
  // circle, selectedIds holds just a, and no request built from it names b.
  const [tickedIds, setSelectedIds] = useState<string[]>([])
  // Selected members may leave, and invitations be answered, meanwhile.
  const selectedIds = tickedIds.filter(id => [...Members, ...Invitations].some(({ Id }) => Id === id))

  // The unanswered text goes to showFailure and is given for resending alone, where a repeated
  // request could mean a second invite.
  const change = (send: () => Promise<unknown>, showDone: (bottomOffset: number) => void, unanswered?: string) =>
    save(send, {
      onDone: () => {
        setSelectedIds([])
        showDone(toastBottom)
      },
      // The error is shown first, and a failure of the reload is swallowed, so the owner doesn't
      // get a second message or an unhandled rejection.
      onFailure: error => {
        showFailure(error, unanswered)
        // The failure may come from a stale list.
        void getCircles().catch(() => undefined)
      },
    })

  const removeMembers = (ids: string[]) => change(() => deleteCircleMembers(circleId, ids), showRemoved)
  const removeInvitations = (ids: string[]) => change(() => deleteCircleInvitations(circleId, ids), showRemoved)
  const resendInvitations = (ids: string[]) =>
    change(
      () => resendCircleInvitations(ids),
      showInvited,
      "We can't tell whether your invites were sent. You can send them again.",
    )
  // The flag must match the id, because members and invitations are deleted by different requests.
  const removeOne = (id: string, isInvitation: boolean) =>
    isInvitation ? removeInvitations([id]) : removeMembers([id])

  return {
    selectedIds,
    setSelectedIds,
    isChanging: isSaving,
    removeMembers,
    removeInvitations,
    resendInvitations,
    removeOne,
  }
}
