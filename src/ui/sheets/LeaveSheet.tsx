import type { RefObject } from 'react'

import type { SheetRef } from '@/platform/sheet'
import { hasNotch, isAndroid } from '@/services/utils/device'

import { HalfDimmedBackdrop } from './DimmedBackdrop'
import { QuestionSheet } from './QuestionSheet'

type Unfinished = 'creation' | 'invites' | 'members'

export type LeaveSheetProps = {
  bottomSheetModalRef: RefObject<SheetRef | null>
  leaveCreateCircle?: boolean
  /** Without either flag the sheet offers to skip adding members. */
  leaveInviteMembers?: boolean
}

type Props = LeaveSheetProps & {
  words: Record<Unfinished, { question: string; description: string; primaryButtonText: string }>
  onLeave: (unfinished: Unfinished) => void
}

/** Not scaled. */
const HEIGHT = isAndroid ? (hasNotch ? 310 : 300) : hasNotch ? 330 : 310

/** Confirms leaving an unfinished wizard. */
export const LeaveSheet = ({ leaveCreateCircle, leaveInviteMembers, words, onLeave, ...sheet }: Props) => {
  const unfinished = leaveCreateCircle ? 'creation' : leaveInviteMembers ? 'invites' : 'members'
  return (
    <QuestionSheet
      {...sheet}
      {...words[unfinished]}
      backdropComponent={HalfDimmedBackdrop}
      handleConfirm={() => {
        sheet.bottomSheetModalRef.current?.dismiss()
        onLeave(unfinished)
      }}
      snapPoints={[HEIGHT + (unfinished === 'invites' ? 20 : 0)]}
    />
  )
}
