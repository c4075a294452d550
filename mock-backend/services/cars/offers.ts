/*
 * Generates the rental cars of a search and their prices from the fleet tables instead of storing
 * them. A search pairs each pick-up place with a drop-off, picks the models of each company there,
 * builds a vehicle with its rates, then filters by driver age, sorts by value and derives the
 * filter options from what is left. Pseudo-random choices are seeded with branch, model and date,
 * and the quote details call the same rate and fee functions, so a quote can be worked out again
 * from its parameters.
 */
import type { CarLocation, CarRate, CarSearchResult, CarVehicle } from '@/services/records/cars'

import { distanceBetween } from '../../cities'
import { seeded, seedOf } from '../../seeded'
import { toCents } from '../../toCents'
import { branchId, locationAt, type Place } from './branches'
import { companies, type Model, minAgeOf, models, transmissionOf } from './fleet'
import { daysOf, quoteIdOf, type Rental } from './rental'

const TAX_PERCENT = 12

interface Viewer {
  /** Absolute URL of an image. */
  picture: (path: string) => string
  /** Ids of the cars in the user's group plans. */
  planned: Set<string>
}

/** Daily price factor: lower from a week on, higher on weekends and in summer. */
const dayPrice = (model: Model, company: number, place: Place, rental: Rental) => {
  const days = daysOf(rental)
  // The rental counts minutes of local time as if they were UTC. The UTC getters and toISOString
  // therefore give the local calendar date; local getters would shift it by the server's time
  // zone.
  const start = new Date(rental.from * 60_000)
  // A yearly wave that peaks between July and August and is turned round south of the equator.
  // July gives about 0.97, so the price rises by some 12 percent; January gives about -0.97 and
  // lowers it by as much.
  const summer = Math.cos(((start.getUTCMonth() - 6.5) / 6) * Math.PI) * (place.lat < 0 ? -1 : 1)
  // Seven days or more cost 82 percent of the daily price, three to six days 93 percent.
  const length = days >= 7 ? 0.82 : days >= 3 ? 0.93 : 1
  // Small variation by branch, model and pick-up date. The time of day is cut off, so a later
  // pick-up on the same day keeps the price.
  const taste =
    0.92 + seeded(seedOf(`${branchId(place, company)}${model.SIPP}${start.toISOString().slice(0, 10)}`))() * 0.16
  return model.perDay * companies[company]!.factor * length * taste * (1 + 0.12 * summer)
}

export const ratesOf = (model: Model, company: number, place: Place, rental: Rental): CarRate[] => {
  const days = daysOf(rental)
  const perDay = dayPrice(model, company, place, rental)
  return companies[company]!.rates.map(Type => {
    // The inclusive supplement is added after all factors, so neither company nor season changes
    // it. For a model at 29 a day it is 14 + 4.35 = 18.35 a day.
    const Price = toCents(perDay + (Type === 'I' ? 14 + model.perDay * 0.15 : 0))
    // Multiplies the price that is shown, not the raw one, so that daily price and total fit
    // together.
    return { Type, Price, Total: toCents(Price * days) }
  })
}

/** One-way fee by distance; 0 within a city. */
export const oneWayFee = (from: Place, to: Place, company: number) => {
  // The same place gives no fee object at all, unlike two places less than 60 apart, which give a
  // fee of 0.
  if (from.id === to.id) return undefined
  const distance = distanceBetween(from, to)
  // A distance of 1000 gives 50 + 20 * 10 = 250. The cap of 900 is reached at 4225.
  const fee = distance < 60 ? 0 : Math.min(900, 50 + Math.round(distance / 50) * 10)
  return { IncludedInRate: companies[company]!.includesOneWay, EstimatedInQCurrency: fee }
}

const basics = [
  'Collision damage waiver with excess',
  'Third-party liability',
  'Theft protection with excess',
  'Airport and road fees',
]
const extras = ['Zero excess on damage and theft', 'Tires, glass and underbody cover', 'One additional driver']

