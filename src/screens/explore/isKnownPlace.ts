import { showAlert } from '@/platform/alert'
import type { PickedPlace } from '@/services/records/places'

/** Refuses a place without a position: the place service has no details for it. */
export const isKnownPlace = ({ geometry }: PickedPlace) => {
  if (geometry) return true
  showAlert('Place not found', 'Please choose another one.')
  return false
}
