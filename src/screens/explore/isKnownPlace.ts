import { showAlert } from '@/platform/alert'
import type { PickedPlace } from '@/services/records/places'

/** Whether anything can be searched for there. Of a place that the place service no longer knows people are told. */
export const isKnownPlace = ({ geometry }: PickedPlace) => {
  if (geometry) return true
  showAlert('Place not found', 'Please choose another one.')
  return false
}
