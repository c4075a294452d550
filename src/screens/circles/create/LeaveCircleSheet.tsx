import type { RefObject } from 'react'

import { openScreen } from '@/platform/navigation'
import type { SheetRef } from '@/platform/sheet'
import { useCircleContext } from '@/services/contexts/CircleContext'
import { QuestionSheet } from '@/ui/sheets/QuestionSheet'

type Props = {
  bottomSheetModalRef: RefObject<SheetRef | null>
  /** Closes the sheet. */
  onBackdropPress: () => void
  /** A circle is being made. */
  leaveCreateCircle?: boolean
  /** People are being invited to a circle that exists. Without both, adding members to the new one is skipped. */
  leaveInviteMembers?: boolean
}

const variants = {
  creation: {
    question: 'Leave Circle creation?',
    description: 'If you leave, you will lose all your work towards creating this Circle.',
    primaryButtonText: 'Leave',
  },
  invites: {
    question: 'Cancel member invites?',
    description:
      'Leaving now will cancel any new invites, but we will save any new contacts you added to your Wenlow Contacts list.',
    primaryButtonText: 'Leave',
  },
  members: {
    question: 'Skip adding members',
    description: 'You can skip adding members to the Circle and add them at a later time.',
    primaryButtonText: 'Skip',
  },
}

/** Asks before somebody leaves what they have begun. */
export const LeaveCircleSheet = ({ bottomSheetModalRef, onBackdropPress, leaveCreateCircle, leaveInviteMembers }: Props) => {
  const { newCircle, currentCircleDetails } = useCircleContext()
  const variant = leaveCreateCircle ? 'creation' : leaveInviteMembers ? 'invites' : 'members'

  const leave = () => {
    onBackdropPress()
    if (variant === 'invites') {
      openScreen('CirclesStack', { screen: 'CircleDetails', params: { circleId: currentCircleDetails?.Id } })
      return
    }
    const isMade = variant === 'members'
    openScreen('TabNavigator', {
      screen: 'Circles',
      params: { invitesSent: isMade && newCircle?.Id, allDetails: isMade ? newCircle : undefined },
    })
  }

  return (
    <QuestionSheet
      {...variants[variant]}
      bottomSheetModalRef={bottomSheetModalRef}
      handleConfirm={leave}
      onBackdropPress={onBackdropPress}
    />
  )
}
