import type { RefObject } from 'react'

import type { SheetRef } from '@/platform/sheet'

import { QuestionSheet } from './QuestionSheet'

/** What people leave: making something, inviting others to it, or adding members to what they have just made. */
type Unfinished = 'creation' | 'invites' | 'members'

export type LeaveSheetProps = {
  bottomSheetModalRef: RefObject<SheetRef | null>
  /** Something is being made. */
  leaveCreateCircle?: boolean
  /** People are being invited. Without both, adding members is skipped. */
  leaveInviteMembers?: boolean
}

type Props = LeaveSheetProps & {
  words: Record<Unfinished, { question: string; description: string; primaryButtonText: string }>
  onLeave: (unfinished: Unfinished) => void
}

/** Asks before somebody leaves what they have begun. */
export const LeaveSheet = ({ leaveCreateCircle, leaveInviteMembers, words, onLeave, ...sheet }: Props) => {
  const unfinished = leaveCreateCircle ? 'creation' : leaveInviteMembers ? 'invites' : 'members'
  return (
    <QuestionSheet
      {...sheet}
      {...words[unfinished]}
      handleConfirm={() => {
        sheet.bottomSheetModalRef.current?.dismiss()
        onLeave(unfinished)
      }}
    />
  )
}
