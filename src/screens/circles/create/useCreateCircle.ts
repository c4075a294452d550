import { openScreen } from '@/platform/navigation'
import { useCircleContext } from '@/services/contexts/CircleContext'
import type { CircleCreateRequest } from '@/services/records/social'
import { useSave } from '@/ui/forms/useAction'

/** Creates the circle and opens the next step. After going back, another press updates the same circle. */
export const useCreateCircle = () => {
  const { newCircle, isCreating = false, createCircle, updateCircle } = useCircleContext()
  const { save, isSaving } = useSave()
  const isSending = isCreating || isSaving

  const send = async ({ Name, ...photo }: CircleCreateRequest) => {
    if (!newCircle) await createCircle({ Name, ...photo })
    else if (photo.FilePath || Name !== newCircle.Name) await updateCircle(newCircle.Id, { Name, ...photo })
  }

  const create = (request: CircleCreateRequest) => {
    if (isSending) return
    void save(() => send(request), {
      onDone: () => openScreen('CirclesStack', { screen: 'CreateCircleAddMemberScreen' }),
    })
  }
  return { create, isSending }
}
