import { openScreen } from '@/platform/navigation'
import { useCircleContext } from '@/services/contexts/CircleContext'
import type { CircleCreateRequest } from '@/services/records/social'
import { useSave } from '@/ui/forms/useAction'

/**
 * Makes the circle and goes on to its members. Whoever comes back and goes on once more changes the same circle:
 * however often they do, one circle comes of it.
 */
export const useMakeCircle = () => {
  const { newCircle, isMaking = false, createCircle, updateCircle } = useCircleContext()
  const { save, isSaving } = useSave()
  const isSending = isMaking || isSaving

  const send = async ({ Name, ...photo }: CircleCreateRequest) => {
    if (!newCircle) await createCircle({ Name, ...photo })
    else if (photo.FilePath || Name !== newCircle.Name) await updateCircle(newCircle.Id, { Name, ...photo })
  }

  const make = (request: CircleCreateRequest) => {
    if (isSending) return
    void save(() => send(request), {
      onDone: () => openScreen('CirclesStack', { screen: 'CreateCircleAddMemberScreen' }),
    })
  }
  return { make, isSending }
}
