import { showAlert } from '@/platform/alert'
import type { PickedPlace } from '@/services/records/places'

/** Whether anything can be searched for there. Tells people when the place service no longer knows the place. */
export const isKnownPlace = ({ geometry }: PickedPlace) => {
  if (geometry) return true
  showAlert('Place not found', 'Please choose another one.')
  return false
}
