/*
 * Stores an offer in a trip's group plan, at most one item per entity type and id. It does not
 * check permissions, so callers must do that first.
 */
import { randomUUID } from 'node:crypto'

import type { Backend } from '../../frame'
import { planOf, planOn, type StoredPlanItem } from './store'

type Offer = Pick<StoredPlanItem, 'entityType' | 'entityId' | 'entityInfo'>

/** Saving an offer again updates its dates and price. */
export const savePlanItem = (backend: Backend, tripId: string, offer: Offer) => {
  const items = planOf(backend.db)
  const earlier = planOn(backend.db, tripId).find(
    item => item.entityType === offer.entityType && item.entityId === offer.entityId,
  )
  // Changes the stored object in place, so its id, tripId and createdAt survive and links to the
  // item keep working. isNew tells the caller which of the two cases happened.
  if (earlier) return { item: Object.assign(earlier, offer), isNew: false }
  const id = randomUUID()
  const item: StoredPlanItem = { ...offer, id, tripId, createdAt: backend.now().toISOString() }
  items[id] = item
  return { item, isNew: true }
}
