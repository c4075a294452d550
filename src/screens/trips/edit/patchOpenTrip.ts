import type { SelectedTrip } from '@/services/records/trips'
import type { AppStore } from '@/services/store/store'
import { setSelectedTrip } from '@/services/store/tripsSlice'

/** Lays what was saved over the open trip, unless another one has been opened meanwhile. */
export const patchOpenTrip = (store: AppStore, id: string, { setting, ...changes }: SelectedTrip) => {
  const { selectedTrip } = store.getState().trips
  if (selectedTrip.id !== id) return
  const patched = { ...selectedTrip, ...changes }
  store.dispatch(setSelectedTrip(setting ? { ...patched, setting: { ...selectedTrip.setting, ...setting } } : patched))
}
