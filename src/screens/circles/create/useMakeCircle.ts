import { openScreen } from '@/platform/navigation'
import { useCircleContext } from '@/services/contexts/CircleContext'
import type { CircleCreateRequest } from '@/services/records/social'
import { useAction } from '@/ui/forms/useAction'

/**
 * Makes the circle and goes on to its members. Whoever comes back and goes on once more changes the same circle:
 * however often they do, one circle comes of it.
 */
export const useMakeCircle = () => {
  const { newCircle, isLoading = false, createCircle, updateCircle } = useCircleContext()
  const { run, isRunning } = useAction()
  const isBusy = isLoading || isRunning

  const send = async ({ Name, ...photo }: CircleCreateRequest) => {
    if (!newCircle) await createCircle({ Name, ...photo })
    else if (photo.FilePath || Name !== newCircle.Name) await updateCircle(newCircle.Id, { Name, ...photo })
  }

  const make = (request: CircleCreateRequest) => {
    if (isBusy) return
    void run(() => send(request), {
      onDone: () => openScreen('CirclesStack', { screen: 'CreateCircleAddMemberScreen' }),
    })
  }
  return { make, isBusy, isRunning }
}
