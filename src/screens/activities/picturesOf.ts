import type { ActivityProduct } from '@/services/records/activities'

/** Each picture in the first of its sizes. */
export const picturesOf = ({ images = [] }: Partial<Pick<ActivityProduct, 'images'>> = {}) =>
  images.flatMap(({ variants }) => variants[0]?.url ?? [])
