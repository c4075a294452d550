import type { HotelResult } from '@/services/records/hotels'

const MOST_PICTURES = 10

/** What a card shows of a hotel: its further pictures if there are several, else the main one. */
export const picturesOf = ({ DefaultImage, hotelImages = [] }: Partial<HotelResult>) => {
  if (hotelImages.length > 1) return hotelImages.slice(0, MOST_PICTURES)
  return DefaultImage?.FullSize ? [DefaultImage.FullSize] : []
}
