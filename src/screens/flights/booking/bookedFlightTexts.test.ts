import { freeBagsOf } from './bookedFlightTexts'

const legsWith = (...bags: (object | undefined)[]) =>
  bags.map(baggages => ({ selectedFlights: [{ baggages }] })) as unknown as Parameters<typeof freeBagsOf>[0]

test('promises only bags that every leg includes', () => {
  const legs = legsWith({ carryOnInBaggages: 1, checkedInBaggages: 2 }, undefined, { carryOnInBaggages: 2 })
  expect(freeBagsOf(legs)).toEqual({ carryOnInBaggages: 1, checkedInBaggages: 0 })
  expect(freeBagsOf(legsWith(undefined))).toBeUndefined()
})
