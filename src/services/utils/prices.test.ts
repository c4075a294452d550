import {
  calculateCarRentalPrices,
  formatAmount,
  formatToDollar,
  getFlightPassengerPricingSummary,
  getHotelCostPerDay,
  roundToCents,
} from './prices'

test.each([
  [formatToDollar(123.45), '$123'],
  [formatToDollar(12.99), '$12'],
  [formatToDollar(-0.5), '-$1'],
  [formatToDollar((0.1 + 0.7) * 10), '$8'],
  [formatToDollar('1234567.891', true), '$1,234,567.89'],
  [formatToDollar(1.005, true), '$1.01'],
  [formatToDollar(-0.001, true), '$0.00'],
  [formatToDollar('abc'), '$0'],
  [formatToDollar(undefined, true), '$0.00'],
  [formatAmount(1234.5), '$1234.50'],
  [formatAmount(0), '$0'],
  [formatAmount(100.004), '$100'],
  [formatAmount(7.25, 'EUR'), 'EUR7.25'],
  [formatAmount(-3), '$-3'],
  [roundToCents(0.1 + 0.2), 0.3],
  [roundToCents(-1.005), -1.01],
  [getHotelCostPerDay(250, { CheckInDate: '2024-03-08', CheckOutDate: '2024-03-11' }), '$83'],
  [getHotelCostPerDay(250, { CheckInDate: '', CheckOutDate: '' }), '$250'],
  [getHotelCostPerDay(0, {}), ''],
])('%s is %s', (said, expected) => expect(said).toBe(expected))

test('a rental price is split into its parts', () => {
  const rate = { Basic: 100, Inclusive: 150 }
  expect(calculateCarRentalPrices(rate, 'I', 10, 3)).toEqual({
    Total: 150,
    Tax: 15,
    TotalWithoutTax: 135,
    PerDayPrice: 50,
    PerDayPriceWithoutTax: 45,
  })
  expect(calculateCarRentalPrices(rate, 'B', 0, 0)).toMatchObject({ Total: 100, PerDayPrice: 100 })
  expect(calculateCarRentalPrices(rate, '', 10, 3)).toMatchObject({ Total: 0, Tax: 0 })
})

test('each traveller of a flight pays their own fare, or else the adults’', () => {
  const request = { passengersInfo: { adults: 2, children: [{ age: 1 }, { age: 5 }], infantSeatsRequired: false } }
  const fares = [
    { passegnerType: 'ADT', perPassengerCost: 300, perPassengerTax: 30 },
    { passegnerType: 'INF', perPassengerCost: 20, perPassengerTax: 2 },
  ]
  expect(getFlightPassengerPricingSummary(request, fares).map(({ name, price }) => [name, price])).toEqual([
    ['Traveler 1: Adult', 300],
    ['Traveler 2: Adult', 300],
    ['Traveler 3: Infant on a lap', 20],
    ['Traveler 4: Child', 300],
  ])
})
