import type { ActivityFeature } from '@/services/records/activities'

import { grouped } from '../grouped'

/** Groups by category, sorted by heading. */
export const groupByCategory = (features: Partial<ActivityFeature>[] | undefined) =>
  grouped(features, ({ category }) => category || 'OTHER')
    .map(([, items]) => ({
      heading: items[0]?.categoryDescription || 'Other',
      texts: items.map(
        ({ otherDescription, typeDescription, categoryDescription }) =>
          otherDescription || typeDescription || categoryDescription || '',
      ),
    }))
    .sort((one, other) => one.heading.localeCompare(other.heading))
