import { showAlert } from '@/platform/alert'
import type { PickedPlace } from '@/services/records/places'

/** Without a position there is nothing to search for: the place service no longer knows the place. */
export const isKnownPlace = ({ geometry }: PickedPlace) => {
  if (geometry) return true
  showAlert('Place not found', 'Please choose another one.')
  return false
}
