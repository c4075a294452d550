/*
 * Turns an offer, one car of one company between two places for a rental period, into quote
 * details, HTML rental terms and the data for a pre-reservation. Daily rates and the one-way fee
 * come from the offers module, age limits and mileage from the fleet tables. Quote and
 * pre-reservation take their fee rules and policies from the same two helpers, so both show the
 * same conditions. The equipment list is built once on load and the same array goes into each
 * quote, so changing it in one result would change the others.
 */
import type { CarEquipment, CarFeeRule, CarPreReservation, CarQuoteDetails } from '@/services/records/cars'

import type { Place } from './branches'
import { companies, type Model, minAgeOf } from './fleet'
import { oneWayFee, ratesOf } from './offers'
import { daysOf, type Rental } from './rental'

export interface Offer {
  model: Model
  /**
   * Index into companies; the lookups throw for an index without an entry.
   */
  company: number
  from: Place
  to: Place
  rental: Rental
}

/**
 * US dollars. Feeds both the published rule and the amount on the quote, so the two stay equal.
 */
const YOUNG_DRIVER_PER_DAY = 27

const local = { Currency: 'USD', TaxInclusive: 'Y', PaidLocally: 'Y' } as const

const says = (Code: string, Text: string): CarFeeRule => ({
  Code,
  Restrictions: [{ Text }],
  AdditionalFees: [],
})

/**
 * The rule spans the minimum age to 24. A minimum of 21 gives the range 21 to 24; from 25 on the
 * range would be empty, so there is no rule.
 */
const youngDriverRules = (minAge: number): CarFeeRule[] =>
  minAge < 25
    ? [
        {
          Code: '199',
          Restrictions: [{ Type: 'Age', Min: minAge, Max: 24 }],
          AdditionalFees: [{ ...local, Amount: YOUNG_DRIVER_PER_DAY, Frequency: 'PERDAY' }],
        },
      ]
    : []

const feeRules = ({ company, model }: Offer): CarFeeRule[] => [
  ...youngDriverRules(minAgeOf(company, model)),
  { ...local, Code: '247', Amount: 13, Frequency: 'PERDAY', Restrictions: [], AdditionalFees: [] },
  says('207', 'A one-way fee applies between cities. It depends on the distance and is paid at the counter.'),
  says('205', '1 day'),
  says('243', 'Cars can go back to another country on request only. The company confirms the fee.'),
  says('241', '1 day'),
]

/**
 * The amount depends on the list price of the model, not on the quoted rate: the Ford Explorer at
 * 74 a day gets 300, the Chrysler Pacifica at 79 gets 600.
 */
const policies = ({ model }: Offer): CarFeeRule[] => [
  {
    Code: '261',
    Restrictions: [],
    AdditionalFees: [{ ...local, Amount: model.perDay > 75 ? 600 : 300, Frequency: 'PERRENTAL' }],
  },
]

type Extra = Pick<CarEquipment, 'Code' | 'Descr' | 'Amount' | 'Frequency'> & { note?: string }

const extras: Extra[] = [
  {
    Code: '8',
    Descr: 'Child seat',
    Amount: '11.50',
    Frequency: 'PERDAY',
    note: 'For children from 9 to 18 kg',
  },
  {
    Code: '9',
    Descr: 'Booster seat',
    Amount: '8.00',
    Frequency: 'PERDAY',
    note: 'For children from 15 to 36 kg',
  },
  { Code: '7', Descr: 'Infant seat', Amount: '11.50', Frequency: 'PERDAY', note: 'Subject to availability' },
  { Code: '13', Descr: 'Navigation system', Amount: '14.00', Frequency: 'PERDAY' },
  { Code: '4', Descr: 'Ski rack', Amount: '35.00', Frequency: 'PERRENTAL', note: 'Subject to availability' },
  {
    Code: '222',
    Descr: 'Toll pass',
    Amount: '0.00',
    Frequency: 'PERRENTAL',
    note: 'Tolls are charged as they come',
  },
]

/**
 * The note is split off and becomes a restriction, so it does not end up as an extra field in the
 * response.
 */
const equipments: CarEquipment[] = [
  ...extras.map(({ note, ...extra }) => ({
    ...local,
    ...extra,
    AdditionalFees: [],
    Restrictions: note ? [{ Text: note }] : [],
  })),
  {
    Code: '27',
    Descr: 'Wireless hotspot',
    AdditionalFees: [{ ...local, Amount: 10, Frequency: 'PERDAY' }],
    Restrictions: [],
  },
]

export const detailsOf = (offer: Offer): CarQuoteDetails => {
  const { model, company, from, to, rental } = offer
  const rates = ratesOf(model, company, from, rental)
  // Undefined if the company does not sell this rate type, for example the inclusive total of a
  // company with 'B' only.
  const totalOf = (type: string) => rates.find(({ Type }) => Type === type)?.Total
  // A missing age counts as 25 or older. A driver of 23 who rents for three days gets a surcharge
  // of 27 * 3 = 81.
  const isYoung = rental.age !== undefined && rental.age < 25
  return {
    Rate: {
      Basic: totalOf('B'),
      Inclusive: totalOf('I'),
      Fees: isYoung
        ? [
            {
              Purpose: '13',
              Amount: YOUNG_DRIVER_PER_DAY * daysOf(rental),
              Currency: 'USD',
              RequiredInd: true,
              IncludedInRate: false,
              Description: 'Young driver surcharge',
            },
          ]
        : [],
    },
    DropFee: oneWayFee(from, to, company),
    Fees: feeRules(offer),
    Policies: policies(offer),
    Equipments: equipments,
  }
}

/**
 * Without a model the terms state the company's general minimum age; with one, the higher age that
 * some classes need.
 */
export const termsOf = ({ company, model }: Pick<Offer, 'company'> & Partial<Offer>) => {
  const { name, freeMiles } = companies[company]!
  return `<h2>Rental terms of ${name}</h2>
<h3>Driver</h3>
<p>The main driver must be at least <strong>${minAgeOf(company, model)} years</strong> old, have held a license for one year, and show it
at pick-up together with a credit card in the same name.</p>
<h3>Mileage and fuel</h3>
<ul>
<li>${freeMiles ? 'Mileage is unlimited.' : '150 miles a day are included. Each further mile costs USD 0.25.'}</li>
<li>The car is handed over with a full tank or battery and goes back the same way.</li>
</ul>
<h3>Changes and cancellation</h3>
<p>Cancel free of charge until <strong>48 hours</strong> before pick-up. After that, and for cars that nobody picks up,
the price of one day is charged.</p>
<h3>Damage and theft</h3>
<p>The basic rate leaves an excess with the driver. The inclusive rate covers it.</p>`
}

export const preReservationOf = (offer: Offer): CarPreReservation => ({
  quoteDetails: { Fees: feeRules(offer), Policies: policies(offer) },
  termsAndConditions: termsOf(offer),
})