const vehicleOf = (
  model: Model,
  company: number,
  from: Place,
  to: Place,
  rental: Rental,
  viewer: Viewer,
): CarVehicle => {
  const { SIPP, Name, Class, picture, Doors, Passengers, Luggage, Fuel } = model
  const { name, freeMiles } = companies[company]!
  // Ids in viewer.planned need this same form of branch id, hyphen and SIPP, or the car is not
  // marked as added to a plan.
  const Id = `${branchId(from, company)}-${SIPP}`
  return {
    Id,
    SIPP,
    Name,
    Class,
    Logo: viewer.picture(`photos/public/samples/car-${String(picture).padStart(2, '0')}.webp`),
    Operator: { Name: name, Logo: viewer.picture(`rental-logos/${name.toLowerCase()}.png`) },
    Doors,
    Passengers,
    Luggage,
    Transmission: transmissionOf(model),
    Fuel,
    HasAirCondition: true,
    ...(!freeMiles && { carSpecs: { speedometer: '150 mi/day' } }),
    SippOptions: [
      ...(freeMiles ? ['Unlimited mileage'] : []),
      'Free cancellation',
      ...(Fuel === 'Electric' ? ['Charged at pick-up'] : []),
    ],
    Rates: ratesOf(model, company, from, rental),
    BasicList: [...basics, freeMiles ? 'Unlimited mileage' : '150 miles a day'],
    InclusiveList: extras,
    PickupLocationId: branchId(from, company),
    DropoffLocationId: branchId(to, company),
    MinAge: minAgeOf(company, model),
    TaxPercent: TAX_PERCENT,
    isAddedToWishlist: false,
    isAddedToGroupPlan: viewer.planned.has(Id),
  }
}

/** Cars of a company at a place; not every counter has every model. */
const fleetAt = (place: Place, company: number) =>
  models.filter(({ SIPP }) => seeded(seedOf(branchId(place, company) + SIPP))() < 0.45)

/** Sorts by discount, highest first. */
const valueOf = ({ Rates, SIPP }: CarVehicle) => {
  const usual = models.find(model => model.SIPP === SIPP)?.perDay ?? 1
  // Price relative to the usual daily price of the model, so a smaller number is the better deal:
  // 26.10 for a car at 29 gives 0.9. A company that sells only the inclusive rate is ranked by
  // that higher price.
  return (Rates[0]?.Price ?? 0) / usual
}

/**
 * Keeps the order of first appearance, so the classes in the filter follow the order of the fleet
 * table.
 */
const distinct = (texts: string[]) => [...new Set(texts)]

/** All cars of a search. One-way rentals return to the first drop-off place. */
export const searchCars = (pickups: Place[], dropoffs: Place[], rental: Rental, viewer: Viewer): CarSearchResult => {
  const vehicles = pickups.flatMap(from => {
    // A car goes back to its pick-up place if that is among the drop-offs, else to the first
    // drop-off, and with no drop-offs also to where it started.
    const to = dropoffs.find(({ id }) => id === from.id) ?? dropoffs[0] ?? from
    return companies.flatMap((_, company) =>
      fleetAt(from, company).map(model => vehicleOf(model, company, from, to, rental, viewer)),
    )
  })
  // Without an age no car is dropped. At 23, cars with a minimum of 25 disappear.
  const Vehicles = vehicles
    .filter(({ MinAge }) => !rental.age || rental.age >= MinAge)
    .sort((a, b) => valueOf(a) - valueOf(b))
  // Places that are both pick-up and drop-off appear twice here; the Map in the result keeps one
  // location per id.
  const Locations = [...pickups, ...dropoffs].flatMap(place =>
    companies.map((_, company) => locationAt(place, company)),
  )
  // Read from the filtered vehicles, so the filter offers no fuel that would lead to an empty
  // list.
  const fuels = distinct(Vehicles.map(({ Fuel }) => Fuel))
  return {
    QuoteId: quoteIdOf(rental),
    Duration: daysOf(rental),
    Currency: 'USD',
    Locations: [...new Map(Locations.map((location): [string, CarLocation] => [location.Id, location])).values()],
    Vehicles,
    Filter: {
      Classes: distinct(models.map(({ Class }) => Class)).filter(name => Vehicles.some(({ Class }) => Class === name)),
      Operators: distinct(Vehicles.map(({ Operator }) => Operator.Name)).sort(),
      Transmissions: distinct(Vehicles.map(({ Transmission }) => Transmission)).sort(),
      ElectricOptions: ['Electric', 'Hybrid'].filter(fuel => fuels.includes(fuel)),
    },
  }
}
