import { openScreen } from '@/platform/navigation'
import { useCircleContext } from '@/services/contexts/CircleContext'
import { LeaveSheet, type LeaveSheetProps } from '@/ui/sheets/LeaveSheet'

const words = {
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

/** Confirms leaving the circle wizard or an invitation. */
export const LeaveCircleSheet = ({ leaveCreateCircle, ...sheet }: LeaveSheetProps) => {
  const { newCircle, currentCircleDetails } = useCircleContext()
  return (
    <LeaveSheet
      {...sheet}
      // Once the circle is created, going back loses nothing.
      leaveCreateCircle={leaveCreateCircle && !newCircle}
      onLeave={unfinished => {
        if (unfinished === 'invites') {
          openScreen('CirclesStack', { screen: 'CircleDetails', params: { circleId: currentCircleDetails?.Id } })
          return
        }
        const made = unfinished === 'members' ? newCircle : undefined
        openScreen('TabNavigator', { screen: 'Circles', params: { invitesSent: made?.Id ?? false, allDetails: made } })
      }}
      words={words}
    />
  )
}
