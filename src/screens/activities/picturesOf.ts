import type { ActivityProduct } from '@/services/records/activities'

/** The first variant of each image. */
export const picturesOf = ({ images = [] }: Partial<Pick<ActivityProduct, 'images'>> = {}) =>
  images.flatMap(({ variants }) => variants[0]?.url ?? [])
