/*
 * Holds the static tables of car models and rental companies and expands their compact rows into
 * objects when the module loads. The rest of the car service refers to a model by its SIPP and to
 * a company by its index in the companies array. Company names come from the keys of rentalBrands
 * and are matched with the rows here by position, so both lists have to keep the same order.
 */
import type { CarVehicle } from '@/services/records/cars'

import { rentalBrands } from '../../logos'

export interface Model {
  /**
   * Serves as the key of a model in lookups that take the first match, so it has to be unique in
   * the table.
   */
  SIPP: string
  Name: string
  Class: string
  /** Number of the sample picture. */
  picture: number
  Doors: number
  Passengers: number
  Luggage: number
  Fuel: 'Gasoline' | 'Diesel' | 'Hybrid' | 'Electric'
  /** US dollars. */
  perDay: number
}

type Row = [
  SIPP: string,
  Name: string,
  Class: string,
  picture: number,
  seats: string,
  fuel: Model['Fuel'],
  perDay: number,
]

/** `seats` holds doors, passengers and suitcases. The third letter of the code is the transmission. */
const rows: Row[] = [
  ['ECMR', 'Kia Rio', 'Economy', 6, '4 5 1', 'Gasoline', 29],
  ['ECAR', 'Toyota Yaris', 'Economy', 6, '4 5 1', 'Gasoline', 33],
  ['CDMR', 'Ford Focus', 'Compact', 1, '4 5 2', 'Gasoline', 34],
  ['CCAR', 'Volkswagen Golf', 'Compact', 1, '4 5 2', 'Gasoline', 38],
  ['ICAR', 'Toyota Corolla', 'Intermediate', 1, '4 5 2', 'Gasoline', 42],
  ['ICAE', 'Tesla Model 3', 'Intermediate', 3, '4 5 2', 'Electric', 68],
  ['SCAR', 'Volkswagen Jetta', 'Standard', 3, '4 5 3', 'Gasoline', 46],
  ['FCAH', 'Toyota Camry Hybrid', 'Full Size', 3, '4 5 3', 'Hybrid', 55],
  ['PCAR', 'BMW 5 Series', 'Premium', 3, '4 5 3', 'Diesel', 89],
  ['CFAE', 'Hyundai Kona Electric', 'Compact SUV', 7, '4 5 2', 'Electric', 61],
  ['IFAR', 'Toyota RAV4', 'Intermediate SUV', 2, '4 5 3', 'Gasoline', 58],
  ['SFAR', 'Ford Explorer', 'Standard SUV', 8, '4 7 4', 'Gasoline', 74],
  ['FFAR', 'Chevrolet Tahoe', 'Full Size SUV', 7, '4 7 5', 'Gasoline', 98],
  ['STAR', 'Ford Mustang Convertible', 'Convertible', 4, '2 4 2', 'Gasoline', 82],
  ['CTMR', 'Mini Convertible', 'Convertible', 9, '2 4 1', 'Gasoline', 64],
  ['MVAR', 'Chrysler Pacifica', 'Minivan', 5, '4 7 4', 'Gasoline', 79],
  ['PVMR', 'Ford Transit', 'Passenger Van', 10, '4 12 6', 'Diesel', 112],
]

/**
 * The seats text is split into numbers: '4 12 6' gives 4 doors, 12 passengers and 6 suitcases. The
 * defaults apply only to numbers left out at the end.
 */
export const models: Model[] = rows.map(([SIPP, Name, Class, picture, seats, Fuel, perDay]) => {
  const [Doors = 4, Passengers = 5, Luggage = 2] = seats.split(' ').map(Number)
  return { SIPP, Name, Class, picture, Doors, Passengers, Luggage, Fuel, perDay }
})

export const transmissionOf = ({ SIPP }: Model) => (SIPP[2] === 'M' ? 'Manual Unspecified' : 'Auto Unspecified Drive')

interface Company {
  name: string
  /** Factor on the usual price. */
  factor: number
  rates: CarVehicle['Rates'][number]['Type'][]
  minAge: number
  freeMiles: boolean
  /** One-way rentals have no extra fee. */
  includesOneWay: boolean
}

/**
 * The letters in rates are split into single rate types, in this order. The first one is what the
 * search uses to rank cars.
 */
const companyRows: [factor: number, rates: string, minAge: number, freeMiles: boolean, includesOneWay: boolean][] = [
  [1.12, 'BI', 21, true, false],
  [0.94, 'BI', 21, true, false],
  [0.82, 'B', 23, false, false],
  [1, 'BI', 21, true, true],
  [0.88, 'BI', 21, true, false],
  [1.05, 'I', 25, true, false],
  [1.21, 'BI', 20, true, true],
  [0.91, 'BI', 21, false, false],
  [1.03, 'BI', 21, true, false],
]

const dearClasses = ['Premium', 'Convertible']

/** Minimum age of the driver, which is higher for some cars. */
export const minAgeOf = (company: number, model?: Model) => {
  // companies is declared further down, which works because this runs only when called, after the
  // module has loaded.
  const { minAge } = companies[company]!
  // A company minimum of 20 becomes 25 for a convertible, while an economy car keeps 20.
  return model && dearClasses.includes(model.Class) ? Math.max(25, minAge) : minAge
}

export const companies: Company[] = Object.keys(rentalBrands).map((name, index) => {
  // A brand without a row at its position makes loading fail here, so a new brand needs a new row.
  const [factor, rates, minAge, freeMiles, includesOneWay] = companyRows[index]!
  return { name, factor, rates: [...rates] as Company['rates'], minAge, freeMiles, includesOneWay }
})
