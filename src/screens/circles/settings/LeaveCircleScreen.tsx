import { openScreen } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import { useCircleContext } from '@/services/contexts/CircleContext'
import { CodeToCopy } from '@/ui/fields/CodeToCopy'
import { EditFrame } from '@/ui/forms/EditFrame'

import { EndCircle } from './EndCircle'

/** What a member may do with somebody else's circle: tell others its code, or leave it. */
export const LeaveCircleScreen: ScreenOf<{ circleId: string; id: string; name: string }> = ({ route: { params } }) => {
  const { circleId, id, name } = params
  const { circles, leaveCircle } = useCircleContext()
  const circle = circles?.Records.find(({ Id }) => Id === id)
  return (
    <EditFrame canSave={false} isRunning={false} title=" Circle Settings ">
      <CodeToCopy code={circle?.Code} copied="Circle ID is copied" label="CIRCLE ID" />
      <EndCircle
        buttonText="Leave Circle"
        description="Leaving will remove you from this circle and any active trips you are currently a part of."
        description2={'You can still access any past trips \nyou went on.'}
        onConfirm={() => leaveCircle(circleId)}
        onDone={() => openScreen('TabNavigator', { screen: 'Circles', params: { leftCircleName: name } })}
        question={'Are you sure you want to \nleave this Circle?'}
      />
    </EditFrame>
  )
}
