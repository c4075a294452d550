import type { HotelRoomOffer, HotelRoomPackage } from '@/services/records/hotels'

import { formatUpToDollar } from './prices'

type PricedPackage = Pick<HotelRoomPackage, 'SimplePrice' | 'Price'>

/** What a package costs for the whole stay. Some suppliers know only one price, with everything in it. */
export const packagePrice = ({ Price, SimplePrice }: PricedPackage) => Price?.FinalPrice || SimplePrice || 0

/** The amount that a booking of a package charges. */
export const packageAmount = ({ Price, SimplePrice = 0 }: PricedPackage) =>
  Price?.FinalPrice ? (Price.FinalPriceWithTax ?? Price.FinalPrice) : SimplePrice

/** Of all rooms; Infinity without any. */
export const lowestPackagePrice = (offers: Pick<HotelRoomOffer, 'RoomPackages'>[]) =>
  Math.min(...offers.flatMap(({ RoomPackages }) => RoomPackages.map(packagePrice)))

/** A share of the stay's price. A stay without dates counts as one night. */
export const pricePerNight = (total: number, nights: number | undefined) => total / (nights || 1)

/** The prices of a stay as cards and rooms show them: "$1,235" and "$412", so that nobody pays more than they read. */
export const stayPriceTexts = (total = 0, nights?: number) => ({
  total: formatUpToDollar(total),
  perNight: formatUpToDollar(pricePerNight(total, nights)),
})
