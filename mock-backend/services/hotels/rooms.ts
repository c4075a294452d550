/*
 * Calculates what a stay costs and which rooms a hotel offers. The hotel's nightly price and the
 * weight of the stay give the lowest price, and each package multiplies it by the factors of its
 * room and its plan. Search results use only the price range, while the detail page lists all
 * packages. Both start from the same rounded lowest price, so the cheapest package costs what the
 * search shows. The tables of rooms and plans are read by position, so their order matters.
 */
import type { HotelRoomOffer, HotelRoomPackage, PackagePrice } from '@/services/records/hotels'
import { DAY } from '@/services/utils/durations'

import type { Destination } from '../../destinations'
import { facilities } from '../../facilities'
import { type Bed, photoOfBath, photoOfRoom } from '../../samplePhotos'
import { sceneryOf } from '../../scenery'
import { seeded } from '../../seeded'
import { toCents } from '../../toCents'
import type { Hotel } from './hotels'
import { nightsOf, type Stay, weightOf } from './stay'

interface Kind {
  name: string
  /** In capitals, as suppliers send it. */
  bed: string
  /**
   * Multiplies the hotel's lowest price; the standard room has 1.
   */
  factor: number
  /** Subjects of its photos, the main one first. */
  beds: Bed[]
  text: string
}

/**
 * Has a name of its own because other code recognises the standard room by comparing with this
 * object.
 */
const double: Kind = {
  name: 'Standard Double Room',
  bed: 'DOUBLE',
  factor: 1,
  beds: ['double'],
  text: 'A quiet room with a <b>double bed</b>, a desk by the window and a bathroom with a walk-in shower.',
}

/**
 * From cheapest to dearest, since hotels offer the first few and the last one offered sets the
 * highest price.
 */
const kinds: Kind[] = [
  double,
  {
    name: 'Twin Room',
    bed: 'TWIN',
    factor: 1.06,
    beds: ['twin'],
    text: 'Two <b>single beds</b>, plenty of room for luggage and a view of the courtyard.',
  },
  {
    name: 'Superior King Room',
    bed: 'KING',
    factor: 1.28,
    beds: ['king'],
    text: 'A larger room on one of the upper floors with a <b>king bed</b> and a sitting corner.',
  },
  {
    name: 'Family Room',
    bed: 'QUEEN + TWIN',
    factor: 1.52,
    beds: ['family', 'twin'],
    text: 'Two sleeping areas with a door between them, for <b>up to four people</b>.',
  },
  {
    name: 'Junior Suite',
    bed: 'SUPER KING',
    factor: 1.95,
    beds: ['suite'],
    text: 'A suite with a separate living area, a <b>balcony</b> and a bathtub.',
  },
]

/**
 * What is included with a room, and whether it can be cancelled.
 */
interface Plan {
  basis: string
  /** Suffix of the room basis. */
  code: string
  factor: number
  isRefundable: boolean
}

const cheapest: Plan = { basis: 'Room only', code: 'RO', factor: 1, isRefundable: false }

/**
 * Factors ascend, and a refundable plan directly follows the fixed one with the same basis.
 * `roomsOf` relies on that to find duplicates.
 */
const plans: Plan[] = [
  cheapest,
  { basis: 'Room only', code: 'RO', factor: 1.09, isRefundable: true },
  { basis: 'Breakfast included', code: 'BB', factor: 1.13, isRefundable: false },
  { basis: 'Breakfast included', code: 'BB', factor: 1.22, isRefundable: true },
  { basis: 'Half board', code: 'HB', factor: 1.38, isRefundable: true },
]

const TAX = 0.13

/**
 * The few fields that prices need, so callers can pass less than a complete hotel.
 */
type Host = Pick<Hotel, 'id' | 'stars' | 'nightly' | 'facilities'> & { city: Destination }

/**
 * One kind per star, but at least two: no stars give 2 kinds, three give 3 and five give 5.
 */
const kindsOf = (hotel: Host) => kinds.slice(0, Math.max(2, hotel.stars))

/**
 * Without facility 6 or 7 only the two "Room only" plans remain. Otherwise the standard room has
 * all five, and other rooms have the first four, without half board.
 */
const plansOf = (hotel: Host, kind: Kind) => {
  const hasKitchen = hotel.facilities.includes('6') || hotel.facilities.includes('7')
  return plans.filter(({ basis }) => hasKitchen || basis === 'Room only').slice(0, kind === double ? 5 : 4)
}

/** Prices per night are whole dollars. */
const inWholeNights = (amount: number, nights: number) => Math.round(amount / nights) * nights

