import type { Trip } from '@/services/records/trips'

import { TripView } from './TripView'

type Props = { details: Trip; handlePress: () => void }

export const MyTripView = ({ details: { name, image }, handlePress }: Props) => (
  <TripView CoverImage={image} handlePress={handlePress} Name={name} />
)
