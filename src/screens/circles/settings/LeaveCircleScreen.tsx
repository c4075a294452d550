/*
 * Shows a circle's code to a member and lets them leave the circle. It borrows the frame of the
 * owner's settings but has nothing to save, so saving is switched off for good. After a successful
 * request it opens the Circles tab with the circle's name, from which the tab makes its toast.
 */
import { openScreen } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import { useCircleContext } from '@/services/contexts/CircleContext'
import { isAndroid } from '@/services/utils/device'
import { EditFrame } from '@/ui/forms/EditFrame'
import { normalize } from '@/ui/theme'

import { CircleCode } from './CircleCode'
import { EndCircle } from './EndCircle'

/** The settings of a circle that the user doesn't own. */
export const LeaveCircleScreen: ScreenOf<{ circleId: string; id: string; name: string }> = ({ route: { params } }) => {
  // Two ids with separate uses: `id` finds the record in the loaded list, and `circleId` goes into
  // the request to leave. Callers have to pass both.
  const { circleId, id, name } = params
  const { circles, leaveCircle } = useCircleContext()
  return (
    <EditFrame canSave={false} isRunning={false} title=" Circle Settings ">
      <CircleCode code={circles?.Records.find(({ Id }) => Id === id)?.Code} />
      <EndCircle
        buttonText="Leave Circle"
        description="Leaving will remove you from this circle and any active trips you are currently a part of."
        description2={'You can still access any past trips \nyou went on.'}
        onConfirm={() => leaveCircle(circleId)}
        onDone={() => openScreen('TabNavigator', { screen: 'Circles', params: { leftCircleName: name } })}
        question={'Are you sure you want to \nleave this Circle?'}
        snapPoints={[normalize(isAndroid ? 350 : 390)]}
      />
    </EditFrame>
  )
}
