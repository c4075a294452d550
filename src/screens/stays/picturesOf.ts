import type { HotelResult } from '@/services/records/hotels'

const MOST_PICTURES = 10

/** The pictures of a hotel's card: `hotelImages` if there are several, else the default one. */
export const picturesOf = ({ DefaultImage, hotelImages = [] }: Partial<HotelResult>) => {
  if (hotelImages.length > 1) return hotelImages.slice(0, MOST_PICTURES)
  return DefaultImage?.FullSize ? [DefaultImage.FullSize] : []
}
