import type { RefObject } from 'react'

import { openScreen } from '@/platform/navigation'
import type { SheetRef } from '@/platform/sheet'
import { useCircleContext } from '@/services/contexts/CircleContext'
import { QuestionSheet } from '@/ui/sheets/QuestionSheet'

type Props = {
  bottomSheetModalRef: RefObject<SheetRef | null>
  /** Runs before the screens close. */
  onBackdropPress: () => void
  /** A trip is being made. */
  leaveCreateCircle?: boolean
  /** Members are being invited. Without both, adding members is skipped. */
  leaveInviteMembers?: boolean
}

const variants = {
  creation: {
    question: 'Leave Trip Creation?',
    description: 'If you leave, you will lose all your work towards creating this Trip.',
    primaryButtonText: 'Leave',
  },
  invites: {
    question: 'Cancel Member invites?',
    description:
      'Leaving now will cancel any new invites, but we will save any new contacts you added to your Wenlow Contacts list.',
    primaryButtonText: 'Leave',
  },
  members: {
    question: 'Skip Adding Members',
    description: 'You can skip adding members to the circle and  continue later.',
    primaryButtonText: 'Skip',
  },
}

/** Asks before somebody leaves what they have begun. */
export const LeaveTripSheet = ({ bottomSheetModalRef, onBackdropPress, leaveCreateCircle, leaveInviteMembers }: Props) => {
  const { currentCircleDetails } = useCircleContext()
  const variant = leaveCreateCircle ? 'creation' : leaveInviteMembers ? 'invites' : 'members'

  const leave = () => {
    onBackdropPress()
    if (variant !== 'invites') openScreen('TabNavigator', { screen: 'Trips' })
    else if (currentCircleDetails) {
      openScreen('CirclesStack', { screen: 'CircleDetails', params: { circleId: currentCircleDetails.Id } })
    } else openScreen('TabNavigator', { screen: 'Circles' })
  }

  return (
    <QuestionSheet
      {...variants[variant]}
      bottomSheetModalRef={bottomSheetModalRef}
      handleConfirm={leave}
      onBackdropPress={() => bottomSheetModalRef.current?.dismiss()}
    />
  )
}
