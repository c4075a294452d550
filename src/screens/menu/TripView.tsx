import EmptyTripCard from '@assets/pictures/EmptyTrip.webp'

import type { SharedTripItem } from '@/services/records/trips'
import { getImageCDNUrl } from '@/services/utils/urls'

import { PictureRow } from './PictureRow'

type Props = Pick<SharedTripItem, 'Name' | 'CoverImage'> & { handlePress: () => void }

export const TripView = ({ Name, CoverImage, handlePress }: Props) => (
  <PictureRow onPress={handlePress} placeholder={EmptyTripCard} title={Name} uri={getImageCDNUrl(CoverImage)} />
)
