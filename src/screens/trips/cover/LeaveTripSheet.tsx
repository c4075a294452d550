import { openScreen } from '@/platform/navigation'
import { useCircleContext } from '@/services/contexts/CircleContext'
import { LeaveSheet, type LeaveSheetProps } from '@/ui/sheets/LeaveSheet'

const words = {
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

export const LeaveTripSheet = (sheet: LeaveSheetProps) => {
  const { currentCircleDetails } = useCircleContext()
  return (
    <LeaveSheet
      {...sheet}
      onLeave={unfinished => {
        if (unfinished !== 'invites') openScreen('TabNavigator', { screen: 'Trips' })
        else if (currentCircleDetails) {
          openScreen('CirclesStack', { screen: 'CircleDetails', params: { circleId: currentCircleDetails.Id } })
        } else openScreen('TabNavigator', { screen: 'Circles' })
      }}
      words={words}
    />
  )
}