/** Lowest and highest price of the whole stay, before taxes. */
export const priceRangeOf = (hotel: Host, stay: Stay, weight = weightOf(stay, hotel.city.lat)) => {
  const dearestKind = kindsOf(hotel).at(-1) ?? double
  const dearestPlan = plansOf(hotel, dearestKind).at(-1) ?? cheapest
  const nights = nightsOf(stay)
  // Rounding happens per night: 1000 dollars for 3 nights become 3 × 333 = 999.
  const lowest = inWholeNights(hotel.nightly * weight, nights)
  // With 3 stars and breakfast the factors are 1.28 and 1.22, so 300 dollars for 2 nights become
  // 468.48 and then 2 × 234 = 468.
  return { lowest, highest: inWholeNights(lowest * dearestKind.factor * dearestPlan.factor, nights) }
}

/**
 * An amount of 100 has 13 tax and a final price of 113. The city tax of 2 per night is listed but
 * not added, because guests pay it at the hotel.
 */
const priceOf = (amount: number, nights: number): Required<PackagePrice> => {
  const tax = toCents(amount * TAX)
  return {
    FinalPrice: amount,
    FinalPriceWithTax: toCents(amount + tax),
    FinalTax: tax,
    TaxesAndFees: [
      { FeeTitle: 'Taxes and service fees', Value: tax, IsIncludedInPrice: true },
      { FeeTitle: 'City tax, paid at the hotel', Value: 2 * nights, IsIncludedInPrice: false },
    ],
  }
}

export const roomsOf = (hotel: Host, stay: Stay, picture: (name: string) => string, now: Date): HotelRoomOffer[] => {
  // Seeded with the hotel's id, so the rooms show the same photos on every request.
  const random = seeded(hotel.id)
  const { lowest } = priceRangeOf(hotel, stay)
  const nights = nightsOf(stay)
  const scenery = sceneryOf(hotel.city)
  // Noon UTC is the same date in nearly all time zones.
  const refundableUntil = Date.parse(`${stay.from}T12:00Z`) - DAY
  // Cancellation is free until noon UTC on the day before arrival. From that moment no package is
  // refundable.
  const canRefund = refundableUntil > now.getTime()
  const adults = stay.rooms.reduce((sum, room) => sum + room.adults, 0)
  const children = stay.rooms.reduce((sum, room) => sum + room.kids.length, 0)

  return kindsOf(hotel).map((kind, kindIndex) => ({
    RoomName: kind.name,
    Images: [...kind.beds.map(bed => photoOfRoom(bed, scenery, random)), photoOfBath(scenery, random)].map(picture),
    Amenities: [
      ...hotel.facilities.filter(id => ['1', '15', '24', '25'].includes(id)).map(id => facilities[id]),
      'Private bathroom',
      'Flat-screen TV',
      'Hairdryer',
      'Desk',
      ...(kindIndex > 1 ? ['Coffee machine', 'Safe'] : []),
    ],
    Descriptions: [`<p>${kind.text}</p><p>Towels and bed linen are changed every second day.</p>`],
    RoomPackages: plansOf(hotel, kind).flatMap((plan, planIndex, all): HotelRoomPackage | [] => {
      // Without free cancellation it would duplicate a cheaper package.
      if (!canRefund && all[planIndex - 1]?.basis === plan.basis) return []
      // Uses the same rounding as the price range, so the first package of the standard room costs
      // exactly `lowest`.
      const amount = inWholeNights(lowest * kind.factor * plan.factor, nights)
      const price = priceOf(amount, nights)
      // One supplier sends only `SimplePrice`.
      const isSimple = kind === double && planIndex === 3
      // Made of positions in the tables. Plans that are left out still count, so an id means the
      // same package before and after the cancellation deadline.
      const id = `${hotel.id}-${kindIndex}-${planIndex}`
      return {
        Id: `${id}-room`,
        PackageId: id,
        SupplierId: 1 + (hotel.id % 5),
        SupplierName: 'Wenlow Stays',
        Rooms: stay.rooms.map(room => ({
          AdultsCount: room.adults,
          KidsAges: room.kids,
          Price: { TaxesAndFees: price.TaxesAndFees },
        })),
        RoomBasis: `${plan.basis} (${plan.code})`,
        BedType: kind.bed,
        Refundability: plan.isRefundable && canRefund ? 1 : 2,
        ...(plan.isRefundable && canRefund && { RefundableUntil: `/Date(${refundableUntil})/` }),
        Price: isSimple ? { FinalPrice: 0, FinalPriceWithTax: 0, FinalTax: 0, TaxesAndFees: [] } : price,
        SimplePrice: isSimple ? inWholeNights(price.FinalPriceWithTax, nights) : price.FinalPriceWithTax,
        AdultsCount: adults,
        ChildrenCount: children,
      }
    }),
  }))
}
