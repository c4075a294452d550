/*
 * Turns a flat list of activity features into headed groups of texts. The category's description
 * is preferred as the group name, then its code, and getCategoryDisplayName replaces the codes it
 * knows and returns other names unchanged.
 */
import type { ActivityFeature } from '@/services/records/activities'

import { grouped } from '../grouped'

const names: Partial<Record<string, string>> = {
  FOOD_AND_DRINK: 'Food and drink',
  TRANSPORT_AMENITIES: 'Transportation amenities',
  MATERIAL: 'Material',
  TICKET: 'Ticket',
  OTHER: 'Others',
}

export const getCategoryDisplayName = (name: string) => names[name] ?? name

export const groupByCategory = (features: Partial<ActivityFeature>[] | undefined) =>
  grouped(features, ({ categoryDescription, category }) => categoryDescription || category || 'Other').map(
    ([name, items]) => ({
      heading: getCategoryDisplayName(name),
      texts: items.map(({ description, otherDescription }) => description || otherDescription || ''),
    }),
  )
