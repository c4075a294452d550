import type { BookingEnvelope } from '@/services/records/bookings'
import type {
  HotelDetail,
  HotelResult,
  HotelRoomOffer,
  HotelRoomPackage,
  HotelSearchRequest,
} from '@/services/records/hotels'
import { CHANNEL, defaultPaymentConfiguration } from '@/services/utils/payments'
import { packageAmount, packagePrice } from '@/services/utils/stayPrices'

type Choice = {
  request: HotelSearchRequest
  hotel: HotelDetail
  /** The hotel's record from the search results, or what is known of it. */
  result?: Partial<HotelResult>
  offer: HotelRoomOffer
  chosen: HotelRoomPackage
}

/** Sorts rooms by their cheapest package; rooms without packages come last. */
export const sortOffers = (offers: HotelRoomOffer[]) => {
  const cheapest = ({ RoomPackages }: HotelRoomOffer) => Math.min(...RoomPackages.map(packagePrice))
  const priced = offers.map(offer => ({ offer, price: cheapest(offer) }))
  return priced.sort((a, b) => (a.price === b.price ? 0 : a.price - b.price)).map(({ offer }) => offer)
}

const without = <Kept extends object, Name extends keyof Kept>(entity: Kept | undefined, names: Name[]) =>
  Object.fromEntries(Object.entries(entity ?? {}).filter(([name]) => !names.includes(name as Name))) as Omit<Kept, Name>

export const stayEnvelope = ({ request, hotel, result, offer, chosen }: Choice): BookingEnvelope => ({
  Amount: packageAmount(chosen),
  Currency: 'USD',
  CountryCode: hotel.CountryCode,
  BookingType: 'HOTEL',
  BookingReferenceId: chosen.PackageId,
  BookingRequest: {
    ...request,
    HotelId: hotel.HotelId,
    RoomId: chosen.Id,
    RoomName: offer.RoomName,
    PackageRooms: chosen.Rooms,
    PackageId: chosen.PackageId,
    SupplierId: chosen.SupplierId,
    Adults: (chosen.Rooms ?? []).reduce((sum, { AdultsCount = 0 }) => sum + AdultsCount, 0),
    Children: chosen.ChildrenCount,
    channel: CHANNEL,
    shopperLocale: defaultPaymentConfiguration.shopperLocale,
    TRSessionId: hotel.TrSessionId,
    Price: chosen.Price,
  },
  BookingEntityId: String(hotel.HotelId),
  BookingEntityInfo: {
    ...without(result, ['TrSessionId', 'hotelFacilities', 'hotelImages', 'Reviews', 'originalResult']),
    ...without(hotel, [
      'TrSessionId',
      'Descriptions',
      'PointOfInterests',
      'Facilities',
      'Packages',
      'AvailableBoards',
      'Reviews',
      'originalResult',
    ]),
    roomPackage: { ...without(offer, ['originalResult']), RoomPackages: [{ ...chosen }] },
  },
})
