import type { HotelRoomOffer, HotelRoomPackage } from '@/services/records/hotels'

import { formatUpToDollar } from './prices'

type PricedPackage = Pick<HotelRoomPackage, 'SimplePrice' | 'Price'>

/** Price for the whole stay. Some suppliers send only `SimplePrice`, including taxes. */
export const packagePrice = ({ Price, SimplePrice }: PricedPackage) => Price?.FinalPrice || SimplePrice || 0

/** The amount that a booking of a package charges. */
export const packageAmount = ({ Price, SimplePrice = 0 }: PricedPackage) =>
  Price?.FinalPrice ? (Price.FinalPriceWithTax ?? Price.FinalPrice) : SimplePrice

/** Lowest price of all rooms; Infinity without any. */
export const lowestPackagePrice = (offers: Pick<HotelRoomOffer, 'RoomPackages'>[]) =>
  Math.min(...offers.flatMap(({ RoomPackages }) => RoomPackages.map(packagePrice)))

/** Average price per night; a stay without dates counts as one night. */
export const pricePerNight = (total: number, nights: number | undefined) => total / (nights || 1)

/** Prices rounded up to dollars: "$1,235" and "$412". */
export const stayPriceTexts = (total = 0, nights?: number) => ({
  total: formatUpToDollar(total),
  perNight: formatUpToDollar(pricePerNight(total, nights)),
})
