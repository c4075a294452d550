import type { BookingEnvelope, CarBookingEntity } from '@/services/records/bookings'
import type { CarSearchRequest } from '@/services/records/cars'
import { CHANNEL, defaultPaymentConfiguration } from '@/services/utils/payments'

import type { RateType } from '../carRates'
import { rentalCosts } from '../rentalCosts'

/** `Amount` excludes extras and other fees paid at the counter. */
export const carEnvelope = (
  car: CarBookingEntity,
  rateType: RateType,
  searchReq: CarSearchRequest,
): BookingEnvelope => {
  const { QuoteId, SIPP, PickupLocationId, DropoffLocationId, Currency } = car
  const { Total, days, oneWayFee, extras } = rentalCosts(car, rateType)
  return {
    Amount: Total,
    Currency,
    CountryCode: 'US',
    BookingType: 'CAR_RENTAL',
    BookingReferenceId: car.Id,
    BookingRequest: {
      carBookingRequest: {
        QuoteId,
        SIPP,
        PickupLocationId,
        DropoffLocationId,
        Payment: { Amount: Total, Currency },
        EstimatedDropFee: oneWayFee,
        SpecialRequestFee: extras.reduce((sum, { Total: price = 0 }) => sum + price, 0),
        SpecialRequests: extras.length ? extras.map(({ Name, Qty }) => ({ Name, Qty })) : null,
      },
      carSearchRequest: searchReq,
      selectedRateType: rateType,
      duration: days,
      channel: CHANNEL,
      shopperLocale: defaultPaymentConfiguration.shopperLocale,
    },
    BookingEntityId: car.Id,
    BookingEntityInfo: car,
  }
}
