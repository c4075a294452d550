import documentLike from '@assets/marks/document-like-filled.png'
import { Image } from 'expo-image'

import { tripsApi } from '@/services/api/tripsApi'
import { removeItemFromLocalGroupPlan } from '@/services/store/localMarks'
import { store } from '@/services/store/store'
import { showNotSaved } from '@/services/utils/failure'
import { Text } from '@/ui'
import { hideToast, SUCCESS_BACKGROUND, showToast } from '@/ui/toasts/showToast'

type SavedStay = {
  /** Id of the new plan item; without it there is no undo. */
  planItemId: string | undefined
  entityId: string
  onUndone: () => void
}

/** Shows the "Saved to plan!" toast with its undo, which also works after the wishlist tab has unmounted. */
export const offerUndo = ({ planItemId, entityId, onUndone }: SavedStay) => {
  let isShown = true
  let isRunning = false

  const undo = async (id: string) => {
    if (isRunning) return
    isRunning = true
    const { error } = await store.dispatch(tripsApi.endpoints.deleteTripPlan.initiate(id))
    isRunning = false
    if (error) return showNotSaved(error)
    removeItemFromLocalGroupPlan(entityId)
    if (isShown) hideToast()
    onUndone()
  }

  showToast({
    visibilityTime: 5000,
    text1: 'Saved to plan!',
    onHide: () => {
      isShown = false
    },
    props: {
      backgroundColor: SUCCESS_BACKGROUND,
      leftIcon: () => <Image source={documentLike} style={{ height: 24, width: 24 }} />,
      rightSide: planItemId
        ? () => (
            <Text body_1 onPress={() => void undo(planItemId)} style={{ color: '#666', fontWeight: '600' }}>
              Undo
            </Text>
          )
        : undefined,
    },
  })
}
