import type { EntityType } from '@/services/records/trips'

import type { Database } from '../../frame'
import { planOf, tripsOf, wishlistOf } from './store'

/** Ids of saved offers of one kind in the wishlists and group plans of a planner. */
export const savedOffers = (db: Database, userId: string, type: EntityType) => {
  const isOwn = ({ tripId }: { tripId: string }) => tripsOf(db)[tripId]?.plannerId === userId
  const wishes = type === 'stays' ? Object.values(wishlistOf(db)).filter(isOwn) : []
  const planned = Object.values(planOf(db)).filter(item => item.entityType === type && isOwn(item))
  return {
    wished: new Set(wishes.map(({ entityId }) => entityId)),
    planned: new Set(planned.map(({ entityId }) => entityId)),
  }
}
