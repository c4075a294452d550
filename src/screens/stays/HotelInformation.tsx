import { useState } from 'react'

import { openScreen } from '@/platform/navigation'
import type { HotelDetail } from '@/services/records/hotels'
import { getHotelShortDescription } from '@/services/utils/hotelTexts'

import { AboutHotelList } from './AboutHotelList'
import { AmenitiesList } from './AmenitiesList'
import { HotelInfoCard } from './HotelInfoCard'
import { HotelPolicy } from './HotelPolicy'
import { readableDescriptions } from './readableDescriptions'
import { ThingsToDoCard } from './ThingsToDoCard'
import { TrustYouMetaReview } from './TrustYouMetaReview'

const SHOWN_DESCRIPTIONS = 4
const SHOWN_AMENITIES = 6

/** The cards of a hotel's page; longer lists have pages of their own. */
export const HotelInformation = ({ hotel }: { hotel: HotelDetail }) => {
  const { Facilities = [], Reviews = [] } = hotel
  const descriptions = readableDescriptions(hotel.Descriptions)
  const [linesOfText, setLinesOfText] = useState<number | false>(false)
  return (
    <>
      <HotelInfoCard
        linkText={linesOfText ? 'Read more' : undefined}
        onLinkPress={() => openScreen('ExploreStack', { screen: 'AboutHotel', params: { data: descriptions } })}
        title="About this hotel"
      >
        <AboutHotelList
          data={descriptions.slice(0, SHOWN_DESCRIPTIONS)}
          shortDescription={getHotelShortDescription(descriptions)}
          showReadMore={setLinesOfText}
        />
      </HotelInfoCard>
      <ThingsToDoCard hotel={hotel} />
      <HotelInfoCard
        linkText={Facilities.length > SHOWN_AMENITIES ? 'See all amenities' : undefined}
        onLinkPress={() => openScreen('ExploreStack', { screen: 'Amenities', params: { data: Facilities } })}
        title="Amenities"
      >
        <AmenitiesList data={Facilities.slice(0, SHOWN_AMENITIES)} />
      </HotelInfoCard>
      <HotelPolicy Facilities={Facilities} />
      <TrustYouMetaReview tyId={Reviews[0]?.ReviewId} />
    </>
  )
}
